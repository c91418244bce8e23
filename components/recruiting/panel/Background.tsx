/*
 * Lays out what an account says about a candidate as a grid of cards, each of which comes up only
 * when it has something to show. The main component takes the account apart and hands the pieces
 * to sections that decide for themselves whether to return null. Experience and languages first
 * pass through readers that give lists, while certificates come straight from the account. No
 * state is kept here; the one way out is a press on a certificate, which reports its name and then
 * opens its address.
 */
import type { ReactNode } from 'react';
import { Each } from '@/components/profile/cv/Each';
import { Fact } from '@/components/ui/figures/Fact';
import { tx } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import { openExternal } from '@/services/openExternal';
import { type ExperienceEntry, readExperience } from '@/utils/profile/experience';
import { spokenLanguages } from '@/utils/profile/spokenLanguages';
import { DetailCard } from './DetailCard';
import { Facts } from './Facts';
import { OpenableRow } from './OpenableRow';

type BackgroundProps = {
  account: AccountDocument;
  /** Tells the seafarer that a certificate was opened. */
  onOpened: (name: string) => void;
};

/** What the seafarer tells of schools, ships and skills. */
export function Background({ account, onOpened }: BackgroundProps) {
  // Education needs a school or a department to get a card. A degree or graduation year alone does
  // not bring it up, but both join as rows once the card is there.
  const { education, experience, summary, certificates } = account;
  // The sections return null rather than an empty card because the grid hides itself through
  // empty:hidden. A wrapper around them would keep the grid, and its place in the layout, even
  // with nothing inside. A last card left alone in its row spans the full width.
  return (
    <div className="grid gap-4 empty:hidden @min-[640px]:grid-cols-2 *:last:odd:col-span-full">
      {(education?.school || education?.department) && (
        <DetailCard title={tx('Eğitim Bilgileri')}>
          <Facts
            rows={[
              [tx('Okul'), education.school],
              [tx('Bölüm'), education.department],
              [tx('Derece'), education.degree],
              [tx('Mezuniyet'), education.graduationYear],
            ]}
          />
        </DetailCard>
      )}
      <Contracts experience={experience} />
      <Skills account={account} />
      {summary && (
        <DetailCard title={tx('Özet')}>
          <p className="whitespace-pre-line wrap-anywhere font-normal text-[15px]/6">{summary}</p>
        </DetailCard>
      )}
      <Certificates certificates={certificates} onOpened={onOpened} />
    </div>
  );
}

/**
 * Experience is stored either as a list or as a single record. The reader brings both to a list,
 * but the stored shape still picks the layout: a single record becomes labelled facts, a list
 * becomes one line per contract.
 */
function Contracts({ experience }: { experience: AccountDocument['experience'] }) {
  const contracts = readExperience(experience);
  // An empty result ends here, so the single-record branch below can read its fields from the
  // first entry without a further check.
  const [first] = contracts;
  if (!first) return null;
  // The test looks at the raw value, not at the list made from it. An array with one contract
  // therefore still gets the list layout and the plural title.
  if (!Array.isArray(experience))
    return (
      <DetailCard title={tx('İş Deneyimi')}>
        <Facts
          rows={[
            [tx('Son Şirket'), first.lastCompany],
            [tx('Pozisyon'), tx(first.position)],
            [tx('Süre'), first.duration],
          ]}
        />
      </DetailCard>
    );
  return (
    <DetailCard title={tx('İş Deneyimleri')}>
      <ul className="space-y-2.5 text-sm">
        {contracts.map((contract, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two contracts may read the same
          <Contract key={at} contract={contract} />
        ))}
      </ul>
    </DetailCard>
  );
}

/**
 * The company falls back to lastCompany and then to a dash, so the second line is never blank. The
 * position gets the same dash when its translation comes out empty.
 */
const Contract = ({
  contract: { position, duration, company, lastCompany },
}: {
  contract: ExperienceEntry;
}) => (
  <li>
    <p className="flex justify-between gap-3">
      <span className="wrap-anywhere min-w-0 font-semibold">{tx(position) || '-'}</span>
      {duration && <span className="shrink-0 tabular-nums">{tx('{duration} ay', { duration })}</span>}
    </p>
    <p className="wrap-anywhere font-normal text-ink-sub">{company || lastCompany || '-'}</p>
  </li>
);

function Skills({ account }: { account: AccountDocument }) {
  // An undefined list becomes an empty one, so the length can be read below.
  const { skills = [] } = account;
  const languages = spokenLanguages(account);
  // Either kind is enough for the card: no languages and three skills add up to 3, and only the
  // skills group is drawn. Language names and levels are translated, skills are shown as the
  // seafarer wrote them.
  if (languages.length + skills.length === 0) return null;
  return (
    <DetailCard title={tx('Yetenekler & Diller')}>
      <div className="space-y-3">
        {languages.length > 0 && (
          <Chips title={tx('Yabancı Diller:')}>
            <Each of={languages}>{({ name, level }) => <Fact>{`${tx(name)} ${tx(level)}`}</Fact>}</Each>
          </Chips>
        )}
        {skills.length > 0 && (
          <Chips title={tx('Yetenekler:')}>
            <Each of={skills}>{(skill) => <Fact>{skill}</Fact>}</Each>
          </Chips>
        )}
      </div>
    </DetailCard>
  );
}

const Chips = ({ title, children }: { title: string; children: ReactNode }) => (
  <div className="text-sm">
    <h4 className="mb-1.5 font-normal text-ink-sub">{title}</h4>
    <div className="flex flex-wrap gap-1.5">{children}</div>
  </div>
);

type CertificatesProps = Pick<AccountDocument, 'certificates'> & Pick<BackgroundProps, 'onOpened'>;

function Certificates({ certificates, onOpened }: CertificatesProps) {
  if (!certificates?.length) return null;
  // The name is reported before the address is opened, and the report is not waited for. Rows get
  // this handler only when they have an address.
  const open = (name: string, url: string) => {
    onOpened(name);
    openExternal(url);
  };
  return (
    <DetailCard
      title={tx('Ek Sertifikalar')}
      badge={tx('{certificatesSayisi} BELGE', { certificatesSayisi: certificates.length })}
    >
      <ul className="divide-y divide-line">
        {certificates.map((one, at) => {
          // A certificate is either a bare name or an object. A bare name is wrapped as { name },
          // which leaves url undefined, so its row is shown but cannot be pressed. The default
          // name applies to an object that has none.
          const { name = 'Ek Sertifika', url } = typeof one === 'string' ? { name: one } : one;
          return (
            <OpenableRow
              // biome-ignore lint/suspicious/noArrayIndexKey: two may have the same name
              key={at}
              title={name}
              onPress={url ? () => open(name, url) : undefined}
            />
          );
        })}
      </ul>
    </DetailCard>
  );
}
