/** What is kept of a text in a field for digits only. */
export const digitsOf = (text: string, most?: number) => text.replace(/\D/g, '').slice(0, most);
