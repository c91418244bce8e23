/** Texts that are cut off, or reach beyond the window. Rows that scroll sideways may do both. For `page.evaluate`. */
export const cutTexts = () =>
  [
    ...document.querySelectorAll<HTMLElement>(
      'body *:not(.scroll-x *, [class*=overflow-x-auto] *, [aria-hidden=true] *, .sr-only, svg *, script)',
    ),
  ]
    .filter(
      (element) =>
        element.checkVisibility() &&
        [...element.childNodes].some((node) => node.nodeType === 3 && node.textContent?.trim()),
    )
    .filter((element) => {
      const { left, right, width } = element.getBoundingClientRect();
      const { overflowX, overflowY } = getComputedStyle(element);
      const isCut =
        (overflowX !== 'visible' && element.scrollWidth > element.clientWidth) ||
        (overflowY === 'hidden' && element.scrollHeight > element.clientHeight + 4);
      return width > 1 && (isCut || left < 0 || right > innerWidth);
    })
    .map((element) => element.textContent);
