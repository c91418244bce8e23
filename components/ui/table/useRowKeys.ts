import { type FocusEvent, type KeyboardEvent, useState } from 'react';

const PAGE = 10;
const STEPS: Record<string, number> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -PAGE,
  PageDown: PAGE,
  Home: -Infinity,
  End: Infinity,
};
const CONTROLS = 'a[href], button, input[type=checkbox]';

const rowOf = (element: Element) => element.closest<HTMLElement>('[data-row]');
const controlsOf = (row: Element) => [...row.querySelectorAll<HTMLElement>(CONTROLS)];
const nextFrame = () => new Promise(requestAnimationFrame);

/** A row far away is drawn first, and can take the focus once it has been measured. */
async function focusWhenDrawn(find: () => HTMLElement | undefined) {
  for (let frame = 0; frame < 10; frame++) {
    const control = find();
    control?.focus();
    if (control && control === document.activeElement) return;
    await nextFrame();
  }
}

/** One row takes part in the Tab order; up and down lead to the same control of the others. */
export function useRowKeys(count: number) {
  const [last, setLast] = useState(0);

  const onFocus = ({ target, currentTarget }: FocusEvent<HTMLElement>) => {
    const row = currentTarget.contains(target) && rowOf(target);
    if (row) setLast(Number(row.dataset.row));
  };

  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    const { currentTarget: table, key } = event;
    const control = event.target as HTMLElement;
    // An open menu lies elsewhere in the page, yet its keys arrive here too.
    const row = table.contains(control) && control.matches(CONTROLS) && rowOf(control);
    const step = STEPS[key];
    if (!row || !step) return;
    event.preventDefault();
    const next = Math.min(count - 1, Math.max(0, Number(row.dataset.row) + step));
    const place = controlsOf(row).indexOf(control);
    setLast(next);
    void focusWhenDrawn(() => {
      const nextRow = table.querySelector(`[data-row="${next}"]`);
      return nextRow ? (controlsOf(nextRow)[place] ?? controlsOf(nextRow)[0]) : undefined;
    });
  };

  return { current: Math.min(last, count - 1), keys: { onFocus, onKeyDown } };
}
