/**
 * The browser's own boxes: the screen stands still until they are answered. Some flows ask for them; everything
 * else takes `useAlert`. Each line of text stands on its own.
 */
export function tellInBox(...lines: string[]) {
  // biome-ignore lint/suspicious/noAlert: the one place for it
  alert(lines.join('\n'));
}

export function askInBox(...lines: string[]): boolean {
  // biome-ignore lint/suspicious/noAlert: the one place for it
  return confirm(lines.join('\n'));
}
