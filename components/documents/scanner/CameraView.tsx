import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { CloseButton } from '@/components/ui/CloseButton';

export type CameraViewProps = {
  /** None while the camera opens. */
  stream?: MediaStream;
  title: string;
  onCancel: () => void;
};

type Props = CameraViewProps & {
  video: Ref<HTMLVideoElement>;
  /** Where the paper belongs. */
  frame: string;
  /** Under the frame. */
  children: ReactNode;
};

const CORNERS = [
  'top-0 left-0 rounded-tl-3xl border-t-4 border-l-4',
  'top-0 right-0 rounded-tr-3xl border-t-4 border-r-4',
  'bottom-0 left-0 rounded-bl-3xl border-b-4 border-l-4',
  'right-0 bottom-0 rounded-br-3xl border-r-4 border-b-4',
];

/** The camera's picture over the whole window, with a frame for the paper that leaves the rest in the shade. */
export function CameraView({ stream, title, onCancel, video, frame, children }: Props) {
  const picture = useRef<HTMLVideoElement>(null);
  useImperativeHandle(video, () => picture.current!);
  useEffect(() => {
    picture.current!.srcObject = stream ?? null;
  }, [stream]);
  return (
    <div className="relative isolate flex min-h-full flex-col overflow-hidden">
      <video
        ref={picture}
        autoPlay
        playsInline
        muted
        aria-hidden
        className="absolute inset-0 -z-20 size-full object-cover"
      />
      <header className="relative z-10 flex items-center gap-3 bg-linear-to-b from-black/75 to-transparent px-4 pt-[max(16px,env(safe-area-inset-top))] pb-8">
        <CloseButton onClick={onCancel} className="bg-black/50 text-white" />
        <h2 className="min-w-0 truncate font-bold text-body">{title}</h2>
      </header>
      <div className="flex flex-1 flex-col items-center justify-center gap-6 px-6 pb-[max(24px,env(safe-area-inset-bottom))]">
        <div
          aria-hidden
          className={`-z-10 relative rounded-3xl shadow-[0_0_0_200vmax_rgb(0_0_0/.55)] ${frame}`}
        >
          {CORNERS.map((corner) => (
            <i key={corner} className={`absolute size-10 border-white ${corner}`} />
          ))}
        </div>
        {children}
      </div>
    </div>
  );
}
