import type { CSSProperties, HTMLAttributes } from 'react';
import { useThemeColor } from './theme/useThemeColor';

type ThemedTextProps = HTMLAttributes<HTMLElement> & {
  type?: keyof typeof TYPES;
  lightColor?: string;
  darkColor?: string;
};

const TYPES = {
  default: { fontSize: 16, lineHeight: '24px' },
  defaultSemiBold: { fontSize: 16, lineHeight: '24px', fontWeight: 600 },
  title: { fontSize: 32, lineHeight: '32px', fontWeight: 'bold' },
  subtitle: { fontSize: 20, fontWeight: 'bold' },
  link: { fontSize: 16, lineHeight: '30px', color: '#0a7ea4' },
} satisfies Record<string, CSSProperties>;

export function ThemedText({ type = 'default', lightColor, darkColor, style, ...rest }: ThemedTextProps) {
  const color = useThemeColor({ light: lightColor, dark: darkColor }, 'text');
  const Element = type === 'title' ? 'h1' : 'span';
  return <Element style={{ color, ...TYPES[type], ...style }} {...rest} />;
}
