import { useContext } from 'react';
import { RowStops } from './lists/rowStops';
import { Pressable, type PressableProps } from './Pressable';

/**
 * Makes a whole card or row pressable while the buttons inside it stay buttons. Stands first in a `relative` box;
 * needs a name (`aria-label` or `aria-labelledby`).
 */
export function PressLayer(props: PressableProps) {
  const list = useContext(RowStops);
  const stop = list && {
    'data-row-stop': '',
    tabIndex: list.hasCurrent && !props['aria-current'] ? -1 : 0,
  };
  return <Pressable className="absolute inset-0 rounded-[inherit]" {...stop} {...props} />;
}
