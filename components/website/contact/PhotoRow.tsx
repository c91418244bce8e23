/*
 * Lets a visitor attach one photo to the message. The parent owns the file; this row only shows
 * either a button that opens the chooser or the chosen photo with a button to remove it. The real
 * file input stays hidden and is rendered in both cases.
 */
import { Paperclip, X } from 'lucide-react';
import { type ChangeEvent, useId, useRef } from 'react';
import { useFileAddress } from '@/components/ui/useFileAddress';
import { tellInBox } from '@/services/messageBox';
import { photoFault } from '@/services/website/contactMessage';

/**
 * Null means no photo. A file is passed up only after photoFault found nothing against it.
 */
type PhotoRowProps = { photo: File | null; onChange: (photo: File | null) => void };

/** One photo at most: to change it, it is removed first. */
export function PhotoRow({ photo, onChange }: PhotoRowProps) {
  const chooser = useRef<HTMLInputElement>(null);
  const labelId = useId();

  const pickContactPhoto = () => {
    try {
      // The browser opens the chooser only in answer to a user's action and throws otherwise, so
      // this is called straight from the click, with nothing awaited before it.
      chooser.current?.showPicker();
    } catch {
      tellInBox('Fotoğraf yükleyebilmek için galeri erişimine izin vermeniz gerekiyor.');
    }
  };
  const take = ({ target }: ChangeEvent<HTMLInputElement>) => {
    // Undefined when nothing was chosen; the early return below then leaves the photo as it was.
    const chosen = target.files?.[0];
    // Has to follow the line above, because clearing the value also empties the input's file list.
    // The File already taken out stays usable.
    target.value = ''; // the same file may be chosen again
    if (!chosen) return;
    const fault = photoFault(chosen);
    if (fault) tellInBox(fault);
    else onChange(chosen);
  };

  return (
    <div>
      <p id={labelId} className="mb-1.5 font-medium text-ink-sub text-sm">
        Fotoğraf Ekle (Max 10 MB)
      </p>
      <input ref={chooser} type="file" accept="image/*" onChange={take} hidden aria-labelledby={labelId} />
      {photo ? (
        <div className="flex min-h-16 items-center gap-3 rounded-xl border border-line-strong bg-card pr-2 pl-2">
          <Thumbnail photo={photo} />
          <span className="min-w-0 flex-1 truncate text-[14px]">{photo.name || 'Fotoğraf Seçildi'}</span>
          <button
            type="button"
            aria-label="Fotoğrafı kaldır"
            onClick={() => onChange(null)}
            className="press grid size-11 shrink-0 place-items-center rounded-lg text-slate-400 hover:bg-white/8 hover:text-white"
          >
            <X size={20} aria-hidden />
          </button>
        </div>
      ) : (
        <button
          type="button"
          onClick={pickContactPhoto}
          className="press flex min-h-16 w-full items-center justify-center gap-2.5 rounded-xl border px-4 text-left border-line-strong border-dashed font-medium text-[14px] text-slate-400 hover:border-slate-500 hover:text-white"
        >
          <Paperclip size={18} className="shrink-0" aria-hidden />
          Fotoğraf Yüklemek İçin Tıklayın
        </button>
      )}
    </div>
  );
}

/**
 * A component of its own, so that the hook runs only while there is a photo; hooks may not be
 * called conditionally inside PhotoRow. The alt text is empty because the file name stands beside
 * the picture.
 */
function Thumbnail({ photo }: { photo: File }) {
  const address = useFileAddress(photo);
  return (
    <img src={address} alt="" width={48} height={48} className="size-12 rounded-lg bg-white/8 object-cover" />
  );
}
