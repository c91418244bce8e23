import type { DictionaryRow } from './dictionary';

/** All entries, table after table. */
export const SOZLUK: readonly DictionaryRow[] = [];
