import { useState } from 'react';

type PrizeImageProps = {
  uri: string;
  /** Of the corners, in pixels. */
  radius?: number;
};

const USUAL = 16 / 9;

/** As high as the picture's shape asks for, within measure; the picture is never cut. */
export const PrizeImage = (props: PrizeImageProps) => <Box key={props.uri} {...props} />;

function Box({ uri, radius = 12 }: PrizeImageProps) {
  const [aspect, setAspect] = useState(USUAL);
  return (
    <div
      className="relative mt-2.5 max-h-70 min-h-30 w-full overflow-hidden bg-surface-hover"
      style={{ aspectRatio: Math.min(2.6, Math.max(1, aspect)), borderRadius: radius }}
    >
      <img
        src={uri}
        alt=""
        decoding="async"
        className="absolute inset-0 size-full object-contain"
        onLoad={({ currentTarget: { naturalWidth, naturalHeight } }) => {
          if (naturalWidth && naturalHeight) setAspect(naturalWidth / naturalHeight);
        }}
      />
    </div>
  );
}
