/**
 * Splits at the blanks after ".", "!" or "?", keeping the sign with its sentence.
 */
export const sentencesOf = (text: string) => text.split(/(?<=[.!?])\s+/);
