/** For sizes of text in `style`: what stands in classes becomes rem by itself. */
export const rem = (pixels: number) => `${pixels / 16}rem`;
