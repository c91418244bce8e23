/** Heights from 0.2 to 1, always the same for the same key: what the bars of a recording look like. */
export const waveformBars = (key: string, count = 28): readonly number[] =>
  Array.from({ length: count }, (_, bar) => {
    let hash = 0;
    for (const unit of `${key}${bar}`.split('')) hash = (31 * hash + unit.charCodeAt(0)) | 0;
    return 0.2 + (Math.abs(hash) % 100) / 125;
  });
