/*
 * Shows the account's CV and lets its owner add, replace or remove it. What is displayed follows
 * the `documents` prop alone: the hook at the end checks, stores, removes and alerts, then calls
 * `onChanged`, and the card looks different once new `documents` arrive. Both the drop zone and
 * the replace button open the same hidden file input. Size is checked first, then the kind of
 * file, then it is stored.
 */
import { CircleCheck, FileText, Trash2, Upload } from 'lucide-react';
import { type ChangeEvent, useRef } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { IconButton } from '@/components/ui/IconButton';
import { IconTile } from '@/components/ui/IconTile';
import { Pressable } from '@/components/ui/Pressable';
import { Spinner } from '@/components/ui/Spinner';
import { BELGE_TURLERI, belgeyiDogrula } from '@/services/documents/belgeyiDogrula';
import { readStoredCv, removeCv, storeCv } from '@/services/documents/cvFile';
import type { DocumentEntries, DocumentEntry } from '@/utils/documents/documentEntry';

/**
 * Without `uid` the card still renders, but a chosen file and a press on remove lead to nothing,
 * not even an alert.
 */
type CvUploadCardProps = {
  uid?: string;
  /** Of the live account document: the card shows what stands there. */
  documents?: DocumentEntries;
  /** After each upload and removal. */
  onChanged?: () => void;
};

/**
 * 8 × 1024 × 1024 = 8,388,608 bytes; a file of exactly that size still passes. The drop zone and
 * the alert write "8 MB" out by hand, so they have to change along with this number.
 */
const LARGEST = 8 * 1024 * 1024;
/**
 * A hint for the browser's file picker, which people can get around there; the check that counts
 * is made in `upload`.
 */
const OFFERED = 'application/pdf,application/vnd.openxmlformats-officedocument.wordprocessingml.document';

/** The seafarer's one CV file: add, replace, remove. */
export function CvUploadCard({ uid, documents, onChanged }: CvUploadCardProps) {
  // One `busy` covers both actions, so an upload also disables the remove button and a removal
  // shows on the upload control.
  const { busy, upload, remove } = useCvFile(uid, onChanged);
  const input = useRef<HTMLInputElement>(null);
  const choose = () => input.current?.click();
  const take = ({ target }: ChangeEvent<HTMLInputElement>) => {
    // Taken out before the input is cleared, because clearing empties its file list; the `File`
    // itself stays usable.
    const file = target.files?.[0];
    target.value = ''; // the same file may be chosen again
    // A picker closed without a choice leaves no file.
    if (file) void upload(file);
  };
  // While `documents` is still undefined the card looks the same as for an account without a CV.
  const cv = documents?.cv;
  return (
    <Card as="section" padding="tight">
      <header className="mb-3 flex items-center gap-2.5">
        <FileText aria-hidden className="size-5 text-blue-600 dark:text-blue-400" />
        <h2 className="flex-1 font-bold text-body">CV / Özgeçmiş</h2>
        <State isStored={cv?.hasFile === true} />
      </header>
      {cv?.hasFile ? (
        <>
          <StoredFile cv={cv} busy={busy} onRemove={remove} />
          <Button tone="soft" busy={busy} onClick={choose} className="mt-3 w-full">
            Yenisiyle değiştir
          </Button>
        </>
      ) : (
        <DropZone busy={busy} onClick={choose} />
      )}
      <input ref={input} type="file" hidden accept={OFFERED} aria-label="CV dosyası" onChange={take} />
      <p className="mt-3 text-caption text-ink-sub leading-[18px]">
        CV'n yalnızca başvurduğun şirketlere açılır; başvurmadığın hiçbir şirket göremez. Pasaport, cüzdan ve
        STCW belgelerin ise ancak görüşme talebini onayladıktan sonra açılır. CV'ni dilediğin zaman
        kaldırabilirsin.
      </p>
    </Card>
  );
}

/**
 * Gets a strict boolean, so a missing entry and one without `hasFile` both read as none.
 */
const State = ({ isStored }: { isStored: boolean }) =>
  isStored ? (
    <span className="flex items-center gap-1 font-bold text-[11px] text-ok tracking-[.05em]">
      <CircleCheck aria-hidden className="size-4" />
      YÜKLENDİ
    </span>
  ) : (
    <span className="flex items-center gap-1.5 font-bold text-[11px] text-ink-sub tracking-[.05em]">
      <i className="size-2 rounded-full bg-line-strong" />
      YOK
    </span>
  );

type StoredFileProps = { cv: DocumentEntry; busy: boolean; onRemove: () => void };

