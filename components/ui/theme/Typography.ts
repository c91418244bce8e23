/** The general type scale; sizes, lines and spacing in pixels. */
export const Typography = {
  display: { size: 48, weight: 900, lineHeight: 52, letterSpacing: -1.5, transform: 'none' },
  h1: { size: 36, weight: 800, lineHeight: 40, letterSpacing: -1, transform: 'none' },
  h2: { size: 28, weight: 700, lineHeight: 32, letterSpacing: -0.5, transform: 'none' },
  h3: { size: 22, weight: 700, lineHeight: 28, letterSpacing: -0.3, transform: 'none' },
  h4: { size: 18, weight: 600, lineHeight: 24, letterSpacing: -0.2, transform: 'none' },
  body: { size: 16, weight: 400, lineHeight: 24, letterSpacing: 0, transform: 'none' },
  bodySm: { size: 14, weight: 400, lineHeight: 20, letterSpacing: 0, transform: 'none' },
  caption: { size: 12, weight: 500, lineHeight: 16, letterSpacing: 0.2, transform: 'none' },
  overline: { size: 10, weight: 700, lineHeight: 12, letterSpacing: 1.5, transform: 'uppercase' },
} as const;
