/**
 * "floating" lies on a room's ground, "bar" stands in a bar of its own beside a list, "assistant" holds its button
 * within the field.
 */
export type ComposerLook = keyof typeof COMPOSER_LOOKS;

const FOCUS =
  'focus-within:border-blue-600 focus-within:ring-4 focus-within:ring-blue-600/15 dark:focus-within:border-blue-500';

export const COMPOSER_LOOKS = {
  floating: {
    field: `min-h-12 rounded-3xl border border-transparent bg-card shadow-card dark:border-line ${FOCUS}`,
    text: 'py-[11px] pl-4.5',
    button: 'size-12',
  },
  bar: {
    field: `min-h-11 rounded-[22px] border border-line-strong bg-surface-alt ${FOCUS}`,
    text: 'py-[9px] pl-4',
    button: 'size-11',
  },
  assistant: {
    field: `min-h-12 rounded-3xl border border-line-strong bg-card ${FOCUS}`,
    text: 'py-[11px] pl-4.5',
    button: 'm-[3px] size-10',
  },
};
