/*
 * Draws a bordered, shadowed box around its content and, given `href` or `onClick`, makes the box
 * as a whole pressable. The press belongs to a PressLayer put in as the first child, not to the
 * box element, so buttons in the content are not nested in another button.
 */
import type { CSSProperties, ReactNode } from 'react';
import type { PressableProps } from './Pressable';
import { PressLayer } from './PressLayer';

type CardProps = {
  /** Corners: 16 on company pages, 20, 24 for a status. */
  size?: keyof typeof SIZES;
  padding?: keyof typeof PADDINGS;
  tone?: keyof typeof TONES;
  /** Makes the whole card pressable, under the name `label`; buttons inside it keep working. */
  href?: string;
  onClick?: PressableProps['onClick'];
  label?: string;
  as?: 'div' | 'article' | 'section' | 'li';
  className?: string;
  style?: CSSProperties;
  children: ReactNode;
};

const SIZES = { sm: 'rounded-2xl', md: 'rounded-card', lg: 'rounded-3xl' };
const PADDINGS = { none: '', tight: 'p-4', normal: 'p-5' };
const TONES = {
  plain: 'border border-line',
  urgent: 'border-2 border-red-500',
  selected: 'border-2 border-blue-600',
  /** `className` names the border's colour. */
  framed: 'border',
};
/**
 * The card shrinks only while its direct first child is held down. That child must stay the
 * PressLayer: a press on a button in the content then leaves the card at full size.
 */
const PRESSABLE =
  'transition-[transform,box-shadow] duration-[180ms] ease-settle hover:shadow-float has-[>:first-child:active]:scale-[.97]';

export function Card({
  size = 'md',
  padding = 'normal',
  tone = 'plain',
  href,
  onClick,
  label,
  as: Element = 'div',
  className = '',
  style,
  children,
}: CardProps) {
  // An empty `href` without `onClick` counts as none, and `label` then goes unused.
  const pressable = Boolean(href || onClick);
  return (
    <Element
      className={`relative min-w-0 bg-card text-ink shadow-card [--ground:var(--card)] ${SIZES[size]} ${PADDINGS[padding]} ${TONES[tone]} ${pressable ? PRESSABLE : ''} ${className}`}
      style={style}
    >
      {pressable && <PressLayer href={href} onClick={onClick} aria-label={label} />}
      {children}
    </Element>
  );
}
