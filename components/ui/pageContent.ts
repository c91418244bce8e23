/** A job opened over the feed is no `main`: its window is the page then. */
const CONTENTS = '.screen main, .screen [role=dialog]';

/** What the page is about, past its navigation; it can take the focus. */
export function pageContent(): HTMLElement | null {
  // Screens live on while others show.
  const content = [...document.querySelectorAll<HTMLElement>(CONTENTS)].findLast(
    (element) => element.checkVisibility?.() && !element.closest('[inert]'),
  );
  if (!content) return null;
  if (!content.hasAttribute('tabindex')) content.tabIndex = -1;
  return content;
}
