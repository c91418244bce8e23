/*
 * Lets the holder photograph a passport. The shutter has two conditions that act differently:
 * without a picture it is disabled, without consent it is merely dimmed and a press explains what
 * is missing. The photo itself is not taken here; `onShoot` receives the video element.
 */
import { useRef, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { CheckBox } from '@/components/ui/fields/CheckBox';
import { Pressable } from '@/components/ui/Pressable';
import { CameraView, type CameraViewProps } from './CameraView';
import { GalleryButton } from './GalleryButton';

type PassportCameraProps = CameraViewProps & {
  /**
   * Gets the live element, not a finished picture, so the caller must capture from it before the
   * camera closes.
   */
  onShoot: (video: HTMLVideoElement) => void;
  onGalleryUpload: () => void;
};

/** The picture goes to an AI model abroad: each one needs a consent of its own, which is kept nowhere. */
export function PassportCamera({ onShoot, onGalleryUpload, ...view }: PassportCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [isShown, setShown] = useState(false);
  // Starts unticked on each mount. A second scan mounts this component anew, since the reading
  // screen and the result card stand in its place in between.
  const [hasConsent, setConsent] = useState(false);
  const { showAlert } = useAlert();
  const shoot = () => {
    // The ref is filled by now: the button is enabled only after the video has reported its first
    // data.
    if (hasConsent) return onShoot(video.current!);
    void showAlert({
      type: 'info',
      title: 'Açık Rıza Gerekli',
      message:
        'Pasaportunuzun yapay zeka ile otomatik taranabilmesi için yukarıdaki KVKK açık rıza onay kutusunu işaretlemeniz gerekmektedir.',
    });
  };
  return (
    <CameraView
      {...view}
      video={video}
      onShown={() => setShown(true)}
      frame="aspect-[125/88] w-[min(520px,90dvh)]"
    >
      <p className="text-pretty font-semibold text-sm">
        Pasaportunun MRZ satırlarını (alt bölüm &lt;&lt;) net ve çerçeve içinde görecek şekilde hizalayın
      </p>
      <CheckBox checked={hasConsent} onChange={setConsent} className="text-left">
        Pasaport bilgilerimin otomatik çözümlenmesi amacıyla görselin yurt dışındaki güvenli yapay zeka
        sunucularına aktarılmasına <strong className="text-ink">açık rıza veriyorum</strong>.
      </CheckBox>
      <Pressable
        aria-label="Fotoğraf çek"
        disabled={!isShown}
        onClick={shoot}
        className={`press grid size-18 place-items-center rounded-full border-4 border-white ${hasConsent ? '' : 'opacity-60'}`}
      >
        <i className="size-14 rounded-full bg-white" />
      </Pressable>
      <GalleryButton onClick={onGalleryUpload} />
    </CameraView>
  );
}
