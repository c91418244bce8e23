export const LANGUAGES = ['tr', 'en', 'ka'] as const;
export type Language = (typeof LANGUAGES)[number];

/** That of the page that asks (`dil`); Turkish for those that name none. */
export function languageOf(payload: unknown): Language {
  const { dil } = (payload ?? {}) as { dil?: unknown };
  return LANGUAGES.find((code) => code === dil) ?? 'tr';
}
