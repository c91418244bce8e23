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

/**
 * On a slow line people type, tick and press while the page is only a picture. It is noted right before React starts;
 * where React takes over that picture, the answered function does it all once more.
 */
export function noteEarlyInput(root: HTMLElement) {
  const button = globalThis.earlyPress?.button;
  globalThis.earlyPress = null;
  const entries = [...root.querySelectorAll<Field>('input, textarea')]
    .filter(isTouched)
    .map((field) => [field, isTickChanged(field), field.value] as const)
    .sort((a, b) => Number(a[1]) - Number(b[1])); // texts first: a tick may take their fields away
  return () => {
    button?.style.removeProperty('opacity');
    const touched = button ?? entries[0]?.[0];
    // React takes over at once what an event reaches, and is ready when its first effects have run.
    touched?.dispatchEvent(new KeyboardEvent('keyup', { bubbles: true }));
    setTimeout(() => {
      for (const entry of entries) enter(...entry);
      setTimeout(() => button?.click()); // when the screen knows what was entered
    });
  };
}
