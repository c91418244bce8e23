/*
 * Shows one crew member in a sheet, combining the company's record with the account linked to that
 * member. The outer component subscribes to the account and hands it on inside an error boundary.
 * There the account's dates are laid over the record, and the merged result drives the progress,
 * the critical mark and the relief button. The same dates are also written back through an effect,
 * so opening a member can change stored data. The papers list gets the unmerged member together
 * with the account, because it settles for itself which source each row uses.
 */
import { Info, Mail, Phone, Ship } from 'lucide-react';
import { useEffect } from 'react';
import { ErrorBoundary } from '@/components/core/ErrorBoundary';
import type { CrewDetailProps } from '@/components/crew/crewWindows';
import { CompanyNotes } from '@/components/crew/notes/CompanyNotes';
import { CrewInitial } from '@/components/crew/register/CrewInitial';
import { progressOfMember } from '@/components/crew/register/crewEntry';
import { ProgressBar } from '@/components/ui/figures/ProgressBar';
import { Sheet } from '@/components/ui/overlays/Sheet';
import { tx } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import { useLive } from '@/services/backend/useLive';
import type { CrewMember } from '@/services/crew/crewMember';
import { linkedAccountSource } from '@/services/crew/linkedAccount';
import { updateMember } from '@/services/crew/updateMember';
import type { CrewProgress } from '@/utils/crew/calculateProgress';
import type { CrewExpiryDates, CrewExpiryField } from '@/utils/crew/crewRecord';
import { isReliefEligible } from '@/utils/crew/isReliefEligible';
import { quietly } from '@/utils/quietly';
import { DetailActions } from './DetailActions';
import { MemberPapers } from './MemberPapers';
import { datesOfAccount } from './paperRows';

export default function CrewDetail(detail: CrewDetailProps) {
  const { open, onClose, member } = detail;
  // A closed sheet or a member without userUid gives null here, so no account is asked for. The
  // hook sits outside the boundary because the account is needed both for its `of` list and for
  // the content.
  const { account } = useLive(linkedAccountSource, (open && member.userUid) || null);
  return (
    <ErrorBoundary
      of={[member, account]}
      instead={
        <Sheet open={open} onClose={onClose} title={member.name}>
          {tx('Bu kayıt şu anda gösterilemiyor.')}
        </Sheet>
      }
    >
      <Detail {...detail} account={account} />
    </ErrorBoundary>
  );
}

type DetailProps = CrewDetailProps & { account: AccountDocument | null };

/** State first, then papers in one column of dates, notes last. */
function Detail({ open, account, ...actions }: DetailProps) {
  // What is left in `actions` after open and account are taken out goes on whole to DetailActions,
  // including the member and the callbacks.
  const { member, onClose } = actions;
  // Without an account this is an empty object: the merge then changes nothing and the effect
  // below finds nothing to save.
  const known = account ? datesOfAccount(account) : {};
  useKeptDates(member, known);
  // The order of the spreads matters: the account's dates come last and replace the company's.
  // Progress and relief are both worked out from this merged copy, so they can't disagree about a
  // date.
  const merged = { ...member, ...known };
  const progress = progressOfMember(merged);
  return (
    <Sheet
      open={open}
      onClose={onClose}
      width={760}
      mark={
        <CrewInitial
          name={member.name}
          isCritical={progress.isCritical}
          isOnBoard={Boolean(member.vessel)}
          className="mr-1.5 size-13 text-h3"
        />
      }
      title={member.name}
      detail={
        <span className="mt-0.5 flex flex-wrap items-center gap-x-3 gap-y-0.5">
          {member.rank && tx(member.rank)}
          {member.vessel && (
            <span className="flex items-center gap-1.5">
              <Ship aria-hidden className="size-4" />
              {member.vessel}
            </span>
          )}
        </span>
      }
      footer={<DetailActions {...actions} isReliefDue={isReliefEligible(merged)} />}
    >
      <div className="grid gap-3 md:grid-cols-2">
        <Status progress={progress} isOnBoard={Boolean(member.vessel)} />
        <Contact member={member} />
      </div>
      <p className="mt-3 flex gap-2 text-[12.5px]/[18px] text-ink-sub">
        <Info aria-hidden className="mt-px size-4 shrink-0" />
        {tx(
          "İsterseniz eklediğiniz personel, e-posta adresine gelen şifre ile mobil uygulamaya giriş yaparak belgelerini doğrulayıp tarihlerini doldurabilir veya siz manuel olarak 'Düzenle' kısmından tarih girebilirsiniz.",
        )}
      </p>
      <MemberPapers member={member} account={account} />
      {member.userUid && <CompanyNotes key={member.userUid} seafarerUid={member.userUid} className="mt-6" />}
    </Sheet>
  );
}

/** Looking at a member brings the company's record up to date with what the account knows. */
function useKeptDates(member: CrewMember, known: CrewExpiryDates) {
  const { id } = member;
  // Keeps just the dates that differ from the record. With passportExp '07.07.2030' in the record
  // and '01.02.2031' in the account, the change becomes {"passportExp":"01.02.2031"}; equal dates
  // drop out.
  const news = Object.entries(known).filter(([field, date]) => date !== member[field as CrewExpiryField]);
  // Turned into a string because the object is new on each render. As a dependency the object
  // would run the effect every time, while equal strings compare as equal and let it rest.
  const change = JSON.stringify(Object.fromEntries(news));
  useEffect(() => {
    // An empty change writes nothing, which also ends the cycle once the member passed in carries
    // the new dates. The write runs in the background, and its failure goes to `quietly` without
    // holding up the sheet.
    if (change !== '{}') updateMember(id, JSON.parse(change)).catch(quietly);
  }, [id, change]);
}

function Status({ progress, isOnBoard }: { progress: CrewProgress; isOnBoard: boolean }) {
  const { text, percent, isCritical } = progress;
  // Critical is tested first, so it wins over being on board. The bar below the text needs a
  // vessel and a percentage above 0.
  const look = isCritical
    ? 'bg-danger-soft text-danger'
    : isOnBoard
      ? 'bg-ok-soft text-ok'
      : 'bg-surface-hover text-ink-sub';
  return (
    <div className={`flex min-h-20 flex-col justify-center rounded-2xl p-4 ${look}`}>
      <b className="font-extrabold text-[15px]/5">{text}</b>
      {isOnBoard && percent > 0 && (
        <ProgressBar
          value={percent}
          label={tx('Kontrat')}
          tone={isCritical ? 'danger' : 'ok'}
          className="mt-2.5"
        />
      )}
    </div>
  );
}

const Contact = ({ member: { phone, email } }: { member: CrewMember }) => (
  <section className="flex flex-col justify-center rounded-2xl bg-surface-hover p-4 text-sm">
    <h3 className="sr-only">{tx('İletişim')}</h3>
    <dl className="grid grid-cols-[auto_minmax(0,1fr)] items-center gap-x-3 gap-y-2">
      <dt className="flex items-center gap-2 text-ink-sub">
        <Phone aria-hidden className="size-4" />
        {tx('Telefon')}
      </dt>
      <dd className="font-medium tabular-nums">{phone || '-'}</dd>
      <dt className="flex items-center gap-2 text-ink-sub">
        <Mail aria-hidden className="size-4" />
        {tx('E-posta')}
      </dt>
      <dd className="wrap-anywhere font-medium">{email || '-'}</dd>
    </dl>
  </section>
);
