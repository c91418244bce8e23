import { Avatar } from '@/components/ui/Avatar';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import { InRegister } from './InRegister';
import type { ReviewCardProps } from './reviewCard';

/** Somebody without an account, who gets one. */
export function NewCard({ row, isInRegister, onChange }: ReviewCardProps) {
  const { name, rank, email } = row.excelData;
  const isSkipped = row.decision === 'skip_new';
  return (
    <div className="pb-3">
      <article
        aria-label={name}
        className={`flex flex-wrap items-start gap-x-4 rounded-2xl border border-line p-4 ${isSkipped ? 'bg-surface-hover' : ''}`}
      >
        <div className={`min-w-0 flex-1 basis-60 ${isSkipped ? 'opacity-50' : ''}`}>
          <div className="flex items-start gap-3">
            <Avatar quiet name={name} size={44} />
            <div className="min-w-0 flex-1">
              <p className="wrap-anywhere font-semibold text-[15px]/5.5">{name}</p>
              <p className="line-clamp-2 text-[13px]/4.5 text-ink-sub">{tx(rank)}</p>
              {isInRegister && <InRegister />}
            </div>
            <Badge tag tone="blue">
              {tx('YENİ')}
            </Badge>
          </div>
          <dl className="mt-3 grid grid-cols-[auto_minmax(0,1fr)] gap-x-3 gap-y-0.5 text-[13px]/5 md:ml-14">
            <dt className="text-ink-sub">{tx('E-posta:')}</dt>
            <dd className="wrap-anywhere font-medium">{email}</dd>
            <dt className="text-ink-sub">{tx('Şifre:')}</dt>
            <dd className="font-medium tabular-nums">
              {row.tempPassword} <span className="font-normal text-ink-sub">{tx('(geçici)')}</span>
            </dd>
          </dl>
        </div>
        <Button
          tone="quiet"
          className="max-md:-mb-2 max-md:-ml-4.5 md:-mt-2.5"
          onClick={() => onChange({ decision: isSkipped ? null : 'skip_new' })}
        >
          {isSkipped ? tx('↩ Geri Al') : tx('✕ Bu Kişiyi Atla')}
        </Button>
      </article>
    </div>
  );
}
