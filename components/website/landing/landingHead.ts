/*
 * Puts together the page title, meta tags, canonical address and structured data of the landing
 * page as one constant. Everything is computed once when the module loads, from the operator's
 * details and the configured web address, so nothing here reacts to the visitor or to a later
 * change of settings. The smaller constants feed the three structured data objects and the
 * exported tags, which keeps name, address and picture the same in all of them.
 */
import { operator } from '@/components/website/operator';
import type { HeadTags } from '@/router/head';
import { addresses } from '@/services/settings';
import { VOCABULARY } from '@/utils/structuredData';

/**
 * Goes into the structured data, the author and the site name. The titles spell the brand out
 * themselves and do not change with it.
 */
const NAME = 'Keldo Kariyer';
/**
 * Shared by the page title and the Open Graph title; the Twitter title is a shorter text of its
 * own.
 */
const TITLE = 'Keldo | Denizcilik İş İlanları – Gemi Adamı Kariyer Platformu';
/**
 * Paths are appended with their own leading slash, so the configured address must not end in one,
 * or the canonical address would end in two.
 */
const url = addresses.webApp;
/**
 * One image serves as the logo and as the preview picture for both Open Graph and Twitter.
 */
const picture = `${url}/assets/images/icon.png`;

/**
 * Joined with commas into one meta tag, so an entry must not contain a comma itself.
 */
const KEYWORDS = [
  'denizcilik iş ilanları',
  'gemide iş ilanları',
  'gemi iş ilanları',
  'gemi adamı iş bulma',
  'gemide nasıl iş bulurum',
  'yakın yol makine zabiti iş ilanları',
  'uzakyol vardiya zabiti iş ilanları',
  'gemi kaptanı iş ilanları',
  'gemi makineleri işletme mühendisi',
  'seafarer jobs Turkey',
  'maritime jobs Turkey',
  'seafarer jobs',
  'keldo',
  operator.handle,
];

/**
 * Each of the three objects carries its own context because they go into jsonLd as separate
 * entries, not as one graph.
 */
const organization = {
  '@context': VOCABULARY,
  '@type': 'Organization',
  name: NAME,
  alternateName: 'Keldo Videvida',
  url,
  logo: picture,
  description:
    'Denizcilik sektöründe gemi adamları ve armatörleri buluşturan yapay zeka destekli kariyer platformu.',
  foundingLocation: operator.foundingPlace,
  sameAs: operator.socialAddresses,
};

/**
 * The braces around search_term_string have no dollar sign: they stay in the text as a placeholder
 * for the search engine to fill. The name must match the one in query-input, and the jobs page
 * must take its search from q.
 */
const webSite = {
  '@context': VOCABULARY,
  '@type': 'WebSite',
  name: NAME,
  url,
  potentialAction: {
    '@type': 'SearchAction',
    target: { '@type': 'EntryPoint', urlTemplate: `${url}/jobs?q={search_term_string}` },
    'query-input': 'required name=search_term_string',
  },
};

const employmentAgency = {
  '@context': VOCABULARY,
  '@type': 'EmploymentAgency',
  name: NAME,
  url,
  description:
    'Denizcilik sektöründe kaptan, güverte zabiti, makine mühendisi ve diğer gemi adamı pozisyonları için iş ilanları.',
  areaServed: { '@type': 'Country', name: 'Turkey' },
  knowsAbout: ['Maritime Jobs', 'Seafarer Employment', 'Ship Captain Jobs', 'Marine Engineer Jobs'],
};

/** Turkish whatever language the visitor reads the page in. */
export const LANDING_HEAD: HeadTags = {
  title: TITLE,
  meta: {
    description:
      "Türkiye'nin denizcilik kariyer platformu Keldo ile kaptan, güverte ve makine mühendisi iş ilanlarını keşfet. Yapay zeka destekli eşleştirme ile yüzlerce aktif ilan.",
    keywords: KEYWORDS.join(', '),
    author: NAME,
    robots: 'index, follow',
    'og:url': `${url}/`,
    'og:type': 'website',
    'og:title': TITLE,
    'og:description':
      "Her gün artan ilanlar ve yapay zeka eşleştirmesi. Türkiye'nin öncü denizcilik kariyer platformu.",
    'og:image': picture,
    'og:locale': 'tr_TR',
    'og:site_name': NAME,
    'twitter:card': 'summary_large_image',
    'twitter:title': 'Keldo | Denizcilik İş İlanları',
    'twitter:description':
      'Kaptan, mühendis, güverte zabiti iş ilanları. Yapay zeka destekli denizcilik kariyer platformu.',
    'twitter:image': picture,
  },
  canonical: `${url}/`,
  jsonLd: [organization, webSite, employmentAgency],
};
