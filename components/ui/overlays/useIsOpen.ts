import { useCallback, useEffect, useRef } from 'react';

/** To be asked after an `await`: whoever has closed the window meanwhile wants no answer. */
export function useIsOpen(open: boolean) {
  const isOpen = useRef(open);
  useEffect(() => {
    isOpen.current = open;
    return () => {
      isOpen.current = false;
    };
  }, [open]);
  return useCallback(() => isOpen.current, []);
}
