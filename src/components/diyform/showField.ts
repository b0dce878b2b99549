/** Scrolls to a field of the form in an element, by its place: the button stands at the end of what may be long. */
export const showField = (form: Element, position: number) =>
  form.querySelectorAll('.diyform-item')[position]?.scrollIntoView({ block: 'center', behavior: 'smooth' })
