import { ArrowLeft, CircleCheck, RotateCcw, Sparkles, TriangleAlert } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { IconButton } from '@/components/ui/IconButton';
import { Notice } from '@/components/ui/Notice';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import type { Particular } from '@/utils/ships/shipParticulars';
import { ParticularsForm } from './ParticularsForm';
import type { ParticularsFile } from './particularsFile';

type FileDetailProps = {
  file: ParticularsFile;
  onBack: () => void;
  onAnalyze: () => void;
  /** Only while some file waits. */
  onAnalyzeAll?: () => void;
  onEdit: (name: Particular, value: string) => void;
};

const VIOLET = 'text-violet-700 dark:text-violet-300';

export const FileDetail = ({ file, onBack, onAnalyze, onAnalyzeAll, onEdit }: FileDetailProps) => (
  <>
    <header className="flex flex-wrap items-center gap-x-2 gap-y-3">
      <IconButton icon={ArrowLeft} label={tx('Geri')} className="-ml-2.5 md:hidden" onClick={onBack} />
      <div className="min-w-0 flex-1 basis-40">
        <h3 className="truncate font-bold text-[15px]/5">{file.name}</h3>
        <p className="text-[13px]/5 text-ink-sub uppercase" lang="en">
          {file.mimeType.split('/')[1] || tx('Dosya')}
        </p>
      </div>
      <div className="flex flex-wrap gap-2">
        {onAnalyzeAll && (
          <Button tone="plain" icon={Sparkles} className={`px-3.5 ${VIOLET}`} onClick={onAnalyzeAll}>
            {tx('Tümünü Analiz Et')}
          </Button>
        )}
        <Step status={file.status} onAnalyze={onAnalyze} />
      </div>
    </header>
    <Content file={file} onEdit={onEdit} />
  </>
);

const MARK = 'inline-flex min-h-11 items-center gap-1.5 px-2 font-semibold text-[13px]';

function Step({ status, onAnalyze }: Pick<ParticularsFile, 'status'> & { onAnalyze: () => void }) {
  if (status === 'success')
    return (
      <span className={`${MARK} text-ok`}>
        <CircleCheck aria-hidden className="size-4" />
        {tx('Analiz Tamam')}
      </span>
    );
  if (status === 'analyzing') return <span className={`${MARK} ${VIOLET}`}>{tx('Analiz Ediliyor...')}</span>;
  return (
    <Button
      tone="accent"
      icon={status === 'error' ? RotateCcw : Sparkles}
      className="px-3.5"
      onClick={onAnalyze}
    >
      {status === 'error' ? tx('Tekrar Dene') : tx('Analiz Et')}
    </Button>
  );
}

function Content({ file, onEdit }: Pick<FileDetailProps, 'file' | 'onEdit'>) {
  if (file.status === 'analyzing')
    return (
      <div
        role="status"
        className="grid min-h-80 place-content-center justify-items-center text-balance text-center"
      >
        <Spinner className={`size-10 ${VIOLET}`} />
        <p className="mt-5 text-h4">{tx('Yapay Zeka Analiz Ediyor...')}</p>
        <p className="mt-1 text-ink-sub text-sm">{tx('Bu işlem birkaç saniye sürebilir.')}</p>
      </div>
    );
  if (file.status === 'error')
    return (
      <Notice alert icon={TriangleAlert} tone="danger" title={tx('Analiz Hatası')} className="mt-5">
        {file.error}
      </Notice>
    );
  if (file.status === 'pending')
    return (
      <p className="mx-auto grid min-h-80 max-w-80 place-content-center text-balance text-center text-body text-ink-sub">
        {tx('Belge içeriğini analiz etmek için yukarıdaki "Analiz Et" butonuna tıklayın.')}
      </p>
    );
  return (
    <>
      <Notice icon={CircleCheck} tone="ok" title={tx('Veriler Başarıyla Çekildi')} className="mt-4">
        {tx('Aşağıdaki verileri kontrol edip onaylayabilirsiniz.')}
      </Notice>
      <ParticularsForm data={file.data ?? {}} onChange={onEdit} />
    </>
  );
}
