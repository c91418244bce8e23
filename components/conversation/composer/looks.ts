/**
 * "floating" lies on a room's ground, "bar" stands in a bar of its own beside a list, "assistant" holds its button
 * within the field, "command" too: the one large field of its screen.
 */
export type ComposerLook = keyof typeof COMPOSER_LOOKS;

export const COMPOSER_LOOKS = {
  floating: {
    box: 'min-h-12 rounded-3xl border border-transparent bg-card shadow-card dark:border-line',
    text: 'py-[11px] pl-4.5',
    button: 'size-12',
  },
  bar: {
    box: 'min-h-11 rounded-[22px] border border-line-strong bg-surface-alt',
    text: 'py-[9px] pl-4',
    button: 'size-11',
  },
  assistant: {
    box: 'min-h-12 rounded-3xl border border-line-strong bg-card',
    text: 'py-[11px] pl-4.5',
    button: 'm-[3px] size-10',
  },
  command: {
    box: 'min-h-15 rounded-3xl border border-line-strong bg-card shadow-float lg:min-h-16 dark:shadow-none',
    text: 'py-[17px] pl-2 lg:py-[19px]',
    button: 'm-[7px] size-11 lg:m-[9px]',
  },
};
