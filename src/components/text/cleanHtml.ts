import { richMedia, richMediaVideo } from '@/mall/media'

/** Kept: to import it once more would take a moment, in which a text is missing from its page. */
let purifier: (typeof import('dompurify'))['default'] | undefined

/** A page that consists of a text fetches this beside it: late, the text would push down what stands below it. */
export const loadPurifier = async () => (purifier ??= (await import('dompurify')).default)

/** HTML of operators and merchants, made safe to stand inside the app, with the addresses of its pictures and videos. */
export const cleanHtml = async (html: string): Promise<DocumentFragment> => {
  const cleaned = (await loadPurifier()).sanitize(richMediaVideo(richMedia(html)), {
    RETURN_DOM_FRAGMENT: true,
    // A style sheet would reach the whole app, a form would send to anyone.
    FORBID_TAGS: ['style', 'form'],
  })
  const content = cleaned ?? new DocumentFragment()
  for (const picture of content.querySelectorAll('img')) picture.setAttribute('loading', 'lazy')
  for (const video of content.querySelectorAll('video')) {
    video.setAttribute('controls', '')
    video.setAttribute('playsinline', '')
  }
  return content
}
