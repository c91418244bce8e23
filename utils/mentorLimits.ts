/** What the mentor takes at once: the input line and the server keep to the same. */
export const LONGEST_QUESTION = 20_000;
export const MOST_FILES = 5;
export const LARGEST_FILE_MB = 12;

const LONGEST_ADVICE = 240;
/** Goes into the card of a report. Anything longer, as a letter, stands above it as text. */
export const isShortAdvice = (text: string) => text.length <= LONGEST_ADVICE && !text.trim().includes('\n');
