/*
 * Lays out the sixteen features in two groups, one for seafarers and one for companies, with a
 * horizon drawing between them. Both tables feed `FeatureText`, which turns a feature's number
 * into its title and description; the pictures are split off first and placed by `Features`
 * itself. In the first group each card has its picture on top, while in the second the presence of
 * a picture decides which of two layouts a cell gets.
 */
import {
  Activity,
  Bell,
  Bot,
  ClipboardList,
  Clock,
  FileText,
  Globe,
  ListFilter,
  type LucideIcon,
  Mic,
  Newspaper,
  Radar,
  RefreshCw,
  ShieldCheck,
  Ship,
  Sparkles,
  TrendingUp,
  Zap,
} from 'lucide-react';
import type { ReactNode } from 'react';
import { HorizonLine } from './drawings/HorizonLine';
import { GlobeScene, MorningScene, RanksScene, VerifiedScene, VoiceScene } from './drawings/scenes';
import { ExpiryNotice, PushNotice, UrgentPost } from './FeatureSamples';
import { Heading, Section } from './Section';
import { useText } from './useText';

type Feature = {
  /**
   * Part of the text keys: 7 reads `feat7_title` and `feat7_desc`. A further feature needs its
   * number in this union and both texts.
   */
  number: 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 15 | 16;
  icon: LucideIcon;
  filled?: boolean;
  /**
   * Without one, a seafarer card would show an empty strip above its text, while a company cell
   * takes the plain, narrow form.
   */
  picture?: ReactNode;
};

const FOR_SEAFARERS: Feature[] = [
  { number: 1, icon: Globe, picture: <GlobeScene /> },
  { number: 2, icon: ShieldCheck, picture: <VerifiedScene /> },
  { number: 3, icon: TrendingUp, picture: <RanksScene /> },
  { number: 4, icon: Clock, picture: <ExpiryNotice /> },
  { number: 5, icon: Newspaper, picture: <MorningScene /> },
  { number: 6, icon: Mic, picture: <VoiceScene /> },
];

/**
 * Order and number of rows fill the grid. At `lg` it has four columns: the eight plain cells make
 * two rows, and the two with pictures, each two columns wide, make the third. The grid's own
 * ground shows through the one-pixel gaps as lines, so a place left empty would show as a lighter
 * patch.
 */
const FOR_COMPANIES: Feature[] = [
  { number: 7, icon: Sparkles },
  { number: 8, icon: FileText },
  { number: 9, icon: Radar },
  { number: 10, icon: ListFilter },
  { number: 11, icon: Bot },
  { number: 12, icon: RefreshCw },
  { number: 13, icon: Activity },
  { number: 14, icon: ClipboardList },
  { number: 15, icon: Zap, filled: true, picture: <UrgentPost /> },
  { number: 16, icon: Bell, picture: <PushNotice /> },
];

export function Features() {
  const text = useText();
  // The backdrop of the company block reaches 10rem above and below it through `-inset-y-40`;
  // `isolate` on the block keeps the `-z-10` layer from dropping behind the grounds of the
  // elements around it.
  return (
    <Section id="ozellikler">
      <Heading title={text('why_title')}>{text('why_desc')}</Heading>
      <div className="grid gap-4 md:grid-cols-2 lg:grid-cols-3">
        {FOR_SEAFARERS.map(({ picture, ...feature }) => (
          <div
            key={feature.number}
            className="overflow-hidden rounded-3xl border border-white/10 bg-[#06101b]"
          >
            <div className="overflow-hidden bg-[linear-gradient(180deg,#0a2236,#06101b)] pt-5">{picture}</div>
            <FeatureText {...feature} className="relative border-white/8 border-t p-6" />
          </div>
        ))}
      </div>
      <HorizonLine />
      <div className="relative isolate">
        <div aria-hidden className="landing-deep absolute inset-x-0 -inset-y-40 -z-10" />
        <Heading
          title={text('why_companies_title')}
          above={
            <p className="mb-5 inline-flex min-h-8 items-center gap-2 rounded-full bg-blue-500/15 px-3.5 font-semibold text-blue-200 text-section">
              <Ship aria-hidden className="size-4" />
              {text('footer_companies')}
            </p>
          }
        >
          {text('why_companies_desc')}
        </Heading>
        <div className="grid grid-cols-1 gap-px overflow-hidden rounded-[28px] border border-white/10 bg-white/10 md:grid-cols-2 lg:grid-cols-4">
          {FOR_COMPANIES.map(({ picture, ...feature }) =>
            picture ? (
              <div
                key={feature.number}
                className="grid grid-cols-1 items-center gap-6 bg-[#0a1c3d] p-6 md:col-span-2 md:grid-cols-2 md:p-8 lg:max-xl:grid-cols-[1fr_240px] lg:max-xl:gap-4 lg:max-xl:p-5"
              >
                <FeatureText {...feature} />
                {picture}
              </div>
            ) : (
              <FeatureText key={feature.number} {...feature} className="bg-[#060d1c] p-6 md:p-7" />
            ),
          )}
        </div>
      </div>
    </Section>
  );
}

/**
 * `filled` paints the inside of the icon in its line colour; otherwise it stays an outline.
 * `className` carries padding and ground, and the wide company cell leaves it out because its
 * wrapper has them. The empty default keeps the word "undefined" out of the class string.
 */
function FeatureText({ number, icon: Icon, filled, className = '' }: Feature & { className?: string }) {
  const text = useText();
  return (
    <div className={`flex gap-4 cramped:flex-wrap md:block ${className}`}>
      <span className="grid size-11 shrink-0 place-items-center rounded-xl bg-sky-400/12 text-sky-300">
        <Icon aria-hidden className="size-5.5" strokeWidth={1.75} fill={filled ? 'currentColor' : 'none'} />
      </span>
      <div className="md:mt-5">
        <h3 className="text-balance text-h4">{text(`feat${number}_title`)}</h3>
        <p className="mt-2 text-pretty text-[15px]/6 text-slate-400">{text(`feat${number}_desc`)}</p>
      </div>
    </div>
  );
}
