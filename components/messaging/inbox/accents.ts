/** The two inboxes differ by one colour: blue for seafarers, orange for companies. */
export const ACCENTS = {
  blue: {
    fill: 'bg-blue-600 text-white',
    text: 'text-blue-700 dark:text-blue-400',
    caption: 'text-ink-sub',
    pill: 'bg-[#2563eb14] text-blue-700 dark:bg-[#2563eb26] dark:text-blue-300',
    row: 'bg-[#2563eb0a] dark:bg-[#2563eb14]',
    folder: 'bg-[#2563eb05] dark:bg-[#2563eb0a]',
    thread: 'bg-[#2563eb08] dark:bg-[#2563eb0d]',
  },
  orange: {
    fill: 'bg-orange-500 text-orange-950',
    text: 'text-orange-700 dark:text-orange-400',
    caption: 'text-orange-700 dark:text-orange-400',
    pill: 'bg-[#f9731614] text-orange-700 dark:bg-[#f9731626] dark:text-orange-300',
    row: 'bg-[#f973160a] dark:bg-[#f9731614]',
    folder: 'bg-[#f9731605] dark:bg-[#f973160a]',
    thread: 'bg-[#f9731608] dark:bg-[#f973160d]',
  },
} as const;
/**
 * Comes from the keys above, so a palette added there is a valid accent at once. The class names
 * stand there in full because Tailwind finds them by scanning source text; a name joined together
 * at run time would get no styles.
 */
export type Accent = keyof typeof ACCENTS;
