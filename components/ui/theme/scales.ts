/** Pixels. */
export const Space = {
  xs: 4,
  sm: 8,
  md: 12,
  lg: 16,
  xl: 20,
  '2xl': 24,
  '3xl': 32,
  '4xl': 48,
  '5xl': 64,
  '6xl': 96,
} as const;

/**
 * `full` is more than half the side of any ordinary element, so its ends become fully round.
 */
export const Radius = { sm: 8, md: 12, lg: 16, xl: 20, '2xl': 24, '3xl': 32, full: 9999 } as const;

/**
 * The sideways offset is fixed at 0. `md` below becomes y 4, opacity 0.08, blur 8 and elevation 4;
 * `card` shares its first two numbers but blurs over 24.
 */
const shadow = (y: number, opacity: number, blur: number, elevation: number) => ({
  offset: { x: 0, y },
  opacity,
  blur,
  elevation,
});

export const Shadow = {
  sm: shadow(1, 0.05, 2, 1),
  md: shadow(4, 0.08, 8, 4),
  lg: shadow(8, 0.12, 16, 8),
  xl: shadow(16, 0.16, 24, 12),
  card: shadow(4, 0.08, 24, 6),
  float: shadow(8, 0.12, 32, 10),
} as const;

export const HapticType = {
  light: 'light',
  medium: 'medium',
  heavy: 'heavy',
  success: 'success',
  warning: 'warning',
  error: 'error',
} as const;
