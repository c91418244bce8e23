/*
 * Ties a camera stream to whether a screen needs it, and tracks the permission along the way.
 */
import { useEffect, useState } from 'react';
import { cameraProblem, closeCamera, isCameraAllowed, openCamera } from '@/services/camera/openCamera';

type Permission = 'unknown' | 'missing' | 'asked' | 'given';

/** The camera on the back, as long as the screen needs it; `width` is that of its picture in pixels. */
export function useCamera(isNeeded: boolean, width: number) {
  const [permission, setPermission] = useState<Permission>('unknown');
  const [stream, setStream] = useState<MediaStream>();
  const [problem, setProblem] = useState<string>();

  useEffect(() => {
    void isCameraAllowed().then((isAllowed) => setPermission(isAllowed ? 'given' : 'missing'));
  }, []);

  // "asked" counts too, since opening the camera is what makes the browser ask. Going on to
  // "given" leaves this true, so the camera is not reopened.
  const isWanted = isNeeded && (permission === 'asked' || permission === 'given');
  useEffect(() => {
    if (!isWanted) return;
    let isOver = false;
    // `ideal` is a wish: a camera with a smaller picture still opens.
    const opened = openCamera({ facingMode: 'environment', width: { ideal: width } });
    opened.then(
      (camera) => {
        if (isOver) return;
        setPermission('given');
        setStream(camera);
      },
      (error) => {
        if (isOver) return;
        setPermission('missing');
        setProblem(cameraProblem(error));
      },
    );
    return () => {
      isOver = true;
      setStream(undefined);
      // Closes through the promise, so a camera that opens only after the cleanup is closed as
      // well.
      opened.then(closeCamera, () => {});
    };
  }, [isWanted, width]);

  return {
    permission,
    stream,
    /** Why it could not be opened. */
    problem,
    ask: () => {
      setProblem(undefined);
      setPermission('asked');
    },
  };
}
