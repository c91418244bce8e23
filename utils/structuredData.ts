/** The vocabulary that search engines read; the first member of every block. */
export const VOCABULARY = 'https://schema.org';

type Crumb = { name: string; item: string };

/** Tells search engines where a page lies: the site's start, then the page itself. */
export const breadcrumbList = (start: Crumb, page: Crumb) => ({
  '@context': VOCABULARY,
  '@type': 'BreadcrumbList',
  itemListElement: [start, page].map((crumb, at) => ({ '@type': 'ListItem', position: at + 1, ...crumb })),
});
