export const DEPARTMENTS = ['engine', 'deck', 'general'] as const;
export type Department = (typeof DEPARTMENTS)[number];

const ENGINE_WORDS =
  /mühendis|engineer|makinist|makine|electrical|elektrik|eto|oiler|yağcı|wiper|silici|fitter|donkeyman/;
const DECK_WORDS = /kaptan|master|officer|zabit|güverte|deck|gemici|lostromo|seaman|bosun/;

/** For whose work on board news are chosen. An "Engineer Officer" belongs to the engine. */
export function briefingDepartment(rank: string | null | undefined): Department {
  const text = (rank ?? '').toLowerCase();
  if (ENGINE_WORDS.test(text)) return 'engine';
  return DECK_WORDS.test(text) ? 'deck' : 'general';
}
