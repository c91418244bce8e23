/*
 * Gives the interview blocks of the process card: the request as sent, the details once agreed,
 * and the applicant's contact lines. Both interview blocks read the plan from the application,
 * return null without one, and leave the layout to the labelled rows. They differ in wording and
 * in which dates they trust.
 */
import { CopyableValue } from '@/components/core/CopyableValue';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { tx, txk } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application, HandshakeDetails } from '@/services/applications/application';
import { interviewPlanOf } from '@/services/applications/interview';
import { LabelledRows } from './LabelledRows';

/**
 * Taken from the stored type with null and undefined removed, so the table below must name every
 * kind.
 */
type Kind = NonNullable<HandshakeDetails['type']>;
/** In a sent request, and once it is agreed. */
const KINDS: Record<Kind, readonly [asked: string, agreed: string]> = {
  online: [txk('🖥️ Online'), txk('Çevrimiçi (Online)')],
  office: [txk('🏢 Ofis'), txk('Ofis Görüşmesi')],
  ship: [txk('⚓ Gemi'), txk('Gemi (Liman)')],
};
/**
 * Two fallbacks lead to the ship: the default covers a missing type, and the ?? covers a value the
 * table does not know. Callers can therefore index the pair without a check.
 */
const kindOf = ({ type = 'ship' }: HandshakeDetails) => KINDS[type] ?? KINDS.ship;

type InterviewProps = { application: Application };

/** What the seafarer was asked. */
export function SentRequest({ application }: InterviewProps) {
  const plan = interviewPlanOf(application);
  if (!plan) return null;
  const dates = plan.dates.map((date) => (
    <span key={date} className="block">
      📅 {date}
    </span>
  ));
  // An empty array is truthy and would leave a date label with nothing beside it. The length test
  // turns it into false, which drops the row.
  return (
    <LabelledRows
      title={tx('GÖNDERİLEN TALEP DETAYLARI')}
      rows={[
        [tx('Tür:'), tx(kindOf(plan)[0])],
        [tx('Tarihler:'), dates.length > 0 && dates],
        [tx('Konum:'), plan.location && <CopyableValue value={plan.location} />],
        [tx('Yetkili:'), plan.reviewer],
      ]}
    />
  );
}

/** What both have agreed on. */
export function InterviewDetails({ application }: InterviewProps) {
  const plan = interviewPlanOf(application);
  if (!plan) return null;
  const { status, acceptedDate, agreedDate } = application;
  // At candidate_accepted only acceptedDate counts. With just an agreedDate the row reads
  // "Belirtilmedi" at this status, while at any other status it shows the agreedDate. Thanks to
  // that last fallback the date row is never left out.
  const isSummary = status === 'candidate_accepted';
  return (
    <LabelledRows
      title={isSummary ? tx('Görüşme Detayları Özeti') : tx('Görüşme Detayları')}
      rows={[
        [tx('TARİH/SAAT'), acceptedDate || (!isSummary && agreedDate) || tx('Belirtilmedi')],
        [tx('TÜR'), tx(kindOf(plan)[1])],
        [tx('ADRES/LİNK'), plan.location && <CopyableValue value={plan.location} />],
        [tx('GÖRÜŞMECİ'), plan.reviewer],
      ]}
    />
  );
}

/**
 * Below the lg width the links get more padding, which makes them easier to hit with a finger.
 */
const REACHED = 'block w-fit py-1 underline-offset-4 hover:underline max-lg:py-2';

type ContactBoxProps = { name: string; account: AccountDocument };

/**
 * Makes no check of its own on whether the details may be shown. The caller must render it only at
 * a status that allows it, as the process area does.
 */
export const ContactBox = ({ name, account: { phone, email } }: ContactBoxProps) => (
  <section className="wrap-anywhere text-sm tabular-nums">
    <SectionHeader size="sm" title={tx('Aday İletişim Bilgileri')} className="mb-2!" />
    <p className="mb-0.5 font-semibold">{name}</p>
    {phone && (
      <a href={`tel:${phone}`} className={REACHED}>
        📞 {phone}
      </a>
    )}
    {email && (
      <a href={`mailto:${email}`} className={REACHED}>
        ✉️ {email}
      </a>
    )}
  </section>
);
