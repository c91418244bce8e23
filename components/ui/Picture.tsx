import { type ReactNode, useState } from 'react';

type PictureProps = {
  src?: string | null;
  className?: string /** Shown without a picture, or when it fails to load. */;
  fallback: ReactNode;
};

/** Decoration beside a name, therefore silent for screen readers. */
export function Picture({ src, className, fallback }: PictureProps) {
  const [failed, setFailed] = useState<string>();
  if (!src || failed === src) return fallback;
  return (
    <img
      src={src}
      alt=""
      loading="lazy"
      decoding="async"
      className={className}
      onError={() => setFailed(src)}
    />
  );
}
