import { Download } from 'lucide-react';
import { type DragEvent, type ReactNode, useState } from 'react';
import { tx } from '@/i18n/tx';

type DropAreaProps = { onDrop?: (file: File | undefined) => void; children: ReactNode };

/** Takes the first of the files that are dropped anywhere on the room. */
export function DropArea({ onDrop, children }: DropAreaProps) {
  const [isOver, setOver] = useState(false);
  const enter = (event: DragEvent) => {
    if (!onDrop) return;
    event.preventDefault(); // else the browser opens the file in place of Keldo
    setOver(true);
  };
  const leave = ({ currentTarget, relatedTarget }: DragEvent) => {
    if (!currentTarget.contains(relatedTarget as Node | null)) setOver(false);
  };
  const drop = (event: DragEvent) => {
    event.preventDefault();
    setOver(false);
    onDrop?.(event.dataTransfer.files[0]);
  };
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the share menu does the same for keyboards
    <div
      className="flex min-h-0 flex-1 flex-col"
      onDragEnter={enter}
      onDragOver={enter}
      onDragLeave={leave}
      onDrop={drop}
    >
      {children}
      {isOver && (
        <div className="pointer-events-none absolute inset-0 z-30 grid place-content-center justify-items-center border-2 border-blue-600 border-dashed bg-blue-600/85 text-center text-white backdrop-blur-xs">
          <Download aria-hidden className="size-12" strokeWidth={1.5} />
          <p className="mt-4 text-h3">{tx('Dosyayı buraya bırakın')}</p>
          <p className="mt-1 text-sm">{tx('Görsel veya PDF dosyası')}</p>
        </div>
      )}
    </div>
  );
}
