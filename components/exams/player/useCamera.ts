import { useState } from 'react';
import { useFocusEffect } from '@/router';
import { closeCamera, isCameraAllowed, openCamera } from '@/services/camera/openCamera';

export type Camera = {
  /** Without permission there is nothing to show. */
  isAllowed: boolean;
  picture?: MediaStream;
};

const CLOSED: Camera = { isAllowed: false };

/** The live picture while it is wanted and the screen is the current one. Nothing of it is kept. */
export function useCamera(isWanted: boolean): Camera {
  const [camera, setCamera] = useState(CLOSED);
  useFocusEffect(() => {
    if (!isWanted) return;
    let isOver = false;
    let picture: MediaStream | undefined;
    const open = async () => {
      if ((await isCameraAllowed()) && !isOver) setCamera({ isAllowed: true });
      picture = await openCamera({ facingMode: 'user' });
      if (isOver) closeCamera(picture);
      else setCamera({ isAllowed: true, picture });
    };
    open().catch(() => isOver || setCamera(CLOSED)); // the exam goes on without it
    return () => {
      isOver = true;
      if (picture) closeCamera(picture);
      setCamera(CLOSED);
    };
  }, [isWanted]);
  return camera;
}
