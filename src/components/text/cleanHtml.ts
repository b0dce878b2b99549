import { richMedia, richMediaVideo } from '@/common/media'

/** Kept: to import it once more would take a moment, in which a text is missing from its page. */
let purifier: (typeof import('dompurify'))['default'] | undefined

/** HTML of operators and merchants, made safe to stand inside the app, with the addresses of its pictures and videos. */
export const cleanHtml = async (html: string): Promise<DocumentFragment> => {
  purifier ??= (await import('dompurify')).default
  const cleaned = purifier.sanitize(richMediaVideo(richMedia(html)), {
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
