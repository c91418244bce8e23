/**
 * An e-mail keyboard without the type "email": with it the browser hides blanks from the form and rewrites
 * Turkish letters behind the "@", which the address check must see.
 */
export const EMAIL_INPUT = {
  type: 'text',
  inputMode: 'email',
  autoCapitalize: 'none',
  autoCorrect: 'off',
  spellCheck: false,
  autoComplete: 'username',
} as const;
