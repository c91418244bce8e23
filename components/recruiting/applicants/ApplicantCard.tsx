/*
 * Draws an applicant as a card that can be pressed as a whole. The status chip, the CV line, the
 * papers line and the counts are worked out first from the application and the account; the markup
 * then leaves out whatever came back empty. Small helpers below turn the account into text and the
 * score into a tone. The props are those of ApplicantRow, so the list can put either in the
 * other's place.
 */
import { MapPin, ShieldCheck } from 'lucide-react';
import { useId } from 'react';
import { Avatar } from '@/components/ui/Avatar';
import { Badge } from '@/components/ui/Badge';
import { PressLayer } from '@/components/ui/PressLayer';
import { tx, txk } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import { isVerified } from '@/services/applications/applicant';
import { cvLine } from '../cvLine';
import type { ApplicantRowProps } from './ApplicantRow';
import { countPapers } from './countPapers';
import type { SmartScore } from './smartScore';
import { applicantCardChip } from './statusChips';
import { VerifiedMark } from './VerifiedMark';

/** One applicant in the list of narrow windows. */
export function ApplicantCard({ applicant, score, onPress }: ApplicantRowProps) {
  const { application, account, name, position } = applicant;
  // The press layer is labelled by the element with this id, so a screen reader hears the
  // applicant's name and not the whole card. `useId` keeps it unique among many cards.
  const nameId = useId();
  // The label is drawn as it comes, whereas ApplicantRow passes the label of its own chip through
  // `tx`. The two chip functions can't be swapped without minding that.
  const chip = applicantCardChip(application.status);
  const cv = cvLine(account);
  const papers = papersLine(account);
  const counts = countsOf(account);
  // `score` is an object or undefined, so an applicant with 0 points still gets a chip.
  // Availability has three states: true and false each have a badge, and an unknown value shows
  // none.
  return (
    <article
      className={`relative rounded-2xl bg-card p-3.5 text-ink shadow-card ${isVerified(account) ? 'border-2 border-orange-400 dark:border-orange-500/70' : 'border border-line'}`}
    >
      <PressLayer onClick={onPress} aria-labelledby={nameId} />
      <div className="flex items-start gap-3">
        <Avatar name={name} photoURL={account.photoURL} size={48} quiet />
        <div className="min-w-0 flex-1">
          <div className="flex items-start gap-2">
            <h3 className="wrap-break-word min-w-0 flex-1 font-semibold text-body">
              <span id={nameId}>{name || tx('İsimsiz')}</span>
              {/* Stays on the line of the last word. */}
              <span className="whitespace-nowrap">
                {'\u00a0'}
                <VerifiedMark account={account} className="ml-0.5 inline size-4 align-[-.15em]" />
              </span>
            </h3>
            <Badge tone={chip.tone}>{chip.label}</Badge>
          </div>
          <div className="mt-0.5 flex items-start gap-2">
            <p className="min-w-0 flex-1 text-ink-sub text-sm">{tx(position)}</p>
            {score && <ScoreChip {...score} />}
          </div>
          <Standing applicant={applicant} />
        </div>
      </div>
      {(papers || cv) && (
        <div className="mt-2.5 space-y-0.5 text-caption text-ink-sub">
          {papers && <p>{papers}</p>}
          {cv && <p className="text-violet-700 dark:text-violet-300">✨ {cv}</p>}
        </div>
      )}
      {counts.length > 0 && (
        <ul className="mt-2.5 flex flex-wrap gap-1.5">
          {counts.map(([text, name, count]) => (
            <li key={name}>
              <Badge tag>{tx(text, { [name]: count })}</Badge>
            </li>
          ))}
        </ul>
      )}
    </article>
  );
}

/** Where somebody is, whether they could come, and what waits to be read. */
const Standing = ({ applicant: { account, application } }: Pick<ApplicantRowProps, 'applicant'>) => (
  <div className="mt-1.5 flex flex-wrap items-center gap-1.5 empty:hidden">
    {account.location && (
      <span className="mr-1 flex items-center gap-1 text-caption text-ink-sub">
        <MapPin aria-hidden className="size-3.5 shrink-0" />
        {account.location}
      </span>
    )}
    {account.availableForWork === true && (
      <Badge tone="ok" dot>
        {tx('Hazır')}
      </Badge>
    )}
    {account.availableForWork === false && <Badge>{tx('Gemide')}</Badge>}
    {account.gemiadamiData && (
      <Badge tone="orange" icon={ShieldCheck}>
        {tx('Doğrulanmış')}
      </Badge>
    )}
    {application.unreadCompany && (
      <Badge tone="danger" dot>
        {tx('Yeni Mesaj')}
      </Badge>
    )}
  </div>
);

/**
 * Five papers with two verified give "5 belge yüklendi · 2 doğrulandı"; with none verified the
 * second half is dropped. Without papers the result is an empty string, on which the card relies
 * to leave out the line.
 */
function papersLine(account: AccountDocument) {
  const { total, verified } = countPapers(account);
  if (!total) return '';
  const uploaded = `${total} ${tx('belge yüklendi')}`;
  return verified ? `${uploaded} ${tx('· {verified} doğrulandı', { verified })}` : uploaded;
}

/**
 * Each entry is a text, the name of its placeholder and the count. The name is used twice, to fill
 * in the text and as the React key, so it must differ between entries, even between the two that
 * both read "Sertifika".
 */
const countsOf = ({ gemiadamiData, documents = {}, certificates = [], skills = [] }: AccountDocument) => {
  // The `??` lets an account without this data pass, and the defaults then make both lists empty,
  // so their counts are 0.
  const { trainingCertificates = [], competences = [] } = gemiadamiData ?? {};
  const counts = [
    [
      txk('{trainingCertificatesSayisi} Sertifika'),
      'trainingCertificatesSayisi',
      trainingCertificates.length,
    ],
    [txk('{competencesSayisi} Yetkinlik'), 'competencesSayisi', competences.length],
    [txk('{listeSayisi} Belge'), 'listeSayisi', Object.keys(documents).length],
    [txk('{certificatesSayisi} Sertifika'), 'certificatesSayisi', certificates.length],
    [txk('{skillsSayisi} Yetenek'), 'skillsSayisi', skills.length],
  ] as const;
  // Zeros are dropped: 2 certificates and 0 skills leave one badge. If nothing is left, the card
  // draws no list at all.
  return counts.filter(([, , count]) => count > 0);
};

/**
 * Tested from the top down, so the order matters: 100 and more is violet, 85 fails that test and
 * is "ok", 60 is still "warn" and 59 is "danger". ApplicantRow has its own scale with other
 * colours.
 */
const scoreTone = (score: number) =>
  score >= 100 ? 'violet' : score >= 80 ? 'ok' : score >= 60 ? 'warn' : 'danger';

const ScoreChip = ({ score, grade }: SmartScore) => (
  <Badge tone={scoreTone(score)}>{tx('{grade} {score}p', { grade, score })}</Badge>
);
