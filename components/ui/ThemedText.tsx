/*
 * Renders text in a preset size and the theme's colour, as a heading for titles and a span
 * otherwise.
 */
import type { CSSProperties, HTMLAttributes } from 'react';
import { useThemeColor } from './theme/useThemeColor';

type ThemedTextProps = HTMLAttributes<HTMLElement> & {
  type?: keyof typeof TYPES;
  lightColor?: string;
  darkColor?: string;
};

const TYPES = {
  default: { fontSize: '1rem', lineHeight: '1.5rem' },
  defaultSemiBold: { fontSize: '1rem', lineHeight: '1.5rem', fontWeight: 600 },
  title: { fontSize: '2rem', lineHeight: '2rem', fontWeight: 'bold' },
  subtitle: { fontSize: '1.25rem', fontWeight: 'bold' },
  link: { fontSize: '1rem', lineHeight: '1.875rem', color: '#0a7ea4' },
} satisfies Record<string, CSSProperties>;

export function ThemedText({ type = 'default', lightColor, darkColor, style, ...rest }: ThemedTextProps) {
  const color = useThemeColor({ light: lightColor, dark: darkColor }, 'text');
  const Element = type === 'title' ? 'h1' : 'span';
  // Later styles win: the `link` preset's fixed colour beats the themed one, and the caller's
  // `style` beats both.
  return <Element style={{ color, ...TYPES[type], ...style }} {...rest} />;
}
