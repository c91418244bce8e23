/*
 * Renders a div on the theme's background colour; the caller's `style` is merged last and so can
 * override it.
 */
import type { HTMLAttributes } from 'react';
import { useThemeColor } from './theme/useThemeColor';

type ThemedViewProps = HTMLAttributes<HTMLDivElement> & { lightColor?: string; darkColor?: string };

export function ThemedView({ lightColor, darkColor, style, ...rest }: ThemedViewProps) {
  const backgroundColor = useThemeColor({ light: lightColor, dark: darkColor }, 'background');
  return <div style={{ backgroundColor, ...style }} {...rest} />;
}
