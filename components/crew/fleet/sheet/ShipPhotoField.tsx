/*
 * Shows the photo of a ship draft and offers two ways to replace it: a file from the device, or a
 * search by IMO number. Neither result is kept here; it goes to the caller through onPick or
 * onFind and comes back in the draft. Both ways take time, so before a result is handed over they
 * ask whether the form is still open. Failures are told in a message box and leave the draft
 * unchanged.
 */
import { ImagePlus, ScanSearch, Ship as ShipIcon } from 'lucide-react';
import { useBusy } from '@/components/core/useBusy';
import { Button } from '@/components/ui/Button';
import { useIsOpen } from '@/components/ui/overlays/useIsOpen';
import { Picture } from '@/components/ui/Picture';
import { useFileAddress } from '@/components/ui/useFileAddress';
import { tx } from '@/i18n/tx';
import { failureText } from '@/services/logging/failureText';
import { tellInBox } from '@/services/messageBox';
import { pickFile } from '@/services/pickFile';
import { fetchShipPhoto } from '@/services/ships/shipPhoto';
import type { ShipDraft } from './shipDraft';
import { shipPhotoOfGallery } from './shipPhotoFile';

type ShipPhotoFieldProps = {
  /** Of the form: a late answer to one that is closed is for nobody. */
  open: boolean;
  /**
   * Only form and photo are read from it: the file if one was picked, else the address in the
   * form.
   */
  draft: ShipDraft;
  onPick: (photo: File) => void;
  /**
   * The caller must also drop a picked file here, because that file would go on hiding the found
   * photo.
   */
  onFind: (photoUrl: string) => void;
};

export function ShipPhotoField({ open, draft: { form, photo }, onPick, onFind }: ShipPhotoFieldProps) {
  // Two separate states, so that a slow search does not make the gallery button busy, or the other
  // way round.
  const picking = useBusy();
  const finding = useBusy();
  // A function to be asked after each wait. The `open` prop would still have the value of the
  // render in which the button was pressed.
  const isThere = useIsOpen(open);
  // A picked file wins over photoUrl, so the preview shows the newest choice before anything is
  // saved.
  const address = useFileAddress(photo ?? form.photoUrl);

  const pickShipPhotoFromGallery = () =>
    picking.run(async () => {
      const picked = await pickFile('image/*');
      // Nothing was chosen: end quietly, without a message.
      if (!picked) return;
      // The second handler of `then` hears only a failed conversion; an error thrown by onPick
      // would not be reported as a broken picture.
      await shipPhotoOfGallery(picked).then(
        (photo) => isThere() && onPick(photo),
        () => tellInBox(tx('Hata'), tx('Görsel işlenirken bir hata oluştu.')),
      );
    });

  const fetchFormPhotoByImo = () =>
    finding.run(async () => {
      // The button is disabled without a number too; this keeps the call itself from starting with
      // an empty one.
      if (!form.imo) return tellInBox(tx('Hata'), tx('Lütfen önce IMO numarasını giriniz.'));
      try {
        const { photoUrl, success, error } = await fetchShipPhoto(form.imo);
        // Stands before all the outcomes, so that a late answer neither changes a draft nor opens
        // a box.
        if (!isThere()) return;
        // Compared with false on purpose: an answer that leaves `success` out goes on and is
        // judged by its photoUrl.
        if (success === false) return tellInBox(tx('Hata'), error || tx('Fotoğraf çekilemedi.'));
        // Keeps an answer without an address from wiping the photo that the form has.
        if (!photoUrl) return tellInBox(tx('Hata'), tx('Beklenmeyen bir hata oluştu.'));
        onFind(photoUrl);
        tellInBox(tx('Başarılı'), tx('Fotoğraf başarıyla çekildi.'));
      } catch (error) {
        // A failed call obeys the same rule as a late answer: nothing is told once the form is
        // closed.
        if (isThere()) tellInBox(tx('Hata'), failureText(error, tx('Fotoğraf çekilemedi.')));
      }
    });

  return (
    <section>
      <h3 className="mb-4 text-h4">{tx('Gemi Fotoğrafı')}</h3>
      <div className="grid gap-3.5 md:grid-cols-[minmax(0,1fr)_auto]">
        <div className="aspect-video overflow-hidden rounded-2xl bg-surface-hover">
          <Picture
            src={address}
            className="size-full object-cover"
            fallback={
              <span className="grid size-full place-items-center text-ink-muted">
                <ShipIcon aria-hidden className="size-14" strokeWidth={1.25} />
              </span>
            }
          />
        </div>
        <div className="grid cramped:grid-cols-1 grid-cols-2 content-end gap-2.5 md:grid-cols-1">
          <Button
            tone="plain"
            icon={ImagePlus}
            busy={picking.busy}
            className="min-h-12 px-3"
            onClick={pickShipPhotoFromGallery}
          >
            {tx('Galeriden Seç')}
          </Button>
          <Button
            tone="plain"
            icon={ScanSearch}
            busy={finding.busy}
            disabled={!form.imo || finding.busy}
            className="min-h-12 px-3"
            onClick={fetchFormPhotoByImo}
          >
            {tx("IMO'dan Çek")}
          </Button>
        </div>
      </div>
    </section>
  );
}