/**
 * An entry with an empty name is shown as plain "CV".
 */
const StoredFile = ({ cv, busy, onRemove }: StoredFileProps) => (
  <div className="flex items-center gap-3 rounded-xl bg-surface-hover p-2.5">
    <IconTile icon={FileText} size="sm" />
    <div className="min-w-0 flex-1">
      <p className="truncate font-semibold text-sm">{cv.name || 'CV'}</p>
      <p className="text-caption text-ink-sub">{cv.date} tarihinde yüklendi</p>
    </div>
    <IconButton
      icon={Trash2}
      label="CV'yi kaldır"
      tone="danger"
      size="sm"
      disabled={busy}
      onClick={onRemove}
    />
  </div>
);

/**
 * While busy the texts give way to the spinner. `busy || undefined` leaves the `aria-busy`
 * attribute out instead of writing "false".
 */
const DropZone = ({ busy, onClick }: { busy: boolean; onClick: () => void }) => (
  <Pressable
    disabled={busy}
    aria-busy={busy || undefined}
    onClick={onClick}
    className="press grid min-h-24 w-full place-content-center justify-items-center gap-1 rounded-2xl border-2 border-line-strong border-dashed px-4 py-4 text-ink hover:border-blue-600"
  >
    {busy ? (
      <Spinner label="CV yükleniyor" />
    ) : (
      <>
        <Upload aria-hidden className="size-5 text-blue-600 dark:text-blue-400" />
        <span className="font-semibold text-sm">CV yükle</span>
        <span className="text-caption text-ink-sub">PDF veya Word · en fazla 8 MB</span>
      </>
    )}
  </Pressable>
);

/**
 * Keeps the alerts and storage calls out of the markup. Neither action returns a result: the user
 * learns it from alerts, the parent from `onChanged`.
 */
function useCvFile(uid: string | undefined, onChanged?: () => void) {
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();

  const upload = async (file: File) => {
    if (!uid) return;
    // Comes before `run`, as it needs no reading of the file: one that is too large is turned down
    // without the card going busy.
    if (file.size > LARGEST)
      return void showAlert({
        type: 'warning',
        cancelText: null,
        title: 'Dosya çok büyük',
        message: 'CV dosyan en fazla 8 MB olabilir.',
      });
    // The alerts awaited inside belong to the task, so `run` has its promise settle only after
    // they are answered.
    await run(async () => {
      // The spread makes a new list, so "docx" is accepted for this call and the shared list stays
      // as it is.
      const check = await belgeyiDogrula(file, [...BELGE_TURLERI, 'docx']);
      if (!check.gecerli)
        return void showAlert({
          type: 'warning',
          cancelText: null,
          title: 'Bu dosya yüklenemez',
          message: check.mesaj,
        });
      // Covers the storing alone, so this error alert speaks of nothing that happens after it.
      try {
        await storeCv(uid, file);
      } catch {
        await showAlert({
          type: 'error',
          title: 'Hata',
          message: 'CV yüklenirken bir sorun oluştu. Lütfen tekrar dene.',
        });
        // Leaves before `onChanged`, so the parent is not told of a change that did not happen.
        return;
      }
      // Told before the success alert, so the parent can refresh while that alert is still open.
      onChanged?.();
      // An empty answer is no failure: the upload is still reported as done, just without the
      // sentence about experience and education. That sentence starts with a space because it is
      // joined straight to the one before.
      const outcome = (await readStoredCv())
        ? " CV'ndeki deneyim ve eğitim bilgileri Keldo özgeçmişine işlendi."
        : '';
      await showAlert({
        type: 'success',
        title: 'CV yüklendi',
        message: `CV'n profiline eklendi.${outcome}`,
      });
    });
  };

  const remove = async () => {
    if (!uid) return;
    // Asked outside `run`, so the card is not busy while the question stands, and declining
    // changes nothing.
    const isSure = await showAlert({
      type: 'confirm',
      title: 'CV kaldırılsın mı?',
      message:
        'Yüklediğin CV profilinden ve sunucudan kaldırılacak. Dilediğin zaman yenisini yükleyebilirsin.',
      confirmText: 'Kaldır',
      cancelText: 'Vazgeç',
    });
    if (!isSure) return;
    await run(async () => {
      try {
        await removeCv(uid);
        // Runs once the removal has gone through. No success alert follows; the card falling back
        // to the drop zone is the sign.
        onChanged?.();
      } catch {
        await showAlert({
          type: 'error',
          title: 'Hata',
          message: 'CV kaldırılamadı. Lütfen tekrar dene.',
        });
      }
    });
  };

  return { busy, upload, remove };
}
