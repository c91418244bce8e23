/*
 * Explains the service as an ordered list of four steps under a heading. The component first
 * builds the steps from translated texts, since their wording depends on the language, and then
 * maps them to list items. The last step needs a sentence with a bold word inside, so it is put
 * together separately as `agreement`. The course with its ship is decoration: it is hidden from
 * screen readers and appears from the medium width upwards.
 */
import { Brain, Handshake, MousePointerClick, UserPlus } from 'lucide-react';
import type { ReactNode } from 'react';
import { Heading, Section } from './Section';
import { useLandingLanguage, useText } from './useText';

/** A course on a chart: four marks, and a ship that passes them as the visitor scrolls. */
export function HowItWorks() {
  const text = useText();
  // Needed besides `text`, because the end of the last sentence differs in grammar between the two
  // languages.
  const isTurkish = useLandingLanguage() === 'tr';
  // In Turkish the words ' ile çık.' follow the bold name; in English a full stop is enough. JSX
  // drops the line break after `</b>`, so the Turkish ending brings its own leading space, while
  // the full stop sits directly against the name.
  const agreement: ReactNode = (
    <>
      {text('step3_desc')} <b className="font-semibold text-white">{text('step3_keldo')}</b>
      {isTurkish ? ' ile çık.' : '.'}
    </>
  );
  // The badge is a label and the React key, not a position: '2.5' is the third item. Badges must
  // therefore stay unique. The wide layout has four columns, one per step.
  const steps = [
    { badge: '1', icon: UserPlus, title: text('step1_title'), body: text('step1_desc') },
    { badge: '2', icon: MousePointerClick, title: text('step2_title'), body: text('step2_desc') },
    { badge: '2.5', icon: Brain, title: text('step25_title'), body: text('step25_desc') },
    { badge: '3', icon: Handshake, title: text('step3_title'), body: agreement },
  ];
  // The id is the target of the first button in NavigationBar; if it changes here, SECTIONS there
  // must change too.
  return (
    <Section id="nasil">
      <div aria-hidden className="landing-chart absolute inset-x-0 top-10 -bottom-24 -z-10" />
      <Heading title={text('how_title')}>{text('how_desc')}</Heading>
      <div className="relative">
        <div aria-hidden className="landing-course absolute inset-x-0 top-10 hidden md:block">
          <div className="landing-course-ship">
            <svg viewBox="0 0 40 26" className="w-10" aria-hidden="true">
              <path d="M1 14h38c-1 6-4 9-7 11H8c-4-2-6-6-7-11z" fill="#fff" />
              <path d="M7 5h7v8H7z" fill="#fff" />
              <path d="M16 8h6v5h-6zM30 8h5v5h-5z" fill="#f97316" />
              <path d="M23 6h6v7h-6z" fill="#7dd3fc" />
            </svg>
          </div>
        </div>
        <ol className="grid gap-10 md:grid-cols-4 md:gap-8">
          {steps.map(({ badge, icon: Icon, title, body }) => (
            <li key={badge} className="landing-mark relative flex gap-5 md:block">
              <span className="relative grid size-20 shrink-0 place-items-center rounded-3xl border border-sky-300/25 bg-[#0a2338] text-sky-200">
                <Icon aria-hidden className="size-8" strokeWidth={1.5} />
                <span className="absolute -top-2 -right-2 grid min-h-7 min-w-7 place-items-center rounded-full bg-white px-2 font-extrabold text-slate-950 text-caption tabular-nums">
                  {badge}
                </span>
              </span>
              <div>
                <h3 className="text-h3 md:mt-7 md:max-lg:text-h4">{title}</h3>
                <p className="mt-2 text-pretty text-slate-400">{body}</p>
              </div>
            </li>
          ))}
        </ol>
      </div>
    </Section>
  );
}
