import { Pressable, type PressableProps } from './Pressable';

/**
 * Makes a whole card or row pressable while the buttons inside it stay buttons. Stands first in a `relative` box;
 * needs a name (`aria-label` or `aria-labelledby`).
 */
export function PressLayer(props: PressableProps) {
  return <Pressable className="absolute inset-0 rounded-[inherit]" {...props} />;
}
