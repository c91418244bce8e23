import type { CSSProperties } from 'react';

/** Type of desktop panels, for `style`. The classes `text-panel`, `text-section` and `text-row` also follow the reader's text size. */
export const DesktopType = {
  panelTitle: { fontSize: 18, fontWeight: 700, letterSpacing: -0.3 },
  sectionTitle: { fontSize: 13, fontWeight: 700, letterSpacing: -0.1 },
  overline: { fontSize: 10.5, fontWeight: 700, letterSpacing: 0.7, textTransform: 'uppercase' },
  body: { fontSize: 13.5, fontWeight: 500, lineHeight: '20px' },
  meta: { fontSize: 12, fontWeight: 500 },
  button: { fontSize: 13, fontWeight: 600 },
} as const satisfies Record<string, CSSProperties>;

/** Pixels. */
export const DesktopMetrics = {
  listPaneWidth: 372,
  detailMaxWidth: 880,
  modalMaxWidth: 1240,
  radius: 12,
  radiusLg: 16,
} as const;
