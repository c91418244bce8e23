/** As the `ref` of what takes the place of a pressed button, with `tabIndex={-1}`: it is read out, and Tab goes on from it. */
export const takeFocus = (element: HTMLElement | null) => element?.focus();
