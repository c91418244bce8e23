/*
 * Lays out the screen that the passport and the QR camera share: the picture with its frame and
 * title, and next to it whatever controls the caller passes as children. It neither opens the
 * camera nor reads from it. The stream comes in from above, and the video element goes back out
 * through the `video` ref, so that the caller can shoot or scan from it. In landscape the two
 * parts stand side by side, otherwise one below the other.
 */
import type { ReactNode, Ref } from 'react';
import { LivePicture } from '@/components/core/camera/LivePicture';
import { CloseButton } from '@/components/ui/CloseButton';

/**
 * The part that both cameras take from their own caller and pass through unchanged; the ref, the
 * frame and the children they add themselves.
 */
export type CameraViewProps = {
  /** None while the camera opens. */
  stream?: MediaStream;
  title: string;
  onCancel: () => void;
};

type Props = CameraViewProps & {
  video: Ref<HTMLVideoElement>;
  /** The picture is there. */
  onShown?: () => void;
  /** Size of the frame for the paper. */
  frame: string;
  /** What to know and to press, beside the picture. */
  children: ReactNode;
};

/**
 * Each entry also serves as the React key of its corner, so no two may be equal.
 */
const CORNERS = [
  'top-0 left-0 rounded-tl-4xl border-t-4 border-l-4',
  'top-0 right-0 rounded-tr-4xl border-t-4 border-r-4',
  'bottom-0 left-0 rounded-bl-4xl border-b-4 border-l-4',
  'right-0 bottom-0 rounded-br-4xl border-r-4 border-b-4',
];

/** The camera's picture with a frame for the paper; all around it lies in the shade. */
export function CameraView({ stream, title, onCancel, video, onShown, frame, children }: Props) {
  // The shade is no layer of its own but the huge shadow of the frame, cut off by
  // `overflow-hidden`. `isolate` keeps the picture's negative z-index inside this box: under the
  // frame, yet above the box's background.
  return (
    <div className="flex min-h-full flex-col landscape:flex-row">
      <div className="relative isolate flex flex-1 items-center justify-center overflow-hidden bg-neutral-900 pt-18 pb-8">
        <LivePicture
          ref={video}
          stream={stream}
          aria-hidden
          onLoadedData={onShown}
          className="absolute inset-0 -z-10 size-full object-cover"
        />
        <div
          aria-hidden
          className={`relative max-w-[calc(100%-64px)] rounded-3xl shadow-[0_0_0_200vmax_rgb(0_0_0/.5)] ${frame}`}
        >
          <div className="absolute -inset-2.5">
            {CORNERS.map((corner) => (
              <i key={corner} className={`absolute size-11 border-white ${corner}`} />
            ))}
          </div>
        </div>
        <header className="absolute inset-x-0 top-0 flex items-center gap-3 bg-linear-to-b from-black/80 to-transparent px-4 pt-[max(16px,env(safe-area-inset-top))] pb-8">
          <CloseButton onClick={onCancel} className="bg-black/60 text-white" />
          <h2 className="min-w-0 truncate font-bold text-body">{title}</h2>
        </header>
      </div>
      <div className="flex shrink-0 flex-col items-center justify-center gap-5 px-6 pt-6 pb-[max(24px,env(safe-area-inset-bottom))] text-center landscape:w-[min(400px,42%)] lg:gap-7 lg:px-10">
        {children}
      </div>
    </div>
  );
}
