/*
 * Renders the page's closing block: the brand with its social marks, one list of links per entry
 * of COLUMNS, and the rights line. The link lists are plain data, and the markup turns each entry
 * into a labelled nav. Titles and most labels are text keys that go through useText during render,
 * so they change with the chosen language, while paths stay the same in both.
 */
import { Ship } from 'lucide-react';
import { Link } from '@/router';
import type { LandingTextKey } from './landingTexts';
import { useText } from './useText';

/**
 * The label comes from `key` or `fixed`. When both are set, `key` wins; when neither is set, the
 * link renders without any words, and the type does not forbid that. `fixed` labels read the same
 * in every language.
 */
type FooterLink = { href: string; key?: LandingTextKey; fixed?: string };

/**
 * Within one column each `href` must be unique, because it is the React key of its list item;
 * titles must differ between columns for the same reason. The wide grid has five tracks, one for
 * the brand and four for these columns, so a fifth entry would wrap onto a second row unless the
 * template grows too.
 */
const COLUMNS: { title: LandingTextKey; links: FooterLink[] }[] = [
  {
    title: 'footer_company',
    links: [
      { key: 'footer_about', href: '/hakkimizda' },
      { key: 'footer_blog', href: '/blog' },
      { key: 'footer_help', href: '/yardim' },
      { fixed: 'Basın Kiti', href: '/basin-kiti' },
    ],
  },
  {
    title: 'footer_services',
    links: [
      { key: 'footer_seafarers', href: '/denizciler' },
      { key: 'footer_companies', href: '/firmalar' },
      { key: 'footer_ai', href: '/ai-eslestirme' },
      { key: 'footer_certs', href: '/sertifika-yonetimi' },
      { fixed: 'AI Şeffaflık', href: '/ai-seffaflik' },
    ],
  },
  {
    title: 'footer_legal',
    links: [
      { key: 'footer_privacy', href: '/gizlilik' },
      { key: 'footer_terms', href: '/kullanim-sartlari' },
      { key: 'footer_kvkk', href: '/kvkk' },
      { key: 'footer_cookie', href: '/cerez-politikasi' },
    ],
  },
  { title: 'footer_contact', links: [{ key: 'footer_contact', href: '/iletisim' }] },
];

/**
 * `mark` is what the visitor sees; `name` is what a screen reader announces, and also the React
 * key.
 */
const SOCIAL = [
  { mark: 'in', name: 'LinkedIn' },
  { mark: 'IG', name: 'Instagram' },
  { mark: 'X', name: 'X' },
];

export function Footer() {
  const text = useText();
  return (
    <footer className="mx-auto max-w-328 px-5 pt-24 pb-26 md:px-8 md:pt-32 md:pb-10">
      <div className="grid grid-cols-2 gap-x-8 gap-y-12 md:grid-cols-[1.7fr_1fr_1.2fr_1.2fr_.8fr]">
        <div className="col-span-2 md:col-span-1">
          <p className="flex items-center gap-2.5 font-extrabold text-h3">
            <Ship aria-hidden className="size-7 text-sky-400" />
            KELDO
          </p>
          <p className="mt-4 max-w-80 text-pretty text-slate-400 text-sm">{text('hero_desc')}</p>
          <div className="mt-6 flex gap-2">
            {SOCIAL.map(({ mark, name }) => (
              // biome-ignore lint/a11y/useValidAnchor: the operator's pages are not known yet
              <a
                key={name}
                href="#"
                aria-label={name}
                onClick={(event) => event.preventDefault()}
                className="grid size-11 place-items-center rounded-xl border border-white/12 font-bold text-section text-slate-200 hover:border-white/30 hover:text-white"
              >
                {mark}
              </a>
            ))}
          </div>
        </div>
        {COLUMNS.map(({ title, links }) => (
          <nav key={title} aria-label={text(title)}>
            <h3 className="font-semibold text-sm">{text(title)}</h3>
            <ul className="mt-3 text-slate-400 text-sm">
              {links.map(({ href, key, fixed }) => (
                <li key={href}>
                  <Link href={href} className="inline-block py-2 hover:text-white">
                    {key ? text(key) : fixed}
                  </Link>
                </li>
              ))}
            </ul>
          </nav>
        ))}
      </div>
      <p className="mt-14 border-white/10 border-t pt-8 text-center text-slate-400 text-section font-normal!">
        {text('footer_rights')}
      </p>
    </footer>
  );
}
