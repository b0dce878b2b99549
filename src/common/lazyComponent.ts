import { defineAsyncComponent, type AsyncComponentLoader, type Component } from 'vue'

/** Milliseconds after which a file that could not be fetched is asked for again, longer each time. */
const retryDelay = 1000

/** A component whose file is fetched when it first shows. A line that breaks off only delays it. */
export const lazyComponent = <Shown extends Component>(loader: AsyncComponentLoader<Shown>) =>
  defineAsyncComponent({
    loader,
    onError: (_error, retry, _fail, attempts) => setTimeout(retry, attempts * retryDelay),
  })
