declare global {
  /** The last button pressed while index.html alone could hear it. */
  var earlyPress: { button: HTMLButtonElement | null } | null;
}

type Field = HTMLInputElement | HTMLTextAreaElement;

/** Of a group's radio buttons only the chosen one counts. */
const isTickChanged = (field: Field) =>
  field instanceof HTMLInputElement &&
  field.checked !== field.defaultChecked &&
  (field.checked || field.type === 'checkbox');
const isTouched = (field: Field) => isTickChanged(field) || field.value !== field.defaultValue;

/** React hears of a change only when the field holds something else than it last saw there: so that is put back first. */
function enter(field: Field, isTicked: boolean, text: string) {
  if (isTicked) {
    const box = field as HTMLInputElement;
    box.checked = box.defaultChecked;
    return box.click();
  }
  field.value = field.defaultValue;
  Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), 'value')?.set?.call(field, text);
  field.dispatchEvent(new Event('input', { bubbles: true }));
}

/** Texts first: a tick may take their fields away. */
const touchedOf = (fields: readonly Field[]) =>
  fields
    .filter(isTouched)
    .map((field) => [field, isTickChanged(field), field.value] as const)
    .sort((a, b) => Number(a[1]) - Number(b[1]));

const kindOf = ({ type, autocomplete }: HTMLInputElement) => `${type} ${autocomplete}`;

/**
 * On a slow line people type, tick and press while the page is only a picture. It is noted right before React starts,
 * which either takes over that picture or, in another language, puts a page of its own in its place.
 */
export function noteEarlyInput(root: HTMLElement) {
  const button = globalThis.earlyPress?.button;
  globalThis.earlyPress = null;
  const fields = [...root.querySelectorAll<Field>('input, textarea')];
  const entries = touchedOf(fields);

  /** Where React takes over the picture: does it all once more. */
  const enterAgain = () => {
    button?.style.removeProperty('opacity');
    const touched = button ?? entries[0]?.[0];
    // React takes over at once what an event reaches.
    touched?.dispatchEvent(new KeyboardEvent('keyup', { bubbles: true }));
    // At once too: the next letter would find the fields emptied.
    for (const entry of entries) enter(...entry);
    setTimeout(() => {
      for (const [field, isTicked, text] of entries) if (!isTicked && !field.value) enter(field, false, text);
      setTimeout(() => button?.click()); // when the screen knows what was entered
    });
  };

  /** Where the picture goes: texts, cursor and a sent form move to the new page. */
  const carryOver = () => {
    const [first] = fields;
    if (!first) return;
    let focused: EventTarget | null = document.activeElement;
    const follow = ({ target }: FocusEvent) => {
      focused = target;
    };
    root.addEventListener('focusin', follow);
    new MutationObserver((_changes, observer) => {
      if (root.contains(first)) return;
      observer.disconnect();
      root.removeEventListener('focusin', follow);
      const successors = [...root.querySelectorAll('input')];
      for (const field of fields) {
        const next = successors.find((one) => kindOf(one) === kindOf(field as HTMLInputElement));
        if (next && isTouched(field) && !isTickChanged(field)) enter(next, false, field.value);
        if (next && field === focused) next.focus();
      }
      // Of the pressed buttons only the form's own is known again in another language.
      const submit = button?.type === 'submit' && root.querySelector<HTMLElement>('[type=submit]');
      if (submit) setTimeout(() => submit.click());
    }).observe(root, { childList: true, subtree: true });
  };
  return { enterAgain, carryOver };
}
