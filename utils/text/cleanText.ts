/** Of foreign or older data: the text that a value makes, without the blanks around it. */
export const cleanText = (value: unknown) => String(value ?? '').trim();
