import type { HeadTags } from '@/router/head';
import { addresses } from '@/services/settings';
import { breadcrumbList } from '@/utils/structuredData';

type PageHead = {
  /** The page's address within the interface: "/gizlilik". */
  path: string;
  title: string;
  description: string;
  keywords?: readonly string[];
  robots?: 'index, follow' | 'noindex, follow';
  /** What a link preview shows. A page without it keeps the site's own preview. */
  preview?: {
    title: string;
    description?: string;
    type?: 'website' | 'article';
    more?: Record<string, string>;
  };
  /** One block of structured data, see utils/structuredData.ts. */
  jsonLd?: object;
};

/** What a public page tells search engines and link previews; what it leaves out stays as the root layout has it. */
export function pageHead({
  path,
  title,
  description,
  keywords,
  robots,
  preview,
  jsonLd,
}: PageHead): HeadTags {
  const address = pageAddress(path);
  return {
    title,
    meta: {
      description,
      ...(keywords && { keywords: keywords.join(', ') }),
      ...(robots && { robots }),
      ...(preview && {
        'og:title': preview.title,
        'twitter:title': preview.title,
        ...(preview.description && {
          'og:description': preview.description,
          'twitter:description': preview.description,
        }),
        'og:url': address,
        'og:type': preview.type ?? 'website',
        ...preview.more,
      }),
    },
    canonical: address,
    ...(jsonLd && { jsonLd }),
  };
}

export const pageAddress = (path: string) => `${addresses.webApp}${path}`;
/** The same page below the operator's own site. */
export const siteAddress = (path: string) => `${addresses.publicSite}${path}`;

/** From the site's start to a page, which `item` places with `siteAddress` or `pageAddress`. */
export const pageBreadcrumbs = (name: string, item: string) =>
  breadcrumbList({ name: 'Keldo', item: siteAddress('/') }, { name, item });

/** "keldo" for "https://www.keldo.com.tr": the word under which people search for the site. */
export function siteWord(address: string = addresses.publicSite) {
  return new URL(address).hostname.replace(/^www\./, '').replace(/(\.(com|net|org))?\.[a-z]+$/, '');
}
