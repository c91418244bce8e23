type Declaration = { prop: string; value: string };
type AtRule = { name: string; params: string };

const inRem = (text: string, sizeOf: (pixels: number) => string) =>
  text.replace(/(\d*\.?\d+)px/g, (_, pixels) => sizeOf(Number(pixels)));
const rem = (pixels: number) => `${pixels / 16}rem`;
/** What goes beyond the size of running text stays: twice as large, a page's title would not fit a phone. */
const upTo = (running: number) => (pixels: number) =>
  pixels > running ? `calc(${rem(running)} + ${pixels - running}px)` : rem(pixels);

const SIZES: Partial<Record<string, (pixels: number) => string>> = {
  'font-size': upTo(16),
  'line-height': upTo(24),
  '--tw-leading': upTo(24),
  // Of pages, windows and columns of text, whose lines keep their length; of small things it is a matter of space.
  'max-width': (pixels) => (pixels < 320 ? `${pixels}px` : rem(pixels)),
};

/**
 * Sizes of text stand in the code as pixels, as designs do, and reach the browser in rem: text then follows the size
 * that readers chose there. So do the widths at which layouts change, since larger text needs the layout of a smaller
 * window.
 */
export const textInRem = {
  postcssPlugin: 'text-in-rem',
  Declaration(declaration: Declaration) {
    const sizeOf = SIZES[declaration.prop];
    // What names its own share of rem is left alone, also when it is visited again.
    if (sizeOf && !declaration.value.includes('rem')) declaration.value = inRem(declaration.value, sizeOf);
  },
  AtRule(rule: AtRule) {
    if (rule.name === 'media' || rule.name === 'container') rule.params = inRem(rule.params, rem);
  },
};
