export type QuoteProps = {
  author: string;
  text: string;
  /** Leads to the message that is quoted. */
  onPress?: () => void;
};

/** On blue a darker strip: white on a lighter one could not be read. */
const LOOKS = {
  blue: { strip: 'border-white bg-blue-950/30', author: 'text-white', text: 'text-blue-50' },
  plain: {
    strip: 'border-blue-600 bg-blue-600/8 dark:bg-blue-500/15',
    author: 'text-blue-700 dark:text-blue-300',
    text: 'text-ink-sub',
  },
};

/** What a message answers, at its top. */
export function Quote({ author, text, onPress, onBlue }: QuoteProps & { onBlue: boolean }) {
  const look = LOOKS[onBlue ? 'blue' : 'plain'];
  return (
    <button
      type="button"
      onClick={onPress}
      className={`-mx-1.5 mb-1.5 block w-[calc(100%+12px)] rounded-lg border-l-[3px] px-2.5 py-1.5 text-left ${look.strip}`}
    >
      <b className={`block font-semibold text-[12px]/4 ${look.author}`}>{author}</b>
      <span className={`line-clamp-1 break-all text-[13px]/5 ${look.text}`}>{text}</span>
    </button>
  );
}
