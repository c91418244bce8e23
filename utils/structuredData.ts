/** The vocabulary that search engines read; the first member of every block. */
export const VOCABULARY = 'https://schema.org';

type Crumb = { name: string; item: string };

/** Tells search engines where a page lies: from the site's start to the page itself. */
export const breadcrumbList = (...crumbs: Crumb[]) => ({
  '@context': VOCABULARY,
  '@type': 'BreadcrumbList',
  itemListElement: crumbs.map((crumb, at) => ({ '@type': 'ListItem', position: at + 1, ...crumb })),
});
