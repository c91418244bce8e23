/*
 * Shows a photo or a placeholder icon, and lets one pick another by button, press or drop. All
 * ways lead through a single `FileInput` over the preview; the button merely clicks it through a
 * ref. The chosen file goes to `onChange` and is not kept here, so the preview changes only when
 * the caller passes it back as `photo`. The field's own state is limited to hovering and a refused
 * file.
 */
import { ImagePlus } from 'lucide-react';
import { type ReactNode, useRef, useState } from 'react';
import { tx } from '@/i18n/tx';
import { Button } from './Button';
import type { FieldProps } from './Field';
import { FieldGroup } from './FieldGroup';
import { FileInput } from './FileInput';
import { Picture } from './Picture';
import type { Icon } from './theme/tones';
import { useFileAddress } from './useFileAddress';

type PhotoFieldProps = FieldProps & {
  /** A chosen file, or the address of a stored photo. */
  photo: Blob | string | null;
  /**
   * Gets the first file only; an empty choice does not call it.
   */
  onChange: (photo: File) => void;
  /** Stands where no photo is. */
  icon: Icon;
  /** "round" for people, "wide" (16:9) for ships and prizes. */
  shape?: keyof typeof SHAPES;
  /** On the button: "Galeriden Seç". */
  chooseText: string;
  /**
   * Disables the file input, so neither a press nor a drop starts a second choice meanwhile, and
   * shows on the button too.
   */
  busy?: boolean;
  /** Further buttons: "IMO'dan Çek". */
  children?: ReactNode;
};

const SHAPES = {
  wide: {
    field: 'grid gap-3.5 @min-[480px]:grid-cols-[minmax(0,1fr)_auto]',
    photo: 'aspect-video rounded-2xl',
    icon: 'size-14',
    buttons:
      'grid auto-cols-fr grid-flow-col content-end gap-2.5 cramped:grid-flow-row @min-[480px]:grid-flow-row',
  },
  round: {
    field: 'flex items-center gap-4',
    photo: 'size-24 shrink-0 rounded-full',
    icon: 'size-9',
    buttons: 'flex flex-wrap gap-2.5',
  },
};

/** A photo with its preview, which takes a press and a dropped picture too. */
export function PhotoField({
  photo,
  onChange,
  icon: Glyph,
  shape = 'wide',
  chooseText,
  busy,
  children,
  ...field
}: PhotoFieldProps) {
  const input = useRef<HTMLInputElement>(null);
  // Brings both kinds of `photo`, a file and a stored address, to the one form that `Picture` can
  // load.
  const address = useFileAddress(photo);
  const [isHovered, setHovered] = useState(false);
  const [isRefused, setRefused] = useState(false);
  const look = SHAPES[shape];
  // The caller's error comes before the refusal. The result is passed after `{...field}`, which is
  // why it replaces the error in there, and it colours the ring as well, unless a file hovers
  // above.
  const error = field.error || (isRefused && <span role="alert">{tx('Bu dosya türü desteklenmiyor.')}</span>);
  return (
    <div className="@container">
      <FieldGroup {...field} error={error}>
        <div className={look.field}>
          <div
            className={`relative grid place-items-center overflow-hidden bg-surface-hover text-ink-muted ${look.photo} ${isHovered ? 'ring-2 ring-blue-600' : error ? 'ring-2 ring-rose-500' : ''}`}
          >
            <Picture
              src={address}
              className="size-full object-cover"
              fallback={<Glyph aria-hidden strokeWidth={1.25} className={look.icon} />}
            />
            <FileInput
              ref={input}
              accept="image/*"
              tabIndex={-1} // the button beside it does the same
              aria-hidden
              disabled={busy}
              onFiles={([file]) => file && onChange(file)}
              onRefused={setRefused}
              onHover={setHovered}
            />
          </div>
          <div className={look.buttons}>
            <Button
              tone="plain"
              icon={ImagePlus}
              busy={busy}
              className="min-h-12 px-3"
              onClick={() => input.current?.click()}
            >
              {chooseText}
            </Button>
            {children}
          </div>
        </div>
      </FieldGroup>
    </div>
  );
}
