/** What the checks read of a post, in whatever form it is stored. */
export type CheckedPost = {
  title?: unknown;
  description?: unknown;
  requirements?: unknown;
  location?: unknown;
  vesselName?: unknown;
};

export const textIn = (value: unknown): string =>
  Array.isArray(value) ? value.map((item) => String(item ?? '')).join('\n') : String(value ?? '');
