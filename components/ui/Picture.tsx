import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { ConnectionContext } from './lists/useOnline';
import { measured } from './measured';
import { prefersCalm } from './motion/calm';

/**
 * Who uses an address from a stranger tells that stranger's server who looks, and when. The interface puts in its place
 * who knows which addresses are safe.
 */
export const TrustedPictures = createContext<(address: string) => boolean>(() => true);

type PictureProps = {
  src?: string | null;
  /** The same picture in the size that is needed here; tried first. */
  small?: string;
  /** For pictures of the open web, such as those in the news. */
  fromAnywhere?: boolean;
  fadeIn?: boolean;
  className?: string;
  /** Shown without a picture, or when it fails to load. */
  fallback: ReactNode;
};

const FADE = 200;

function isInWindow(element: Element) {
  const { top, bottom } = element.getBoundingClientRect();
  return bottom > 0 && top < innerHeight;
}

/** Decoration beside a name, therefore silent for screen readers. One with too many points to be drawn counts as failed. */
export function Picture({ src, small, fromAnywhere, fadeIn, className, fallback }: PictureProps) {
  const [failed, setFailed] = useState<readonly string[]>([]);
  const { subscribe, isConnected } = useContext(ConnectionContext);
  const isTrusted = useContext(TrustedPictures);
  useEffect(() => {
    // What failed without a connection comes with it.
    if (failed.length) return subscribe(() => isConnected() && setFailed([]));
  }, [failed, subscribe, isConnected]);
  const shown = [small, src].find((address) => address && !failed.includes(address));
  if (!shown || !(fromAnywhere || (src && isTrusted(src)))) return fallback;
  const fail = () => setFailed([...failed, shown]);
  const { ref, onLoad } = measured(fail);
  return (
    <img
      ref={ref}
      src={shown}
      alt=""
      loading="lazy"
      decoding="async"
      className={className}
      onLoad={(event) => {
        onLoad(event);
        const { currentTarget } = event;
        // A list loads its pictures ahead: fades that nobody sees would only hold up its scrolling.
        if (fadeIn && isInWindow(currentTarget) && !prefersCalm())
          currentTarget.animate({ opacity: [0, 1] }, FADE);
      }}
      onError={fail}
    />
  );
}
