/*
 * Draws the files waiting to go with a message as a row of chips, one per pending file, keyed by
 * its id. A chip shows a preview and lays a veil over it while the file uploads or after it
 * failed. The failed veil is itself the button that uploads again. No state is changed here: both
 * buttons hand the file's id to the owner, whose new list then changes the row.
 */
import { FileText, RotateCw, Video, X } from 'lucide-react';
import { memo } from 'react';
import { Pressable } from '@/components/ui/Pressable';
import { Spinner } from '@/components/ui/Spinner';
import { useFileAddress } from '@/components/ui/useFileAddress';
import { tx } from '@/i18n/tx';
import type { PendingFile } from './usePendingFiles';

type Acts = {
  onRemove: (id: string) => void;
  /** Uploads a failed one again. */
  onRetry: (id: string) => void;
};
export type PendingFilesProps = Acts & { files: readonly PendingFile[] };

/** What goes with the next message. */
export default function PendingFiles({ files, ...acts }: PendingFilesProps) {
  return (
    <ul aria-label={tx('Ekler')} className="scroll-x gap-2.5 pt-2">
      {files.map((file) => (
        <PendingAttachmentChip key={file.id} attachment={file} {...acts} />
      ))}
    </ul>
  );
}

type ChipProps = Acts & { attachment: PendingFile };

/**
 * Rendered anew only when the file's entry or one of the two callbacks is another object.
 * usePendingFiles copies just the entry that changed, so progress on one file leaves the entries
 * of the others as they were.
 */
const PendingAttachmentChip = memo(({ attachment, onRemove, onRetry }: ChipProps) => {
  // With "ready" neither veil is drawn and the preview lies open. The percentage appears from 1
  // on; at 0 the spinner turns alone.
  const { id, file, status, progress } = attachment;
  return (
    <li className="relative w-21 shrink-0">
      <div className="relative grid size-21 place-items-center overflow-hidden rounded-2xl border border-line bg-surface-hover text-ink-sub">
        <Content file={file} />
        {status === 'uploading' && (
          <span className={`${VEIL} bg-slate-950/60`}>
            <Spinner label={tx('Yükleniyor %{progress}', { progress })} />
            {progress > 0 && <b className="mt-1 text-[11px]/4 tabular-nums">%{progress}</b>}
          </span>
        )}
        {status === 'error' && (
          <Pressable
            aria-label={tx('{ad}: Dosya yüklenemedi. Tekrar dene', { ad: file.name })}
            onClick={() => onRetry(id)}
            className={`${VEIL} bg-red-700/75`}
          >
            <RotateCw aria-hidden className="size-7" />
          </Pressable>
        )}
      </div>
      <p className="mt-1 truncate text-center text-[11px]/4 text-ink-sub">{file.name}</p>
      <Pressable
        aria-label={tx('{ad} dosyasını kaldır', { ad: file.name })}
        onClick={() => onRemove(id)}
        className="touch press absolute -top-1.5 -right-1.5 grid size-6 place-items-center rounded-full bg-slate-800 text-white ring-2 ring-surface hover:bg-slate-950 dark:bg-neutral-600"
      >
        <X aria-hidden className="size-3.5" />
      </Pressable>
    </li>
  );
});

const VEIL = 'absolute inset-0 flex flex-col items-center justify-center text-white';

function Content({ file }: { file: File }) {
  // Called before the branches, although only pictures use it, because a hook must run on every
  // render in the same order.
  const address = useFileAddress(file);
  if (file.type.startsWith('image/')) {
    // Until there is an address nothing is drawn, so the empty tile shows in its place.
    return address && <img src={address} alt="" className="size-full object-cover" />;
  }
  if (file.type.startsWith('video/')) return <Video aria-hidden className="size-7" />;
  return (
    <span className="grid justify-items-center gap-1">
      <FileText aria-hidden className="size-6" />
      <span className="max-w-17 truncate font-semibold text-[11px]/4">{kindOf(file.name)}</span>
    </span>
  );
}

/**
 * "Plan.PDF" gives "pdf". Without a dot lastIndexOf answers -1, so the slice begins at 0 and
 * "README" gives "readme". A name that ends in a dot leaves nothing, and the general word takes
 * over.
 */
const kindOf = (name: string) => name.slice(name.lastIndexOf('.') + 1).toLowerCase() || tx('dosya');
