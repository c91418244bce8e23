import { useRef, useState } from 'react';

/**
 * Ties a menu or popover to the button that opens it:
 * `const more = useAnchor('menu')`, `<IconButton {...more.trigger} … />`, `<Menu {...more.panel} … />`.
 */
export function useAnchor(kind: 'menu' | 'dialog' = 'dialog') {
  const anchor = useRef<HTMLButtonElement>(null);
  const [open, setOpen] = useState(false);
  const onClose = () => setOpen(false);
  return {
    trigger: {
      ref: anchor,
      'aria-haspopup': kind,
      'aria-expanded': open,
      onClick: () => setOpen(!open),
    },
    panel: { open, onClose, anchor },
  } as const;
}
