/** Colours of the themed text and view; the design's own scales are passed on as `DesignColors`. */
export const Colors = {
  light: {
    text: '#11181C',
    background: '#fff',
    tint: '#0a7ea4',
    icon: '#687076',
    tabIconDefault: '#687076',
    tabIconSelected: '#0a7ea4',
  },
  dark: {
    text: '#ECEDEE',
    background: '#151718',
    tint: '#fff',
    icon: '#9BA1A6',
    tabIconDefault: '#9BA1A6',
    tabIconSelected: '#fff',
  },
} as const;

/**
 * Each value is a CSS `font-family` list, tried from left to right: the first font the device has
 * is used, and the generic family at the end catches devices with none of the named ones, so it
 * has to stay last. Names with spaces carry their own quotes inside the string.
 */
export const Fonts = {
  sans: "system-ui, -apple-system, BlinkMacSystemFont, 'Segoe UI', Roboto, Helvetica, Arial, sans-serif",
  serif: "Georgia, 'Times New Roman', serif",
  rounded: "'SF Pro Rounded', 'Hiragino Maru Gothic ProN', Meiryo, 'MS PGothic', sans-serif",
  mono: "SFMono-Regular, Menlo, Monaco, Consolas, 'Liberation Mono', 'Courier New', monospace",
} as const;

export { Colors as DesignColors } from './Colors';
export { HapticType, Radius, Shadow, Space } from './scales';
export { ThemeColors } from './ThemeColors';
export { Typography } from './Typography';
