import { Check, Ellipsis, Link } from 'lucide-react';
import { tellOfRefusedCopy } from '@/components/core/tellOfSharing';
import { useCopiedMark } from '@/components/core/useCopiedMark';
import { Button } from '@/components/ui/Button';
import { IconButton } from '@/components/ui/IconButton';
import { WhatsAppIcon } from '@/components/ui/WhatsAppIcon';
import { tx } from '@/i18n/tx';
import { baglantiyiKopyala, whatsappIlePaylas } from '@/services/jobs/ilanPaylas';
import type { JobPost } from '@/services/jobs/jobPost';
import { JobSection } from './JobSection';

type ShareSectionProps = { job: JobPost; isOwn: boolean; onMore: () => void };

export function ShareSection({ job, isOwn, onMore }: ShareSectionProps) {
  const [isCopied, markCopied] = useCopiedMark();
  const copy = async () => {
    if (await baglantiyiKopyala(job)) markCopied();
    else tellOfRefusedCopy();
  };
  return (
    <JobSection title={tx('İlanı Paylaş')}>
      <p className="text-[15px]/6 text-ink-sub">
        {tx(
          isOwn
            ? 'Bağlantıyı gruplarda paylaşın; başvurular Keldo paneline gelir.'
            : 'Tanıdığın bir gemiadamına uygunsa ilanı ona gönder.',
        )}
      </p>
      <div className="mt-4 flex flex-wrap gap-2">
        <Button
          tone="plain"
          aria-label={tx("WhatsApp'ta paylaş")}
          onClick={() => whatsappIlePaylas(job)}
          className="flex-1"
        >
          <span className="text-[#128c4b] dark:text-[#25d366]">
            <WhatsAppIcon size={18} color="currentColor" />
          </span>
          {tx("WhatsApp'ta Paylaş")}
        </Button>
        <Button
          tone="plain"
          icon={isCopied ? Check : Link}
          onClick={copy}
          className={`flex-1 ${isCopied ? 'text-ok!' : ''}`}
        >
          <span aria-live="polite">{tx(isCopied ? 'Bağlantı kopyalandı' : 'Bağlantıyı kopyala')}</span>
        </Button>
        <IconButton icon={Ellipsis} label={tx('Diğer paylaşım seçenekleri')} tone="plain" onClick={onMore} />
      </div>
    </JobSection>
  );
}
