import { useContext } from 'react';
import { RowStops } from './lists/rowStops';
import { Pressable, type PressableProps } from './Pressable';

type PressLayerProps = PressableProps & {
  /** For boxes that cut off what lies beyond their edge: the focus is marked within. */
  marksInside?: boolean;
};

/**
 * Makes a whole card or row pressable while the buttons inside it stay buttons. Stands first in a `relative` box;
 * needs a name (`aria-label` or `aria-labelledby`).
 */
export function PressLayer({ marksInside, ...props }: PressLayerProps) {
  const list = useContext(RowStops);
  const stop = list && {
    'data-row-stop': '',
    tabIndex: list.hasCurrent && !props['aria-current'] ? -1 : 0,
  };
  const mark = marksInside ? '-outline-offset-2' : '';
  return <Pressable className={`absolute inset-0 rounded-[inherit] ${mark}`} {...stop} {...props} />;
}
