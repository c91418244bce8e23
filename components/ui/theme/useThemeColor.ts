import { Colors } from './starterTheme';
import { useColorScheme } from './useColorScheme';

export type OwnColors = { light?: string; dark?: string };

/** The caller's own colour for the scheme in effect, else the theme's. */
export function useThemeColor(own: OwnColors, name: keyof typeof Colors.light): string {
  const { colorScheme } = useColorScheme();
  return own[colorScheme] ?? Colors[colorScheme][name];
}
