const RULES: readonly (readonly [RegExp, string])[] = [
  [/^\|.*\|[ \t]*$/gm, ''], // rows of tables
  [/^[ \t]*-{3,}[ \t]*$/gm, ''],
  [/^>[ \t]*#{1,6}[ \t]+/gm, ''],
  [/^#{1,6}[ \t]+/gm, ''],
  [/^>[ \t]?/gm, ''],
  [/^[ \t]*[-*+][ \t]+/gm, ''],
  [/^[ \t]*\d+\.[ \t]+/gm, ''],
  [/\*\*(.+?)\*\*/g, '$1'],
  [/\*(.+?)\*/g, '$1'],
  [/`(.+?)`/g, '$1'],
  [/\[(.+?)\]\(.+?\)/g, '$1'],
  [/[ \t]+/g, ' '],
  [/\n{3,}/g, '\n\n'],
];

/** Markdown as it is read aloud or shared: its words alone. */
export const stripMarkdown = (text: string | null | undefined) =>
  RULES.reduce((plain, [found, instead]) => plain.replace(found, instead), text ?? '').trim();
