import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { CvUploadCard } from '@/components/documents/CvUploadCard';
import { Button } from '@/components/ui/Button';
import type { Profile } from '@/services/account/accountDocument';
import type { CvCard } from '@/utils/profile/profileAddresses';
import { WIDE_COLUMN } from '../column';
import { CertificatesCard } from './CertificatesCard';
import { EducationCard } from './EducationCard';
import { EducationRecordsCard } from './EducationRecordsCard';
import { ExperienceCard } from './ExperienceCard';
import { GoalCard } from './GoalCard';
import { LanguagesCard } from './LanguagesCard';
import { RegistryCard } from './registry/RegistryCard';
import type { RegistryQuery } from './registry/useRegistryQuery';
import { SkillsCard } from './SkillsCard';
import { SummaryCard } from './SummaryCard';
import { UnshownEntries } from './UnshownEntries';
import type { CareerProfileState } from './useCareerProfile';
import type { CertificateUpload } from './useCertificateUpload';
import type { ProfileStoring } from './useProfileStoring';

export type CareerProfileFormProps = {
  account: Profile;
  profile: CareerProfileState;
  /** To be brought into view. */
  card?: string;
  onCardSeen: () => void;
  storing: ProfileStoring;
  registry: RegistryQuery;
  certificateUpload: CertificateUpload;
};

const CARDS = 'min-w-0 space-y-4 lg:space-y-5';

/** Who I am and what is proven at the left, what I tell myself at the right; on phones one after the other. */
export function CareerProfileForm({
  account,
  profile,
  storing: { store, save, isSaving },
  registry,
  certificateUpload,
  card,
  onCardSeen,
}: CareerProfileFormProps) {
  const cards = useRef<HTMLDivElement>(null);
  const seen = useEffectEvent(onCardSeen);
  useEffect(() => {
    if (!card) return;
    const found = [...cards.current!.querySelectorAll<HTMLElement>('[data-card]')];
    found.find(({ dataset }) => dataset.card === card)?.scrollIntoView({ block: 'start' });
    seen();
  }, [card]);
  const { form, edit } = profile;
  const { skills, experience, education, languages, certificates, goal, summary } = form;
  const records = account.gemiadamiData?.educationRecords ?? [];
  return (
    <div className="min-h-0 flex-1 scroll-pb-(--foot) overflow-y-auto scroll-gutter footless:flex-none footless:overflow-visible">
      <div
        ref={cards}
        className={`grid items-start gap-4 pt-1 pb-(--foot,32px) lg:grid-cols-[348px_minmax(0,1fr)] lg:gap-5 lg:pb-0 xl:grid-cols-[380px_minmax(0,1fr)] [&_input]:text-ellipsis max-md:[:where(&)_:is(input,textarea)]:placeholder:text-sm ${WIDE_COLUMN}`}
      >
        <div className={`${CARDS} lg:pb-8`}>
          <SummaryCard account={account} profile={profile} />
          <Place of="registry">
            <RegistryCard account={account} profile={profile} registry={registry} />
          </Place>
          <CvUploadCard uid={account.uid} documents={account.documents} />
          {records.length > 0 && <EducationRecordsCard records={records} />}
        </div>
        <div className={CARDS}>
          <UnshownEntries account={account} />
          <Place of="certificates">
            <CertificatesCard certificates={certificates} store={store} file={certificateUpload} />
          </Place>
          <Place of="experience">
            <ExperienceCard experience={experience} store={store} />
          </Place>
          <Place of="education">
            <EducationCard education={education} edit={edit} />
          </Place>
          <Place of="goal">
            <GoalCard goal={goal} summary={summary} edit={edit} />
          </Place>
          <Place of="skills">
            <SkillsCard skills={skills} store={store} />
          </Place>
          <LanguagesCard languages={languages} store={store} />
          <div className="lg:sticky lg:bottom-0 lg:-mx-2 lg:bg-linear-to-t lg:from-70% lg:from-canvas lg:to-transparent lg:px-2 lg:pt-8 lg:pb-5">
            <Button size="lg" busy={isSaving} onClick={save} className="w-full">
              Değişiklikleri Kaydet
            </Button>
          </div>
        </div>
      </div>
    </div>
  );
}

/** Where an address may lead. */
const Place = ({ of, children }: { of: CvCard; children: ReactNode }) => (
  <div data-card={of} className="scroll-mt-3">
    {children}
  </div>
);
