/*
 * Offers the camera or the gallery as the source of a new profile photo and leads both to the same
 * upload. The gallery way clicks a hidden file input; the camera way opens a stream, which
 * CameraWindow shows until a photo is taken or the window is closed. Either choice closes the
 * sheet first, so the input and the window are drawn outside the sheet's condition. When the
 * camera fails to open for any reason but a refused permission, the gallery opens instead.
 */
import { Drawer } from '@base-ui/react/drawer';
import { Camera, Images } from 'lucide-react';
import { type ChangeEvent, useRef } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useOpenedCamera } from '@/components/core/camera/useOpenedCamera';
import { Button } from '@/components/ui/Button';
import { SheetFrame } from '@/components/ui/overlays/SheetFrame';
import { type OverlayProps, useOverlay } from '@/components/ui/overlays/useOverlay';
import { Pressable } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/theme/tones';
import { isCameraRefused } from '@/services/camera/openCamera';
import type { ProfileVisit } from '../profileVisit';
import { CameraWindow } from './CameraWindow';
import { useProfilePhoto } from './useProfilePhoto';

/**
 * The overlay props are passed on whole to useOverlay and SheetFrame; of the account just the uid
 * is used here.
 */
export type PhotoSourceSheetProps = OverlayProps & Pick<ProfileVisit, 'account' | 'run'>;

/** Asks where a new photo comes from, and brings it to the account. */
export default function PhotoSourceSheet({ account, run, ...overlay }: PhotoSourceSheetProps) {
  const { showAlert } = useAlert();
  const uploadProfilePhoto = useProfilePhoto(account.uid, run);
  // Clicked by both handlers, so the input has to be in the document whether or not the sheet is
  // drawn.
  const gallery = useRef<HTMLInputElement>(null);
  const camera = useOpenedCamera('user');

  const pickProfilePhoto = () => {
    overlay.onClose();
    gallery.current?.click();
  };
  const takeProfilePhoto = async () => {
    // The parent must keep this component mounted after onClose: the camera is still to be opened,
    // and the gallery input is needed if that fails.
    overlay.onClose();
    try {
      await camera.open();
    } catch (error) {
      if (!isCameraRefused(error)) return gallery.current?.click(); // there is no camera
      void showAlert({
        type: 'info',
        title: 'İzin Gerekli',
        message: 'Kameraya erişim izni vermeniz gerekiyor.',
      });
    }
  };
  const takeFile = ({ target }: ChangeEvent<HTMLInputElement>) => {
    // Taken out before the reset, since clearing the value also empties target.files. A choice
    // without a file gives undefined and uploads nothing.
    const file = target.files?.[0];
    target.value = ''; // the same file may be chosen again
    if (file) void uploadProfilePhoto(file);
  };

  // CameraWindow gets no quality here, so it shows the square, mirrored picture with the round
  // mask meant for faces.
  return (
    <>
      {useOverlay(overlay) && (
        <SheetFrame {...overlay} width={420} backdropLabel="Vazgeç" className="max-h-[90%]">
          <i
            aria-hidden
            className="mx-auto mt-2.5 h-[5px] w-10 shrink-0 rounded-full bg-line-strong md:invisible"
          />
          <Drawer.Content className="overflow-y-auto px-5 pt-4 pb-[max(16px,env(safe-area-inset-bottom))] text-center md:px-6">
            <Drawer.Title className="text-h3">Profil Fotoğrafı</Drawer.Title>
            <Drawer.Description className="mt-1 text-ink-sub text-sm">
              Yeni bir fotoğraf yükleyin veya çekin
            </Drawer.Description>
            <div className="mt-5 grid grid-cols-2 gap-3">
              <Source icon={Camera} title="Kamera" text="Fotoğraf Çek" onClick={takeProfilePhoto} />
              <Source icon={Images} title="Galeri" text="Resim Seç" onClick={pickProfilePhoto} />
            </div>
            <Button tone="quiet" onClick={overlay.onClose} className="mt-3 w-full">
              Vazgeç
            </Button>
          </Drawer.Content>
        </SheetFrame>
      )}
      <input
        ref={gallery}
        type="file"
        hidden
        accept="image/*"
        aria-label="Profil fotoğrafı"
        onChange={takeFile}
      />
      <CameraWindow
        stream={camera.stream}
        onClose={camera.close}
        onPhoto={(photo) => {
          // The photo is a File of its own by now, so the upload does not need the camera any
          // more. The window shuts once camera.stream is undefined.
          camera.close();
          void uploadProfilePhoto(photo);
        }}
      />
    </>
  );
}

type SourceProps = { icon: Icon; title: string; text: string; onClick: () => void };

/**
 * JSX reads a lower-case tag as an HTML element, so icon is renamed to Glyph before it is drawn.
 */
const Source = ({ icon: Glyph, title, text, onClick }: SourceProps) => (
  <Pressable
    onClick={onClick}
    className="press flex min-h-32 flex-col items-center justify-center rounded-2xl border border-line p-4 hover:bg-surface-hover"
  >
    <span className="grid size-12 place-items-center rounded-full bg-blue-50 text-blue-700 dark:bg-blue-500/15 dark:text-blue-300">
      <Glyph aria-hidden className="size-6" />
    </span>
    <span className="mt-3 font-semibold text-body">{title}</span>
    <span className="text-ink-sub text-section font-normal">{text}</span>
  </Pressable>
);
