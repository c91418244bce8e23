const LARGEST = 2_147_483_647;

function fold(text: string): number {
  let hash = 0;
  for (const unit of text.split('')) hash = (31 * hash + unit.charCodeAt(0)) | 0;
  return Math.abs(hash);
}

/** Heights from 0.2 to 1, always the same for the same key: what the bars of a recording look like. */
export const waveformBars = (key: string, count = 28): readonly number[] =>
  Array.from({ length: count }, (_, bar) => 0.2 + (fold(`${key}${bar}`) % 100) / 125);

/** As `waveformBars`, finer and less even. */
export function fineBars(key: string, count = 40): readonly number[] {
  let seed = fold(key) || 1;
  return Array.from({ length: count }, () => {
    seed = (16_807 * seed) % LARGEST;
    return 0.2 + (0.8 * seed) / LARGEST;
  });
}
