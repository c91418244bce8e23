import { useState } from 'react';
import { useIsShown } from '@/router';
import { type CameraSide, closeCamera, openCamera } from '@/services/camera/openCamera';

/** A camera that a press opens, for `CameraWindow`, which closes with its screen. */
export function useOpenedCamera(side: CameraSide, width?: number) {
  const isShown = useIsShown();
  const [stream, setStream] = useState<MediaStream>();
  return {
    stream,
    /** Fails as `openCamera` does. */
    async open() {
      const opened = await openCamera(side, width);
      if (isShown()) setStream(opened);
      else closeCamera(opened); // people may take a while to allow it
    },
    close: () => setStream(undefined),
  };
}
