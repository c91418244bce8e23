import { useState } from 'react';
import { Picture } from '@/components/ui/Picture';

type PrizeImageProps = {
  uri: string;
  /** Of the corners, in pixels. */
  radius?: number;
};

const USUAL = 16 / 9;

/** As high as the picture's shape asks for, within measure; the picture is never cut. Nothing when it cannot be loaded. */
export const PrizeImage = (props: PrizeImageProps) => <Box key={props.uri} {...props} />;

function Box({ uri, radius = 12 }: PrizeImageProps) {
  const [aspect, setAspect] = useState(USUAL);
  return (
    <div
      className="relative mt-2.5 not-has-[img]:hidden max-h-70 min-h-30 w-full overflow-hidden bg-surface-hover"
      style={{ aspectRatio: Math.min(2.6, Math.max(1, aspect)), borderRadius: radius }}
      onLoadCapture={({ target }) => {
        const { naturalWidth, naturalHeight } = target as HTMLImageElement;
        if (naturalWidth && naturalHeight) setAspect(naturalWidth / naturalHeight);
      }}
    >
      <Picture src={uri} className="absolute inset-0 size-full object-contain" fallback={null} />
    </div>
  );
}
