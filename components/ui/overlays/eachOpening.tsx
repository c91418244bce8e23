import { type ComponentType, useState } from 'react';
import { useIsOpen } from './useIsOpen';
import type { OverlayProps } from './useOverlay';

/**
 * For a window with a form: it begins anew with each opening, so that nothing of an abandoned draft reaches the next
 * one, and a save that ends late closes only the form that it began in.
 */
export function eachOpening<Props extends OverlayProps>(Form: ComponentType<Props>) {
  function Opening(props: Props) {
    const { open, onClose } = props;
    const isOpen = useIsOpen(open);
    return <Form {...props} onClose={() => isOpen() && onClose()} />;
  }
  return function EachOpening(props: Props) {
    const { open } = props;
    const [last, setLast] = useState({ count: 0, open });
    if (last.open !== open) setLast({ count: last.count + Number(open), open });
    return <Opening key={last.count} {...props} />;
  };
}
