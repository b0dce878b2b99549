/** Matches inside a longer run of digits, too. */
const mobileNumber = /(1[3-9]\d{9})/

export const mobileNumberIn = (text: string): string | undefined => mobileNumber.exec(text)?.[1]

const dialLink = (number: string) =>
  Object.assign(document.createElement('a'), { href: `tel:${number}`, textContent: number })

/** Turns the mobile numbers in a text into links that dial them. */
export const linkMobileNumbers = (content: DocumentFragment) => {
  const walker = document.createTreeWalker(content, NodeFilter.SHOW_TEXT)
  const texts: Text[] = []
  while (walker.nextNode()) texts.push(walker.currentNode as Text)
  for (const text of texts) {
    if (text.parentElement?.closest('a')) continue
    const parts = text.data.split(mobileNumber)
    text.replaceWith(...parts.map((part, index) => (index % 2 ? dialLink(part) : part)))
  }
}
