import { richMedia, richMediaVideo } from '@/mall/media'

/** Kept, as importing it again would take a moment, in which a text would be missing from its page. */
let purifier: (typeof import('dompurify'))['default'] | undefined

/**
 * Pages that mainly show a text call this while the text is loading: a text that appears late pushes down what stands
 * below it.
 */
export const loadPurifier = async () => (purifier ??= (await import('dompurify')).default)

/** Makes HTML of operators and merchants safe to show, and completes the addresses of its pictures and videos. */
export const cleanHtml = async (html: string): Promise<DocumentFragment> => {
  const cleaned = (await loadPurifier()).sanitize(richMediaVideo(richMedia(html)), {
    RETURN_DOM_FRAGMENT: true,
    // A style sheet would change the whole app, and a form could send data to any site.
    FORBID_TAGS: ['style', 'form'],
  })
  const content = cleaned ?? new DocumentFragment()
  for (const picture of content.querySelectorAll('img')) {
    picture.setAttribute('loading', 'lazy')
    // Or screen readers read out the name of its file.
    if (!picture.hasAttribute('alt')) picture.alt = ''
  }
  for (const video of content.querySelectorAll('video')) {
    video.setAttribute('controls', '')
    video.setAttribute('playsinline', '')
  }
  return content
}
