import type { CSSProperties } from 'react';

const column = (maxWidth: number): CSSProperties => ({ width: '100%', maxWidth, marginInline: 'auto' });

/** Sheets fill a phone and are a centred column in wider windows. For sheets that the kit's `Sheet` does not draw. */
export const SHEET_WIDTH = column(560);
export const SHEET_WIDTH_WIDE = column(760);
/** For a sheet placed absolutely at the foot of its parent. */
export const SHEET_WIDTH_ABSOLUTE: CSSProperties = { maxWidth: 560, marginInline: 'auto' };
