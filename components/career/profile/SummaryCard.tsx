import { ProgressBar } from '@/components/ui/figures/ProgressBar';
import { WaveFoot } from '@/components/ui/WaveFoot';
import type { Profile } from '@/services/account/accountDocument';
import { initialOf } from '@/utils/text/initials';
import type { CareerProfileState } from './useCareerProfile';

const CHIP = 'rounded-full bg-sky-950/35 px-3 py-1 font-semibold text-[12.5px]/4.5';
const LABEL = 'Profil Tamamlanma';

type SummaryCardProps = { account: Profile; profile: CareerProfileState };

/** Whose profile it is and how far it has come. */
export function SummaryCard({ account: { name, position }, profile: { form, percent } }: SummaryCardProps) {
  const { skills, languages } = form;
  return (
    <section className="relative isolate overflow-hidden rounded-3xl bg-linear-160 from-[#0c4a6e] to-[#0369a1] p-5 text-white dark:from-[#082f49] dark:to-[#075985]">
      <WaveFoot />
      <div className="flex items-center gap-3.5">
        <span
          aria-hidden
          className="grid size-14 shrink-0 place-items-center rounded-full bg-white font-extrabold text-[22px] text-sky-800"
        >
          {initialOf(name || 'Kaptan')}
        </span>
        <div className="min-w-0">
          <h2 className="truncate font-extrabold text-[20px]/6.5 tracking-[-.3px]">{name || 'Kaptan'}</h2>
          <p className="text-[14px]/5 text-sky-50">{position || 'Pozisyon Belirsiz'}</p>
        </div>
      </div>
      <p className="mt-4 flex flex-wrap gap-2">
        <span className={CHIP}>{skills.length} Yetenek</span>
        <span className={CHIP}>{languages.length > 0 ? `${languages.length} Dil` : 'Dil Eklenmedi'}</span>
      </p>
      <p className="mt-5 flex items-baseline justify-between text-[13px]/5">
        {LABEL}
        <b className="font-extrabold text-[18px]/6 tabular-nums">%{percent}</b>
      </p>
      <ProgressBar value={percent} label={LABEL} tone="white" className="mt-1.5" />
    </section>
  );
}
