/** What is known of a caught value, which need not be an error. */
export const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

export function codeOf(error: unknown): string | undefined {
  const code = typeof error === 'object' && error && 'code' in error ? error.code : undefined;
  return code ? String(code) : undefined;
}
