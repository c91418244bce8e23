import { Avatar } from '@/components/ui/Avatar';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import { txj } from '@/i18n/txj';
import type { ReviewRow } from '@/services/crew/import/reviewRow';
import { makeTempPassword } from '@/services/crew/makeTempPassword';
import { Corrections } from './Corrections';
import { InRegister } from './InRegister';
import type { ReviewCardProps } from './reviewCard';

const OPEN = 'border-violet-400 dark:border-violet-400/60';
const LOOKS: Partial<Record<NonNullable<ReviewRow['decision']>, string>> = {
  approved_match: 'border-ok-line bg-ok-soft',
  rejected_to_new: 'border-warn-line bg-warn-soft',
  skip: 'border-line bg-surface-hover',
};

/** Above what the sheet says, beneath the account that was found; then the answer. */
export function MatchedCard({ row, isInRegister, onChange }: ReviewCardProps) {
  const { excelData, matchedUser, decision, tempPassword, editMode } = row;
  const account = matchedUser!;
  const isSkipped = decision === 'skip';
  const isAsked = decision === 'rejected_to_new';
  const contact = account.matchedBy === 'email' ? `✉️ ${excelData.email}` : `📱 ${excelData.phone}`;
  return (
    <div className="pb-3">
      <article
        aria-label={excelData.name}
        className={`rounded-2xl border p-4 transition-colors duration-150 ${(decision && LOOKS[decision]) || OPEN}`}
      >
        <p className={`wrap-anywhere text-[13px]/5 text-ink-sub ${isSkipped ? 'opacity-50' : ''}`}>
          {tx('Excel:')} <b className="font-semibold text-ink">{excelData.name}</b> · {tx(excelData.rank)}
        </p>
        <div className="mt-2.5 grid gap-3 md:grid-cols-[minmax(0,1fr)_auto] md:items-center">
          <div className={`flex min-w-0 items-center gap-3 ${isSkipped ? 'opacity-50' : ''}`}>
            <Avatar name={account.name} photoURL={account.photoURL} size={48} />
            <div className="min-w-0 flex-1">
              <p className="flex items-center gap-2 font-semibold text-[15px]/5.5">
                <span className="truncate">{account.name || '—'}</span>
                <span
                  lang="en"
                  className="rounded-md bg-accent px-1.5 font-bold text-[10px]/4 text-white tracking-[.04em] dark:text-neutral-950"
                >
                  {tx('KELDO')}
                </span>
              </p>
              <p className="text-[13px]/5 text-ink-sub">{tx(account.position || account.rank) || '—'}</p>
              <p className="wrap-anywhere text-[13px]/5 text-ink-sub">
                {tx('{v1} ile eşleşti', { v1: contact })}
              </p>
              {isInRegister && <InRegister />}
            </div>
          </div>
          {isSkipped && (
            <Button tone="plain" onClick={() => onChange({ decision: null })}>
              {tx('↩ Geri Al')}
            </Button>
          )}
          {!isSkipped && !isAsked && !editMode && (
            <div className="grid grid-cols-3 gap-2 cramped:grid-cols-1 md:flex">
              <Button
                tone={decision === 'approved_match' ? 'done' : 'plain'}
                aria-pressed={decision === 'approved_match'}
                className="px-3.5"
                onClick={() => onChange({ decision: 'approved_match' })}
              >
                {tx('Ekle')}
              </Button>
              <Button
                tone="plain"
                className="px-3.5"
                onClick={() => onChange({ decision: 'approved_match', editMode: true })}
              >
                {tx('Düzenle')}
              </Button>
              <Button
                tone="quiet"
                className="px-3.5"
                onClick={() => onChange({ decision: 'rejected_to_new', tempPassword: makeTempPassword() })}
              >
                {tx('Bu Değil')}
              </Button>
            </div>
          )}
        </div>
        {editMode && <Corrections row={row} onChange={onChange} />}
        {isAsked && (
          <div className="mt-4">
            <p className="font-semibold text-sm">{tx('⚠️ Ne yapmak istersiniz?')}</p>
            <p className="mt-0.5 text-[13.5px]/5 text-ink-sub">
              {txj('Yeni hesap oluşturulursa geçici şifre {sifre} e-posta ile gönderilecek.', {
                sifre: (
                  <b key="password" className="font-semibold text-ink">
                    {tempPassword}
                  </b>
                ),
              })}
            </p>
            <div className="mt-3 grid gap-2 md:flex">
              <Button tone="plain" onClick={() => onChange({ decision: 'include_new' })}>
                {tx('Yeni Hesap Oluştur')}
              </Button>
              <Button tone="quiet" onClick={() => onChange({ decision: 'skip' })}>
                {tx('Bu Satırı Atla')}
              </Button>
            </div>
          </div>
        )}
      </article>
    </div>
  );
}
