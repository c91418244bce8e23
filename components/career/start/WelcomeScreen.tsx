/*
 * Draws what stands in the place of an empty conversation: a greeting by first name, the state of
 * the job market, and four tiles that start the usual requests. Nothing is loaded or kept here.
 * The account and the market figures come in as props, and either may still be null. Each tile
 * hands its press to one of the callbacks, so what is then asked of the mentor is decided by the
 * caller.
 */
import './welcome.css';
import { Compass, FileText, Mic, Sparkles } from 'lucide-react';
import type { ReactNode } from 'react';
import { Card } from '@/components/ui/Card';
import { WaveFoot } from '@/components/ui/WaveFoot';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { MarketSnapshot } from '@/services/career/marketSnapshot';

type WelcomeScreenProps = {
  user: AccountDocument | null;
  /**
   * Null leaves an empty box where the figures go; the tiles work without it.
   */
  marketSnapshot: MarketSnapshot | null;
  onJobMatch: () => void;
  onSalaryAnalysis: () => void;
  onMockInterview: () => void;
  onCvCoach: () => void;
};

/** Above an empty conversation: who answers here, what the job market looks like, what to ask for. */
export function WelcomeScreen({ user, marketSnapshot, ...actions }: WelcomeScreenProps) {
  // " Ali Veli " is trimmed and split into "Ali" and "Veli", so the greeting says "Kaptan Ali".
  // Without the trim, the leading space would make the first part empty. No user or no name gives
  // undefined, and the greeting falls back to "Kaptanım".
  const [first] = user?.name?.trim().split(' ') ?? [];
  return (
    <>
      <section className="relative isolate flex flex-col overflow-hidden rounded-3xl bg-linear-160 from-[#0c4a6e] to-[#0369a1] p-5 text-white dark:from-[#082f49] dark:to-[#075985]">
        <WaveFoot className="h-32" />
        <div className="flex items-center gap-4">
          <span className="relative isolate grid size-11 shrink-0 place-items-center rounded-full bg-white text-sky-700 lg:size-13">
            <i aria-hidden className="mentor-halo absolute inset-0 -z-10 rounded-full bg-white" />
            <Sparkles aria-hidden className="size-5.5" />
          </span>
          <h1 className="font-extrabold text-[22px]/7 tracking-[-.4px] lg:text-[26px]/8">Keldo AI Mentor</h1>
        </div>
        <p className="mt-3.5 text-pretty text-[14.5px]/[21px] lg:text-[15px]/[22px]">
          Denizcilik kariyerinin pusulası. İlan, maaş, mülakat ve CV — hepsi tek rotada. Nasıl yardımcı
          olayım, {first ? `Kaptan ${first}` : 'Kaptanım'}?
        </p>
        {/* The figures take their room before they come: nothing under them moves then. */}
        {marketSnapshot ? <Market {...marketSnapshot} /> : <div className="h-24.75" />}
      </section>
      <section className="flex flex-col">
        <h2 className="mb-2.5 text-ink-sub text-section">Ne yapabilirim?</h2>
        <div className="grid flex-1 auto-rows-fr grid-cols-2 gap-2.5">
          <Tile
            icon={<Compass aria-hidden />}
            title="İlan Eşleştir"
            line="Rütbene uygun aktif ilanlar"
            onClick={actions.onJobMatch}
          />
          <Tile
            icon="💰"
            title="Maaş Analizi"
            line="Pozisyonunun güncel bandı"
            onClick={actions.onSalaryAnalysis}
          />
          <Tile
            icon={<Mic aria-hidden />}
            title="Mülakat Provası"
            line="AI ile gerçekçi simülasyon"
            onClick={actions.onMockInterview}
          />
          <Tile
            icon={<FileText aria-hidden />}
            title="CV Koçu"
            line="Profilini işverene göre ayarla"
            onClick={actions.onCvCoach}
          />
        </div>
      </section>
    </>
  );
}

/**
 * Its height must stay equal to the `h-24.75` box that holds its place. At the usual 16px root
 * both are 99px: 16 padding, 1 border, 12 padding, 16 for the heading line, 8 margin, then 28 and
 * 18 for a figure and its label. Whoever changes one of these has to change the box too.
 */
const Market = ({ totalJobs, freshJobs, totalCompanies }: MarketSnapshot) => (
  <div className="mt-auto pt-4">
    <p className="flex items-center justify-between border-white/25 border-t pt-3 text-[12px]/4">
      <b className="font-semibold">◐ Pazar Görünümü</b>
      <span>Tüm Pazar</span>
    </p>
    <dl className="mt-2 grid grid-cols-3">
      <Figure label="Aktif İlan" value={totalJobs} />
      <Figure label="Bugün Yeni" value={freshJobs} />
      <Figure label="Firma" value={totalCompanies} />
    </dl>
  </div>
);

/**
 * The label comes first in the markup, as a `dl` wants it, and the reversed column puts the number
 * above it. A count left undefined shows as 0, while null would not get the default. The Turkish
 * locale writes 12345 as 12.345.
 */
const Figure = ({ label, value = 0 }: { label: string; value?: number }) => (
  <div className="flex flex-col-reverse justify-end">
    <dt className="text-[12px]/4.5">{label}</dt>
    <dd className="font-extrabold text-[24px]/7 tabular-nums tracking-[-.6px]">
      {value.toLocaleString('tr')}
    </dd>
  </div>
);

type TileProps = { icon: ReactNode; title: string; line: string; onClick: () => void };

/**
 * The icon is hidden from screen readers because `title` already names the card. An svg is sized
 * by the `[&>svg]` rule, an emoji by the font size, so either can be passed.
 */
const Tile = ({ icon, title, line, onClick }: TileProps) => (
  <Card padding="none" label={title} onClick={onClick} className="p-3.5 lg:p-4">
    <span
      aria-hidden
      className="grid size-9 place-items-center rounded-xl bg-blue-100/80 text-[18px]/none text-blue-700 dark:bg-blue-500/15 dark:text-blue-300 [&>svg]:size-5"
    >
      {icon}
    </span>
    <h3 className="mt-2.5 font-bold text-[15px]/5">{title}</h3>
    <p className="mt-0.5 text-[12.5px]/4.5 text-ink-sub">{line}</p>
  </Card>
);
