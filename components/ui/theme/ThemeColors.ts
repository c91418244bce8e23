/*
 * Gives each colour role a light and a dark value, from two ramps of the palette or as plain
 * white. Both schemes carry the same role names, so a lookup works in either.
 */
import { Colors } from './Colors';

const { ocean, slate } = Colors;

export const ThemeColors = {
  light: {
    text: slate[900],
    background: '#ffffff',
    tint: ocean[600],
    icon: slate[500],
    tabIconDefault: slate[500],
    tabIconSelected: ocean[600],
    cardBg: slate[50],
    border: slate[200],
    placeholder: slate[400],
  },
  dark: {
    text: slate[50],
    background: slate[900],
    tint: '#ffffff',
    icon: slate[400],
    tabIconDefault: slate[400],
    tabIconSelected: '#ffffff',
    cardBg: slate[800],
    border: slate[700],
    placeholder: slate[500],
  },
} as const;
