/*
 * Holds the default head data of the site: title, description, preview tags for shared links, and
 * structured data that describes the website and the organization. Addresses are built from the
 * configured web address, so the picture, the site and the search target follow that one setting.
 * In the search action the name in braces in the target must stay the same as the name in
 * 'query-input', since that is how a reader of the data knows where the search words go.
 */
import type { HeadTags } from '@/router/head';
import { addresses } from '@/services/settings';
import { VOCABULARY } from '@/utils/structuredData';

/**
 * A full address and not a path, because link previews are fetched from outside the page. It
 * serves both preview pictures and the organization's logo.
 */
const picture = `${addresses.webApp}/assets/images/icon.png`;

/** What every page tells search engines and link previews unless it has words of its own. */
export const ROOT_HEAD: HeadTags = {
  level: 0,
  title: 'Denizcilik Kariyer ve Filo Yönetim Platformu - Keldo Videvida',
  meta: {
    description:
      "Keldo - Yapay zeka destekli denizcilik kariyer ve filo yönetim platformu. Kaptan, mühendis ve gemi adamı ilanlarına hemen ulaşın rotanızı Keldo'da çizin.",
    keywords:
      'denizci iş ilanları, kaptan iş ilanı, gemici, denizcilik firmaları, stcw, gemiadamı, keldo platform',
    author: 'Keldo',
    robots: 'index, follow',
    'og:title': 'Keldo | Denizcilik Kariyer ve Filo Yönetim Platformu',
    'og:description':
      'Keldo ile denizcilik sektöründe yapay zeka destekli iş bulma ve personel eşleştirme deneyimini yaşayın.',
    'og:type': 'website',
    'og:site_name': 'Keldo Videvida',
    'og:image': picture,
    'twitter:image': picture,
    'twitter:card': 'summary_large_image',
    'twitter:title': 'Keldo | Denizcilik Kariyer Platformu',
    'twitter:description':
      'Denizcilik kariyerinize hız katın. Gemi adamı ilanları ve filo yönetimi bir arada.',
  },
  jsonLd: {
    '@context': VOCABULARY,
    '@graph': [
      {
        '@type': 'WebSite',
        name: 'Keldo | Denizcilik Kariyer Ağı',
        url: addresses.webApp,
        description: 'Yapay zeka asistanı ile denizcilik sektöründe iş bulma ve personel eşleştirme.',
        inLanguage: 'tr-TR',
        potentialAction: {
          '@type': 'SearchAction',
          target: `${addresses.webApp}/jobs?q={search_term_string}`,
          'query-input': 'required name=search_term_string',
        },
      },
      { '@type': 'Organization', name: 'Keldo Videvida', url: addresses.webApp, logo: picture },
    ],
  },
};
