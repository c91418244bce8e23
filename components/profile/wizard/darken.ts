/** "#rrggbb" with so much less of red, green and blue. */
export const darken = (color: string, by: number) =>
  color.replace(/[\da-f]{2}/gi, (channel) =>
    Math.max(0, Number.parseInt(channel, 16) - by)
      .toString(16)
      .padStart(2, '0'),
  );
