import { FileText, Video, X } from 'lucide-react';
import { memo } from 'react';
import { Pressable } from '@/components/ui/Pressable';
import { Spinner } from '@/components/ui/Spinner';
import { useFileAddress } from '@/components/ui/useFileAddress';
import { tx } from '@/i18n/tx';
import type { PendingFile } from './usePendingFiles';

type PendingFilesProps = { files: readonly PendingFile[]; onRemove: (id: string) => void };

/** What goes with the next message. */
export const PendingFiles = ({ files, onRemove }: PendingFilesProps) =>
  files.length > 0 && (
    <ul aria-label={tx('Ekler')} className="scroll-x gap-2.5 pt-2">
      {files.map((file) => (
        <PendingAttachmentChip key={file.id} attachment={file} onRemove={onRemove} />
      ))}
    </ul>
  );

type ChipProps = { attachment: PendingFile; onRemove: (id: string) => void };

const PendingAttachmentChip = memo(({ attachment, onRemove }: ChipProps) => {
  const { id, file, status, progress } = attachment;
  return (
    <li className="relative w-21 shrink-0">
      <div className="relative grid size-21 place-items-center overflow-hidden rounded-2xl border border-line bg-surface-hover text-ink-sub">
        <Content file={file} />
        {status === 'uploading' && (
          <Veil className="bg-slate-950/60">
            <Spinner label={tx('Yükleniyor %{progress}', { progress })} />
            {progress > 0 && <b className="mt-1 text-[11px]/4 tabular-nums">%{progress}</b>}
          </Veil>
        )}
        {status === 'error' && (
          <Veil className="bg-red-700/75">
            <X role="img" aria-label={tx('Dosya yüklenemedi.')} className="size-7" />
          </Veil>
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

const Veil = ({ className, children }: { className: string; children: React.ReactNode }) => (
  <span className={`absolute inset-0 flex flex-col items-center justify-center text-white ${className}`}>
    {children}
  </span>
);

function Content({ file }: { file: File }) {
  const address = useFileAddress(file);
  if (file.type.startsWith('image/')) {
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

const kindOf = (name: string) => name.slice(name.lastIndexOf('.') + 1).toLowerCase() || tx('dosya');
