import type { SyntheticEvent } from 'react';
import { MOST_POINTS } from '@/utils/pictureSize';

export const isTooLarge = ({ naturalWidth, naturalHeight }: HTMLImageElement) =>
  naturalWidth * naturalHeight > MOST_POINTS;

/**
 * For an `img` with somebody else's picture: the browser decodes it only once it is seen, which a picture with too many
 * points never is.
 */
export const measured = (onTooLarge: () => void) => ({
  ref: (image: HTMLImageElement | null) => {
    if (image && (!image.complete || isTooLarge(image))) image.style.opacity = '0';
  },
  onLoad: ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    if (isTooLarge(currentTarget)) onTooLarge();
    else currentTarget.style.opacity = '';
  },
});
