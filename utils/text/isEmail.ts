/** As the sign-in takes them: a copied "<ali@gemi.example>" is none. */
export const isEmail = (text: string) => /^[^\s@<>"]+@[^\s@<>"]+\.[^\s@<>"]+$/.test(text);
