import { useState } from 'react';
import { useFocusEffect } from '@/router';

export type Camera = {
  /** Without permission there is nothing to show. */
  isAllowed: boolean;
  picture?: MediaStream;
};

const CLOSED: Camera = { isAllowed: false };

/** Some browsers do not tell before they are asked for the picture. */
const isAllowedAlready = () =>
  navigator.permissions.query({ name: 'camera' }).then(
    ({ state }) => state === 'granted',
    () => false,
  );

function close(picture: MediaStream) {
  for (const track of picture.getTracks()) track.stop(); // else the camera's sign stays on
}

/** The live picture while it is wanted and the screen is the current one. Nothing of it is kept. */
export function useCamera(isWanted: boolean): Camera {
  const [camera, setCamera] = useState(CLOSED);
  useFocusEffect(() => {
    if (!isWanted) return;
    let isOver = false;
    let picture: MediaStream | undefined;
    const open = async () => {
      if ((await isAllowedAlready()) && !isOver) setCamera({ isAllowed: true });
      picture = await navigator.mediaDevices.getUserMedia({ video: true });
      if (isOver) close(picture);
      else setCamera({ isAllowed: true, picture });
    };
    open().catch(() => setCamera(CLOSED)); // the exam goes on without it
    return () => {
      isOver = true;
      if (picture) close(picture);
      setCamera(CLOSED);
    };
  }, [isWanted]);
  return camera;
}
