import { useEffect, useState } from 'react';
import { useFocusEffect } from '@/router';
import {
  type CameraSide,
  cameraProblem,
  closeCamera,
  isCameraAllowed,
  openCamera,
} from '@/services/camera/openCamera';

type Permission = 'unknown' | 'missing' | 'asked' | 'given';
type WantedCamera = {
  side: CameraSide;
  /** Of its picture, in pixels. */
  width: number;
  /** The browser asks for permission at once; else `ask` has it do so. */
  asksAtOnce?: boolean;
};

/** A camera, open as long as it is needed and its screen is the current one. */
export function useCamera(isNeeded: boolean, { side, width, asksAtOnce = false }: WantedCamera) {
  const [permission, setPermission] = useState<Permission>('unknown');
  const [stream, setStream] = useState<MediaStream>();
  const [problem, setProblem] = useState<string>();

  useEffect(() => {
    if (!isNeeded) return;
    const unless = asksAtOnce ? 'asked' : 'missing';
    void isCameraAllowed().then((isAllowed) =>
      setPermission((now) => (isAllowed || now === 'given' ? 'given' : unless)),
    );
  }, [isNeeded, asksAtOnce]);

  const isWanted = isNeeded && (permission === 'asked' || permission === 'given');
  useFocusEffect(() => {
    if (!isWanted) return;
    let isOver = false;
    const opened = openCamera(side, width);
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
      opened.then(closeCamera, () => {});
    };
  }, [isWanted, side, width]);

  return {
    permission,
    /** None while it opens. */
    stream,
    /** Why it could not be opened. */
    problem,
    ask: () => {
      setProblem(undefined);
      setPermission('asked');
    },
  };
}
