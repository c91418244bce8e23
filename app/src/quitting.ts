/** False as long as closing the window only hides it. */
export let isQuitting = false;

export function setQuitting(value: boolean) {
  isQuitting = value;
}
