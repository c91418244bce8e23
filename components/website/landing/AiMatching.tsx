/*
 * Presents the matching feature in two parts: numbered steps, then a panel of sample vacancies
 * with their match scores. The steps and vacancies come from two constant tables; nothing is
 * fetched or calculated here. Step titles pass through `useText`, while ranks, firms and salaries
 * are printed as they stand in the table. The heading of the panel reuses the text of the third
 * step, so a change to `ai_step3` shows in both places.
 */
import { Anchor, Brain, CircleCheck } from 'lucide-react';
import { Logo } from '@/components/ui/Logo';
import { DayShip } from './drawings/DayShip';
import kutup from './pictures/kutup.svg';
import poyraz from './pictures/poyraz.svg';
import pruva from './pictures/pruva.svg';
import { Heading, Section } from './Section';
import { useText } from './useText';

/**
 * `title` is a text key, not the text itself. The step's number comes from its position, index 0
 * giving Step 1, so reordering the rows renumbers them. `as const` keeps the keys as literal types
 * rather than plain strings.
 */
const STEPS = [
  { title: 'ai_step1', icon: CircleCheck },
  { title: 'ai_step2', icon: Brain },
  { title: 'ai_step3', icon: Anchor },
] as const;

/**
 * `match` is a bare number and the card adds the percent sign, so 95 becomes 95%, whereas `salary`
 * is already formatted text. `ship` is spread into `DayShip` as props: the first row gives the
 * cargo alone and leaves hull, sky and sea to the drawing. `rank` is the list key, so no two rows
 * may share one.
 */
const MATCHES = [
  {
    rank: 'Uzak Yol Kaptanı',
    firm: 'Pruva Denizcilik',
    logo: pruva,
    match: 95,
    salary: '$8,500',
    ship: { cargo: 'containers' },
  },
  {
    rank: 'Baş Zabit',
    firm: 'Poyraz Tanker',
    logo: poyraz,
    match: 88,
    salary: '$7,200',
    ship: { cargo: 'pipes', hull: '#7f2d24', sky: '#fed7aa', sea: '#60a5fa' },
  },
  {
    rank: 'Master Mariner',
    firm: 'Kutup Yıldızı Denizcilik',
    logo: kutup,
    match: 82,
    salary: '$9,100',
    ship: { cargo: 'cranes', hull: '#1f2937', sky: '#cbd5e1', sea: '#7dd3fc' },
  },
] as const;

export function AiMatching() {
  const text = useText();
  // On each match card `isolate` opens a stacking context, so the ship at `-z-10` lies above the
  // white ground but below the text. Without it the ship could slip behind the card.
  return (
    <Section>
      <Heading
        title={text('ai_title')}
        above={
          <p className="mb-5 inline-flex min-h-8 items-center gap-2 rounded-full bg-violet-500/20 px-3.5 font-semibold text-section text-violet-200">
            <Brain aria-hidden className="size-4" />
            AI Powered
          </p>
        }
      >
        {text('ai_desc')}
      </Heading>
      <ol className="grid gap-3 md:grid-cols-3 md:gap-4">
        {STEPS.map(({ title, icon: Icon }, at) => (
          <li
            key={title}
            className="flex items-center gap-4 rounded-3xl border border-white/10 bg-[#0c0b1e] p-5 md:max-lg:flex-col md:max-lg:items-start"
          >
            <span className="grid size-13 shrink-0 place-items-center rounded-2xl bg-violet-500/20 text-violet-200">
              <Icon aria-hidden className="size-6" strokeWidth={1.75} />
            </span>
            <div>
              <p className="text-section text-violet-300">Step {at + 1}</p>
              <h3 className="text-h4">{text(title)}</h3>
            </div>
          </li>
        ))}
      </ol>
      <div className="landing-matches mt-4 rounded-[32px] border border-white/10 p-5 lg:p-8">
        <h3 className="flex items-center gap-3 text-h3">
          <Brain aria-hidden className="size-6 text-violet-300" />
          {text('ai_step3')}
        </h3>
        <ul className="mt-6 grid gap-4 md:grid-cols-3">
          {MATCHES.map(({ rank, firm, logo, match, salary, ship }) => (
            <li
              key={rank}
              className="relative isolate flex flex-col overflow-hidden rounded-card bg-white p-5 text-slate-900 [--line:#e4e9f0] md:max-lg:p-4"
            >
              <DayShip
                {...ship}
                className="landing-fade absolute -top-4 -right-14 -z-10 w-72 md:max-lg:-right-28"
              />
              <Logo src={logo} size="md" />
              <h4 className="mt-14 text-h4">{rank}</h4>
              <p className="text-slate-600 text-sm">{firm}</p>
              <p className="mt-4 flex items-center justify-between gap-2 border-slate-200 border-t pt-4">
                <span className="whitespace-nowrap rounded-full bg-emerald-100 px-2.5 py-1 font-semibold text-caption text-emerald-800 tabular-nums">
                  {match}% {text('ai_match')}
                </span>
                <b className="text-h3 tabular-nums md:max-lg:text-h4">{salary}</b>
              </p>
              <button
                type="button"
                className="press mt-4 min-h-11 rounded-xl bg-blue-50 font-semibold text-blue-700 text-sm hover:bg-blue-100"
              >
                {text('ai_apply')}
              </button>
            </li>
          ))}
        </ul>
      </div>
    </Section>
  );
}
