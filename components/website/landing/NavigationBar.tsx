/*
 * Renders the bar above the scrolling area: logo, jumps to sections, language switch, and the
 * links to sign in and register. It keeps no state of its own; the language comes in from
 * LandingPage, and a click on the switch only calls `onSwitch`. The jumps look up their target by
 * id at the moment of the click, so before the lower part is mounted they find nothing and do
 * nothing.
 */
import { ArrowRight, Languages } from 'lucide-react';
import { appIconAsset } from '@/components/ui/appIconAsset';
import { Link } from '@/router';
import { type LandingLanguage, useText, useWayIn } from './useText';

type NavigationBarProps = { language: LandingLanguage; onSwitch: () => void };

/**
 * Each id must equal the id of a section on the page, such as 'nasil' in HowItWorks and 'yorumlar'
 * in Reviews. `text` is a key and gets translated, while `label` is fixed Turkish.
 */
const SECTIONS = [
  { id: 'nasil', text: 'nav_how', label: 'Nasıl Çalışır bölümüne git' },
  { id: 'ozellikler', text: 'nav_features', label: 'Özellikler bölümüne git' },
  { id: 'yorumlar', text: 'nav_reviews', label: 'Yorumlar bölümüne git' },
  { id: 'blog', text: 'nav_blog', label: 'Blog bölümüne git' },
] as const;

/**
 * Indexed by the current language, but describes the one to switch to: 'tr' gives 'EN' and 'Switch
 * to English'. The label is thus readable to the person who needs it.
 */
const OTHER_LANGUAGE = {
  tr: { code: 'EN', label: 'Switch to English' },
  en: { code: 'TR', label: 'Türkçeye geç' },
};

/**
 * Sets no display value on purpose of its users: each adds `flex` or `hidden sm:flex`, and a
 * display class in here would compete with theirs.
 */
const QUIET =
  'press min-h-10 items-center whitespace-nowrap rounded-xl px-1.5 font-medium text-slate-300 text-sm hover:bg-white/8 hover:text-white lg:px-3.5';

/** The scroll area decides whether it glides there: not for visitors who want calm. */
const scrollTo = (id: string) => document.getElementById(id)?.scrollIntoView();

export function NavigationBar({ language, onSwitch }: NavigationBarProps) {
  const text = useText();
  const wayIn = useWayIn();
  const other = OTHER_LANGUAGE[language];
  // With the section jumps hidden on narrow screens, `ml-auto` on the language switch pushes the
  // right-hand group to the edge; from the medium width the nav's own auto margins do that.
  return (
    <header className="relative z-10 border-white/8 border-b pt-[env(safe-area-inset-top)]">
      <div className="mx-auto flex min-h-18 max-w-328 items-center gap-1.5 px-5 lg:gap-3 md:px-8">
        <img
          src={appIconAsset.uri}
          alt="Keldo Videvida logosu"
          width={40}
          height={40}
          fetchPriority="high"
          className="landing-logo size-10 rounded-xl object-contain ring-1 ring-white/15"
        />
        <span className="hidden font-extrabold text-[18px] tracking-[.02em] sm:block">KELDO</span>
        <nav className="mx-auto hidden md:flex">
          {SECTIONS.map(({ id, text: key, label }) => (
            <button
              key={id}
              type="button"
              aria-label={label}
              onClick={() => scrollTo(id)}
              className={`${QUIET} flex`}
            >
              {text(key)}
            </button>
          ))}
        </nav>
        <button
          type="button"
          aria-label={other.label}
          onClick={onSwitch}
          className={`${QUIET} touch ml-auto flex gap-1.5 md:ml-0`}
        >
          <Languages aria-hidden className="size-4" />
          {other.code}
        </button>
        <Link {...wayIn('/login')} className={`${QUIET} hidden sm:flex`}>
          {text('nav_login')}
        </Link>
        <Link
          {...wayIn('/register')}
          className="press touch ml-1 inline-flex min-h-10 shrink-0 items-center gap-1.5 whitespace-nowrap rounded-xl bg-white px-3.5 font-semibold text-slate-950 text-sm hover:bg-sky-100"
        >
          {text('nav_start')}
          <ArrowRight aria-hidden className="size-4" />
        </Link>
      </div>
    </header>
  );
}
