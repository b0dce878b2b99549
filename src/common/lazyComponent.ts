import { defineAsyncComponent, type AsyncComponentLoader, type Component } from 'vue'

/** Milliseconds before a file that could not be fetched is requested again; the pause grows with each try. */
const retryDelay = 1000

/** A component whose file is fetched when it is first shown. If that fails, it is tried again until it works. */
export const lazyComponent = <Shown extends Component>(loader: AsyncComponentLoader<Shown>) =>
  defineAsyncComponent({
    loader,
    onError: (_error, retry, _fail, attempts) => setTimeout(retry, attempts * retryDelay),
  })
