/*
 * Turns a table of desktop tokens, each with the palette colours it replaces, into a flat lookup
 * from colour to the token's light value. The inversion runs once, when the module loads; `text`,
 * for example, yields two entries with the same value.
 */
import { type DesktopTheme, getDesktopTheme } from './getDesktopTheme';

/**
 * Colours become keys as written, so a lookup needs the same lower-case, six-digit form: "#F8FAFC"
 * finds nothing. A colour listed under two tokens would keep the value of the later one.
 */
const COLORS_BY_TOKEN: Partial<Record<keyof DesktopTheme, string[]>> = {
  surfaceAlt: ['#f8fafc'],
  surfaceHover: ['#f1f5f9'],
  border: ['#e2e8f0'],
  borderStrong: ['#cbd5e1'],
  text: ['#0a0a0a', '#171717'],
  textSub: ['#262626', '#475569', '#64748b'],
  textMuted: ['#94a3b8'],
  accentSoft: ['#eff6ff', '#dbeafe', '#f0f9ff', '#e0f2fe', '#f5f3ff', '#ede9fe'],
  accentBorder: ['#bfdbfe', '#bae6fd'],
  accent: ['#1d4ed8', '#2563eb', '#4f46e5', '#7c3aed', '#9333ea', '#0369a1', '#0ea5e9', '#3b82f6'],
  okSoft: ['#f0fdf4', '#d1fae5', '#ecfdf5', '#dcfce7'],
  okBorder: ['#86efac', '#bbf7d0', '#a7f3d0'],
  ok: ['#059669', '#10b981', '#15803d', '#065f46', '#16a34a', '#047857'],
  warnSoft: ['#fffbeb', '#fef3c7', '#fefce8', '#fff7ed', '#ffedd5'],
  warnBorder: ['#fde68a', '#fed7aa', '#fbbf24', '#fcd34d'],
  warn: ['#92400e', '#b45309', '#d97706', '#ea580c', '#854d0e'],
  gold: ['#f59e0b', '#a16207', '#1c1207'],
  dangerSoft: ['#fef2f2', '#fee2e2'],
  dangerBorder: ['#fecaca', '#fca5a5'],
  danger: ['#dc2626', '#ef4444', '#991b1b', '#b91c1c'],
};

/**
 * Read once, so the map holds these values whichever scheme is showing later.
 */
const light = getDesktopTheme(false);

/** Colours of the general palette and what desktop panels show in their place, in the light scheme. */
export const desktopColorMap: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(COLORS_BY_TOKEN).flatMap(([token, colors]) =>
    colors.map((color) => [color, light[token as keyof DesktopTheme]]),
  ),
);
