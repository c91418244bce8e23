import { expect, test } from 'vitest';
import { mergeHead } from './head';

test("a page's title and meta replace the site's, its structured data stands beside them", () => {
  const tags = mergeHead([
    { title: 'Sayfa', meta: { robots: 'noindex' }, jsonLd: { name: '</script>' } },
    { level: 0, title: 'Site', meta: { robots: 'index', author: 'Keldo' }, jsonLd: { name: 'Site' } },
  ]);
  const values = tags.map(({ text, attrs }) => text ?? attrs.content);
  expect(values).toEqual(['Sayfa', 'noindex', 'Keldo', '{"name":"Site"}', '{"name":"\\u003c/script>"}']);
});
