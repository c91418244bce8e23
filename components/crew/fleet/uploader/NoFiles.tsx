import { FileUp } from 'lucide-react';
import { useState } from 'react';
import { Button } from '@/components/ui/Button';
import { FileInput } from '@/components/ui/fields/FileInput';
import { tx } from '@/i18n/tx';

type NoFilesProps = {
  accept: string;
  picking: boolean;
  onPick: () => void;
  onFiles: (files: File[]) => void;
  onCancel: () => void;
};

/** Takes files by its button, or by a press or a drop anywhere on it. */
export function NoFiles({ accept, picking, onPick, onFiles, onCancel }: NoFilesProps) {
  const [isHovered, setHovered] = useState(false);
  const [isRefused, setRefused] = useState(false);
  return (
    <section
      className={`relative grid flex-1 place-content-center justify-items-center rounded-3xl border-2 border-dashed px-5 py-10 text-center transition-colors ${isHovered ? 'border-accent bg-accent-soft' : 'border-line-strong'}`}
    >
      <FileInput
        multiple
        accept={accept}
        tabIndex={-1}
        aria-hidden
        onFiles={onFiles}
        onRefused={setRefused}
        onHover={setHovered}
      />
      <FileUp aria-hidden className="size-14 text-accent-ink" strokeWidth={1.25} />
      <h3 className="mt-5 text-h3">{tx('Ships Particulars Yükle')}</h3>
      <p className="mt-1.5 max-w-90 text-balance text-[15px]/[22px] text-ink-sub">
        {tx('PDF veya Resim formatındaki gemi bilgilerini yükleyin. Birden fazla dosya seçebilirsiniz.')}
      </p>
      <Button size="lg" tone="accent" className="z-1 mt-6" busy={picking} disabled={picking} onClick={onPick}>
        {tx('Dosya Seç (PDF/Resim)')}
      </Button>
      <Button tone="quiet" className="z-1 mt-2" onClick={onCancel}>
        {tx('Vazgeç ve Manuel Gir')}
      </Button>
      {isRefused && (
        <p role="alert" className="mt-3 font-medium text-danger text-section">
          {tx('Bu dosya türü desteklenmiyor.')}
        </p>
      )}
    </section>
  );
}
