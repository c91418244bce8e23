import type { ComponentPropsWithRef, DragEvent } from 'react';
import { acceptsFile } from '@/utils/acceptsFile';

export type FileInputProps = Pick<
  ComponentPropsWithRef<'input'>,
  'ref' | 'accept' | 'multiple' | 'capture' | 'disabled' | 'id' | 'tabIndex' | 'aria-hidden' | 'aria-label'
> & {
  onFiles: (files: File[]) => void;
  /** What `accept` does not name is taken too: whoever asks looks into the files and tells what is wrong. */
  takesAll?: boolean;
  /** Files of another kind were dropped; `false` clears that. */
  onRefused: (refused: boolean) => void;
  /** A file hangs over it. */
  onHover: (hovers: boolean) => void;
};

/** Lies unseen over the whole of a `relative` frame, so that a press and a drop meet it anywhere. */
export function FileInput({ onFiles, takesAll, onRefused, onHover, ...input }: FileInputProps) {
  const take = (list: FileList | null) => {
    const offered = Array.from(list ?? []).slice(0, input.multiple ? undefined : 1);
    const files = offered.filter((file) => takesAll || acceptsFile(file, input.accept));
    onRefused(files.length < offered.length);
    if (files.length) onFiles(files);
  };
  const drop = (event: DragEvent) => {
    event.preventDefault();
    onHover(false);
    if (!input.disabled) take(event.dataTransfer.files);
  };
  return (
    <input
      type="file"
      {...input}
      onChange={(event) => {
        take(event.target.files);
        event.target.value = ''; // the same file may be chosen again
      }}
      onDragEnter={() => onHover(!input.disabled)}
      onDragLeave={() => onHover(false)}
      onDragOver={(event) => event.preventDefault()}
      onDrop={drop}
      className="absolute inset-0 cursor-pointer opacity-0 disabled:cursor-default"
    />
  );
}
