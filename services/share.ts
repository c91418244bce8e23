type Shared = { title: string; text?: string; url?: string };

/**
 * Hands something to the system's own way to share; where there is none, its text or address goes to the clipboard. Tells
 * whether it is there now.
 */
export async function share(content: Shared): Promise<boolean> {
  try {
    if ('share' in navigator) await navigator.share(content);
    else {
      const { title, text, url } = content;
      await (navigator as Navigator).clipboard.writeText(text ?? `${title}\n${url}`);
      return true;
    }
  } catch {
    // The reader has changed their mind.
  }
  return false;
}
