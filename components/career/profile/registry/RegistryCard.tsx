import { ShieldCheck } from 'lucide-react';
import { type FormEvent, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { Button } from '@/components/ui/Button';
import { CheckBox } from '@/components/ui/CheckBox';
import { FormCard } from '@/components/ui/FormCard';
import { TextField } from '@/components/ui/TextField';
import type { Profile } from '@/services/account/accountDocument';
import { requeriesLeft } from '@/services/registry/requeries';
import type { GemiadamiData } from '@/utils/documents/gemiadami';
import { digitsOf } from '@/utils/text/digitsOf';
import type { CareerProfileState } from '../useCareerProfile';
import type { RegistryQuery } from './useRegistryQuery';

const IDENTITY_LENGTH = 11;

type RegistryCardProps = { account: Profile; profile: CareerProfileState; registry: RegistryQuery };

/** What the state knows of the seafarer: asked for once, and renewed a few times a day at most. */
export function RegistryCard({ account, profile, registry }: RegistryCardProps) {
  const record = account.gemiadamiData;
  return (
    <FormCard icon={ShieldCheck} title="Gemiadamı Doğrulama" end={<State isVerified={Boolean(record)} />}>
      {record ? (
        <>
          <StoredRecord record={record} />
          <Renewal account={account} record={record} profile={profile} registry={registry} />
        </>
      ) : (
        <FirstQuery profile={profile} registry={registry} />
      )}
    </FormCard>
  );
}

const State = ({ isVerified }: { isVerified: boolean }) => (
  <span
    className={`flex items-center gap-1.5 font-bold text-[11px] tracking-[.05em] ${isVerified ? 'text-ok' : 'text-danger'}`}
  >
    <i className="size-2 rounded-full bg-current" />
    {isVerified ? 'DOĞRULANDI' : 'EKSİK'}
  </span>
);

/** Without the tick nothing is asked for. */
function useConsent() {
  const { showAlert } = useAlert();
  const [isGiven, setGiven] = useState(false);
  const withConsent = (act: () => void) => (event: FormEvent) => {
    event.preventDefault();
    if (isGiven) return act();
    void showAlert({
      type: 'warning',
      title: 'Onay Gerekli',
      message: 'Lütfen veri doğrulama ve rıza onayını kabul edin.',
    });
  };
  const box = (
    <CheckBox compact checked={isGiven} onChange={setGiven} className="mt-4 [&_label]:text-[12.5px]/[18px]">
      Sertifikalarımın otomatik doğrulanması ve süre takibinin yapılabilmesi için bilgilerimin Ulaştırma
      Bakanlığı kayıtlarıyla sorgulanmasını <b className="text-ink">onaylıyorum</b>. (Resmi belgeniz
      depolanmaz; sadece belge adı ve geçerlilik tarihi süre takibi için kaydedilir.)
    </CheckBox>
  );
  return { isGiven, withConsent, box };
}

/** Dimmed, but it answers: with what is missing. */
const DIMMED = 'bg-surface-hover! text-ink-sub!';
const NOTE = 'mt-2 text-[12.5px]/4.5 text-ink-sub';

type NumberFieldsProps = { profile: CareerProfileState; wallet: string; note: string };

const NumberFields = ({ profile: { form, edit }, wallet, note }: NumberFieldsProps) => (
  <div className="space-y-2.5">
    <TextField
      size="sm"
      aria-label="TC Kimlik No"
      placeholder="TC Kimlik No (11 hane)"
      inputMode="numeric"
      autoComplete="off"
      value={form.identityNumber}
      onChange={(typed) => edit({ identityNumber: digitsOf(typed, IDENTITY_LENGTH) })}
    />
    <TextField
      size="sm"
      aria-label={wallet}
      placeholder={wallet}
      autoComplete="off"
      autoCapitalize="characters"
      value={form.walletNumber}
      onChange={(walletNumber) => edit({ walletNumber })}
    />
    <p className={NOTE}>{note}</p>
  </div>
);

function FirstQuery({ profile, registry }: Omit<RegistryCardProps, 'account'>) {
  const consent = useConsent();
  return (
    <form noValidate onSubmit={consent.withConsent(registry.query)}>
      <p className="mb-2.5 flex justify-between gap-4 rounded-xl bg-surface-hover px-3.5 py-3 text-[13.5px]/5">
        <span className="text-ink-sub">TC Kimlik No</span>
        <b className="font-semibold tabular-nums">{profile.form.identityNumber || '—'}</b>
      </p>
      <NumberFields
        profile={profile}
        wallet="Cüzdan No"
        note="TC Kimlik No'n kaydedilmiyor — yalnızca Bakanlık sorgusu için kullanılıp atılıyor."
      />
      {consent.box}
      <Button
        type="submit"
        tone="soft"
        busy={registry.isAsking}
        className={`mt-4 w-full ${consent.isGiven ? '' : DIMMED}`}
      >
        Sorgula ve Eşitle
      </Button>
    </form>
  );
}

const StoredRecord = ({ record }: { record: Partial<GemiadamiData> }) => {
  const { personalInfo, walletInfo } = record;
  const paper = [
    ['Cüzdan No', walletInfo?.number],
    ['Verilme', walletInfo?.dateOfIssue],
    ['Bitiş', walletInfo?.dateOfExpiry],
  ].filter(([, value]) => value);
  return (
    <div className="space-y-2.5">
      {personalInfo?.name && (
        <div className="rounded-xl border border-ok-line bg-ok-soft px-3.5 py-3">
          <p className="font-semibold text-[13px]/5 text-ok">✓ Kimlik Doğrulandı</p>
          <p className="wrap-break-word font-bold text-body/6">
            {personalInfo.name} {personalInfo.surname}
          </p>
          <p className="text-[12.5px]/4.5 text-ink-sub">TC Kimlik No kaydedilmiyor</p>
        </div>
      )}
      {walletInfo && (
        <div className="rounded-xl bg-surface-hover px-3.5 py-3">
          <p className="font-semibold text-[13px]/5">🪪 Gemiadamı Cüzdanı</p>
          <dl className="mt-2 flex flex-wrap justify-between gap-x-4 gap-y-2">
            {paper.map(([label, value]) => (
              <div key={label}>
                <dt className="text-[12px]/4 text-ink-sub">{label}</dt>
                <dd className="font-semibold text-[13.5px]/5 tabular-nums">{value}</dd>
              </div>
            ))}
          </dl>
        </div>
      )}
    </div>
  );
};

type RenewalProps = RegistryCardProps & { record: Partial<GemiadamiData> };

function Renewal({ account, record, profile, registry }: RenewalProps) {
  const { form, edit } = profile;
  const consent = useConsent();
  const [isOpen, setOpen] = useState(false);
  const left = requeriesLeft(account);

  const open = () => {
    setOpen(true);
    if (!form.walletNumber) edit({ walletNumber: record.walletInfo?.number ?? '' });
  };
  return (
    <form noValidate onSubmit={consent.withConsent(isOpen ? registry.queryAgain : open)}>
      {consent.box}
      {isOpen && (
        <div className="mt-4">
          <NumberFields
            profile={profile}
            wallet="Gemiadamı Cüzdan No"
            note="TC Kimlik No'n kaydedilmiyor; yalnızca bu sorgu için kullanılıp atılıyor."
          />
        </div>
      )}
      <Button
        type="submit"
        tone="soft"
        busy={registry.isAsking}
        disabled={left === 0}
        className={`mt-4 w-full whitespace-pre! ${consent.isGiven ? '' : DIMMED}`}
      >
        {renewalText(left, isOpen)}
      </Button>
      <p className={`text-center ${NOTE}`}>
        {left ? `Bugün ${left} sorgulama hakkınız kaldı` : 'Yarın tekrar sorgulayabilirsiniz'}
      </p>
    </form>
  );
}

function renewalText(left: number, isOpen: boolean) {
  if (left === 0) return '⛔  Günlük limit doldu';
  return isOpen ? '🔍  Sorgula' : '↻  Yeniden Sorgula';
}
