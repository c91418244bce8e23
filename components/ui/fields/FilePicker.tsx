/*
 * Shows a framed field that takes files by press or drop. The chosen file is not kept here: it
 * goes out through `onFiles` and shows once the caller passes it back as `file`. An invisible
 * FileInput lies over the frame, does the taking, and reports hover and refusal through the two
 * state setters, which together with the props decide border and message.
 */
import { CircleCheck, FileUp, X } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { IconButton } from '@/components/ui/IconButton';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import { Field, type FieldProps } from './Field';
import { FileInput, type FileInputProps } from './FileInput';

type FilePickerProps = FieldProps &
  Pick<
    FileInputProps,
    'accept' | 'takesAll' | 'multiple' | 'capture' | 'disabled' | 'aria-label' | 'onFiles'
  > & {
    prompt?: ReactNode;
    /** What has been chosen; a further press chooses another. */
    file?: { name: string; size?: number } | null;
    /** Takes it back. */
    onRemove?: () => void;
    /**
     * Shows the spinner even when a file is chosen, and blocks choosing, dropping and removing.
     */
    busy?: boolean;
    /** The colour of a chosen file. */
    tone?: keyof typeof CHOSEN;
    /** Icon over text on wide screens, for two beside each other. */
    upright?: boolean;
  };

const CHOSEN = {
  green: { frame: 'border-emerald-600 bg-emerald-50 dark:bg-emerald-500/10', icon: 'text-emerald-600' },
  orange: { frame: 'border-orange-500 bg-orange-50 dark:bg-orange-500/10', icon: 'text-orange-600' },
};
const HOVERED = 'border-blue-600 bg-blue-50 dark:border-blue-500 dark:bg-blue-500/10';
const IDLE = 'border-dashed border-line-strong has-enabled:hover:border-ink-muted';

/**
 * Counts in thousands, not in 1024s. Kilobytes are rounded up, so 1 byte shows as 1 KB and not as
 * 0; from a million on, one decimal follows a comma: 2,340,000 gives "2,3 MB".
 */
const sizeText = (bytes: number) =>
  bytes < 1e6 ? `${Math.ceil(bytes / 1000)} KB` : `${(bytes / 1e6).toFixed(1).replace('.', ',')} MB`;

/** A field that takes a file by a press or a drop anywhere on it. */
export function FilePicker({
  label,
  help,
  error,
  className,
  onFiles,
  prompt = tx('Dosya seç veya buraya bırak'),
  file,
  onRemove,
  busy,
  disabled,
  tone = 'green',
  upright,
  'aria-label': ariaLabel = label ? undefined : tx('Dosya seç'),
  ...input
}: FilePickerProps) {
  const [isHovered, setHovered] = useState(false);
  // Set anew by FileInput at each take, so the message goes when a later choice is accepted in
  // full. With `multiple`, a mixed drop sets it and still passes the accepted files on.
  const [isRefused, setRefused] = useState(false);
  const isIdle = !busy && !disabled;
  const problem = error || (isRefused && <span role="alert">{tx('Bu dosya türü desteklenmiyor.')}</span>);
  // The first match wins: hover covers a problem, and a problem covers the chosen colour, so a
  // file with an error gets the rose border.
  const frame = isHovered ? HOVERED : problem ? 'border-rose-500' : file ? CHOSEN[tone].frame : IDLE;
  // The frame is `relative` because FileInput is stretched over it. The remove button needs `z-1`
  // to lie above that input, or a press on it would open the file dialog.
  return (
    <Field label={label} help={help} error={problem} className={className}>
      {(control) => (
        <div
          className={`relative flex min-h-24 items-center gap-4 rounded-2xl border-2 bg-card px-4 py-3 transition-colors has-focus-visible:outline-2 has-focus-visible:outline-offset-2 has-focus-visible:outline-blue-500 ${upright ? 'md:min-h-36 md:flex-col md:justify-center md:text-center' : ''} ${frame}`}
        >
          {busy ? (
            <Spinner className="size-8 text-ink-sub" />
          ) : file ? (
            <CircleCheck aria-hidden strokeWidth={1.75} className={`size-8 shrink-0 ${CHOSEN[tone].icon}`} />
          ) : (
            <FileUp aria-hidden strokeWidth={1.5} className="size-8 shrink-0 text-ink-sub" />
          )}
          <span className={`min-w-0 max-w-full ${upright ? '' : 'flex-1'}`}>
            <span
              className={`block font-semibold text-[15px]/5 ${disabled ? 'text-ink-muted' : 'text-ink'} ${file ? 'line-clamp-2 wrap-anywhere' : ''}`}
            >
              {file?.name ?? prompt}
            </span>
            {file && (
              <span className="mt-1 block font-normal text-ink-sub text-section">
                {file.size !== undefined && `${sizeText(file.size)} · `}
                <span className="font-medium underline underline-offset-4">{tx('Yeniden Seç')}</span>
              </span>
            )}
          </span>
          <FileInput
            {...input}
            {...control}
            aria-label={ariaLabel}
            disabled={!isIdle}
            onFiles={onFiles}
            onRefused={setRefused}
            onHover={setHovered}
          />
          {file && onRemove && isIdle && (
            <IconButton icon={X} label={tx('Kaldır')} size="sm" round className="z-1" onClick={onRemove} />
          )}
        </div>
      )}
    </Field>
  );
}
