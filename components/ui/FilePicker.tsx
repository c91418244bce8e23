/*
 * Lets files be chosen by a press or a drop and hands the accepted ones to `onFiles`. Both ways
 * meet in `take`, which limits the number, filters by type and remembers a refusal for the error
 * text. The chosen file is not kept here: the caller passes it back as `file` and clears it in
 * `onRemove`.
 */
import { FileCheck, Upload, X } from 'lucide-react';
import { type DragEvent, type ReactNode, useState } from 'react';
import { tx } from '@/i18n/tx';
import { acceptsFile } from '@/utils/acceptsFile';
import { Field, type FieldProps } from './Field';
import { IconButton } from './IconButton';
import { Spinner } from './Spinner';

type FilePickerProps = FieldProps & {
  onFiles: (files: File[]) => void;
  /** As on a file input: "image/*,.pdf". */
  accept?: string;
  multiple?: boolean;
  /** Opens the phone's camera at once. */
  capture?: 'user' | 'environment';
  prompt?: ReactNode;
  /** What has been chosen, with a button to take it back. */
  file?: { name: string; size?: number } | null;
  /**
   * The button for it shows only with a `file` and while neither busy nor disabled. Its `z-1`
   * lifts it above the input, which would otherwise catch the press.
   */
  onRemove?: () => void;
  busy?: boolean;
  disabled?: boolean;
  'aria-label'?: string;
};

/**
 * Units are decimal, and kilobytes round up, so a tiny file never reads 0 KB: 1,200 bytes give "2
 * KB", 2,300,000 give "2,3 MB".
 */
const sizeText = (bytes: number) =>
  bytes < 1e6 ? `${Math.ceil(bytes / 1000)} KB` : `${(bytes / 1e6).toFixed(1).replace('.', ',')} MB`;

export function FilePicker({
  label,
  help,
  error,
  className,
  onFiles,
  accept,
  multiple,
  capture,
  prompt = tx('Dosya seç veya buraya bırak'),
  file,
  onRemove,
  busy,
  disabled,
  'aria-label': ariaLabel,
}: FilePickerProps) {
  const [over, setOver] = useState(false);
  const [refused, setRefused] = useState(false);
  const idle = !busy && !disabled;

  const take = (list: FileList | null) => {
    // A drop can carry several files even without `multiple`, so the list is cut here. The cut
    // comes before the type check: without `multiple` only the first file is looked at.
    const dropped = Array.from(list ?? []).slice(0, multiple ? undefined : 1);
    // On an input, `accept` only guides the browser's dialog; dropped files reach this point
    // unchecked.
    const files = dropped.filter((one) => acceptsFile(one, accept));
    // One refused file does not hold back the others: of three with one wrong type, two go to
    // `onFiles` and the message still shows. The next selection without a refusal clears it.
    setRefused(files.length < dropped.length);
    if (files.length) onFiles(files);
  };
  const drop = (event: DragEvent) => {
    // Otherwise the file input beneath would take the drop itself and report it through `onChange`
    // as well.
    event.preventDefault();
    setOver(false);
    if (idle) take(event.dataTransfer.files);
  };

  // The caller's error goes before the refusal noted here.
  const problem = error || (refused && tx('Bu dosya türü desteklenmiyor.'));
  const ground = over
    ? 'border-blue-600 bg-blue-50 dark:border-blue-500 dark:bg-blue-500/10'
    : problem
      ? 'border-rose-500 bg-card'
      : 'border-line-strong bg-card has-enabled:hover:border-ink-muted';
  return (
    <Field label={label} help={help} error={problem} className={className}>
      {(control) => (
        <div
          className={`relative flex min-h-[88px] items-center gap-4 rounded-2xl border-2 border-dashed px-4 py-4 transition-colors has-focus-visible:outline-2 has-focus-visible:outline-offset-2 has-focus-visible:outline-blue-500 ${ground}`}
        >
          <span
            className={`grid size-12 shrink-0 place-items-center rounded-xl ${file ? 'bg-ok-soft text-ok' : 'bg-blue-50 text-blue-700 dark:bg-blue-500/15 dark:text-blue-300'}`}
          >
            {busy ? (
              <Spinner />
            ) : file ? (
              <FileCheck aria-hidden className="size-5" />
            ) : (
              <Upload aria-hidden className="size-5" />
            )}
          </span>
          <span className="min-w-0 flex-1 text-sm">
            <span
              className={`block font-semibold ${disabled ? 'text-ink-muted' : 'text-ink'} ${file ? 'truncate' : ''}`}
            >
              {file?.name ?? prompt}
            </span>
            {file?.size !== undefined && <span className="text-ink-sub">{sizeText(file.size)}</span>}
          </span>
          {/* It covers the whole area, so that a press and a drop meet it anywhere. */}
          <input
            type="file"
            accept={accept}
            multiple={multiple}
            capture={capture}
            disabled={!idle}
            aria-label={ariaLabel ?? (label ? undefined : tx('Dosya seç'))}
            onChange={(event) => {
              // This must run before the value is cleared: `take` copies the list into an array,
              // while clearing empties the input's selection.
              take(event.target.files);
              event.target.value = ''; // the same file may be chosen again
            }}
            onDragEnter={() => setOver(idle)}
            onDragLeave={() => setOver(false)}
            onDragOver={(event) => event.preventDefault()}
            onDrop={drop}
            className="absolute inset-0 cursor-pointer opacity-0 disabled:cursor-default"
            {...control}
          />
          {file && onRemove && idle && (
            <IconButton icon={X} label={tx('Kaldır')} size="sm" round className="z-1" onClick={onRemove} />
          )}
        </div>
      )}
    </Field>
  );
}
