/** Scrolls to a field by its index: the submit button of a long form may be far below the field that is wrong. */
export const showField = (form: Element, position: number) =>
  form.querySelectorAll('.diyform-item')[position]?.scrollIntoView({ block: 'center', behavior: 'smooth' })
