/** One channel of "#rrggbb" as the share of light that it gives off. */
function lightOf(hex: string, at: number) {
  const share = Number.parseInt(hex.slice(at, at + 2), 16) / 255;
  return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
}

const WHITE = '#ffffff';
const NIGHT = '#020617';
const LEAST_CONTRAST = 4.5;

/** The colour of text on a ground whose colour ("#rrggbb") is given. */
export function readableOn(ground: string): typeof WHITE | typeof NIGHT {
  const light = 0.2126 * lightOf(ground, 1) + 0.7152 * lightOf(ground, 3) + 0.0722 * lightOf(ground, 5);
  return 1.05 / (light + 0.05) >= LEAST_CONTRAST ? WHITE : NIGHT;
}
