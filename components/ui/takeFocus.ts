/** As the `ref` of a heading with `tabIndex={-1}` that takes the place of what was pressed: it is read out, and Tab goes on from it. */
export const takeFocus = (heading: HTMLElement | null) => heading?.focus();
