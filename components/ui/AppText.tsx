import type { CSSProperties, HTMLAttributes } from 'react';
import { rem } from './theme/rem';
import { Typography } from './theme/Typography';

type AppTextProps = Omit<HTMLAttributes<HTMLElement>, 'color'> & {
  variant?: keyof typeof Typography;
  weight?: CSSProperties['fontWeight'];
  color?: string;
  /** The element: a heading, a paragraph. */
  as?: 'span' | 'p' | 'h1' | 'h2' | 'h3' | 'h4' | 'label';
};

/** Text in the general type scale. Its own colour follows the scheme until `color` or `style` names one. */
export function AppText({
  variant = 'body',
  weight,
  color,
  as: Element = 'span',
  style,
  className = '',
  ...rest
}: AppTextProps) {
  const type = Typography[variant];
  const own: CSSProperties = {
    fontSize: rem(type.size),
    lineHeight: rem(type.lineHeight),
    letterSpacing: type.letterSpacing ? rem(type.letterSpacing) : undefined,
    textTransform: type.transform === 'none' ? undefined : type.transform,
    fontWeight: weight ?? type.weight,
    color,
  };
  return (
    <Element
      className={`block text-neutral-950 dark:text-slate-50 ${className}`}
      style={{ ...own, ...style }}
      {...rest}
    />
  );
}
