/*
 * Plays a camera's stream in a muted video element.
 */
import { type ComponentProps, useEffect, useImperativeHandle, useRef } from 'react';

type LivePictureProps = Omit<ComponentProps<'video'>, 'src' | 'autoPlay' | 'muted' | 'playsInline'> & {
  /** None while the camera opens. */
  stream?: MediaStream;
};

/** What a camera sees. */
export function LivePicture({ stream, ref, ...video }: LivePictureProps) {
  const picture = useRef<HTMLVideoElement>(null);
  // The caller's ref gets the same element that the effect below needs here.
  useImperativeHandle(ref, () => picture.current!);
  useEffect(() => {
    // Set by hand, as srcObject is no HTML attribute; null detaches the previous stream.
    picture.current!.srcObject = stream ?? null;
  }, [stream]);
  return <video ref={picture} autoPlay muted playsInline {...video} />;
}
