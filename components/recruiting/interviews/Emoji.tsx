/**
 * Draws a large emoji as mere decoration; aria-hidden keeps it from screen readers.
 */
export const Emoji = ({ children }: { children: string }) => (
  <span aria-hidden className="text-[64px]/none">
    {children}
  </span>
);
