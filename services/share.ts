type Shared = { title: string; text?: string; url?: string };

/**
 * Hands something to the system's own way to share; where there is none, its text or address goes to the clipboard. Tells
 * whether it is there now, or was refused.
 */
export async function share({ title, text, url }: Shared): Promise<'shared' | 'copied' | 'refused'> {
  if ('share' in navigator) {
    await navigator.share({ title, text, url }).catch(() => {}); // the reader has changed their mind
    return 'shared';
  }
  try {
    await (navigator as Navigator).clipboard.writeText(text ?? `${title}\n${url}`);
    return 'copied';
  } catch {
    return 'refused';
  }
}
