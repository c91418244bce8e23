/*
 * Tests the blog through the real router and route table: which article an address shows, what the
 * document head then says, how list and article lead to each other, and whether each article's
 * blocks are complete. The page tests share open, which renders the router's stack at an address;
 * the last test skips rendering and reads the article modules directly.
 */
import { existsSync } from 'node:fs';
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test } from 'vitest';
import { preload, Router, RouterContext, Stack } from '@/router';
import '@/routeTable';
import type { ArticleBlock } from './ArticleBlock';
import { articlePath, BLOG_ARTICLES } from './blogArticles';

/**
 * Waits for preload before the first render, so that callers can query the page at once. It
 * returns the router for tests that look at the history.
 */
async function open(href: string) {
  await preload(href);
  const router = new Router(href, false);
  render(
    <RouterContext value={router}>
      <Stack />
    </RouterContext>,
  );
  return router;
}

const headTag = (selector: string) => document.head.querySelector(selector);
/**
 * Compares paths only, so the host doesn't matter. The pathname stays percent-encoded, which is
 * why the expected values below are encoded too.
 */
const canonicalPath = () => new URL(headTag('link[rel=canonical]')?.getAttribute('href') ?? '').pathname;

const DEFAULT = BLOG_ARTICLES['gemi-adami-bulma-sorunlari'].title;
/**
 * Written out and not read from BLOG_ARTICLES, so a changed title there fails the test.
 */
const SALARIES = 'Uzak Yol Kaptanı Maaşları 2025';
const GUIDE = 'Gemiadamı Sertifika Rehberi';

// Columns are address, heading and canonical path. An unknown slug in the path shows the default
// article but keeps its own canonical path, whereas the old '/blog-detail' form without one usable
// slug points to the default article's path. 'constructor' guards the own-key check in
// findArticle, as objects inherit that name.
test.each([
  ['/blog/uzak-yol-kaptan-maaslari', SALARIES, '/blog/uzak-yol-kaptan-maaslari'],
  ['/blog-detail?slug=uzak-yol-kaptan-maaslari', SALARIES, '/blog/uzak-yol-kaptan-maaslari'],
  ['/blog/gemiadam%C4%B1-sertifika-rehberi', GUIDE, '/blog/gemiadam%C4%B1-sertifika-rehberi'],
  ['/blog/gemiadami-sertifika-rehberi', DEFAULT, '/blog/gemiadami-sertifika-rehberi'],
  ['/blog/constructor', DEFAULT, '/blog/constructor'],
  ['/blog/%3C%2Fscript%3E', DEFAULT, '/blog/%3C%2Fscript%3E'],
  ['/blog-detail', DEFAULT, '/blog/gemi-adami-bulma-sorunlari'],
  ['/blog-detail?slug=a&slug=b', DEFAULT, '/blog/gemi-adami-bulma-sorunlari'],
])('%s', async (href, title, canonical) => {
  await open(href);
  expect(screen.getByRole('heading', { level: 1 }).textContent).toBe(title);
  // The head may change after the heading is drawn, hence the wait; the checks after it rely on
  // that.
  await waitFor(() => expect(canonicalPath()).toBe(canonical));
  expect(document.title).toBe(`${title} | Keldo Denizcilik Blog`);
  const block = JSON.parse(headTag('script[type="application/ld+json"]')?.textContent ?? '');
  expect(new URL(block.mainEntityOfPage['@id']).pathname).toBe(canonical);
});

test('the head tells the day, and keywords in the language-independent lower case', async () => {
  await open('/blog/ilk-seferine-cikmadan-once');
  await waitFor(() =>
    expect(headTag('meta[property="article:published_time"]')?.getAttribute('content')).toBe('2026-02-10'),
  );
  // Lower-casing 'İ' without a locale gives 'i' plus the combining dot U+0307. Turkish rules would
  // give a bare 'i' and fail here.
  expect(headTag('meta[name=keywords]')?.getAttribute('content')).toMatch(/maritime career, i\u0307lk sefer/);
});

test('every card opens its own article in one step', async () => {
  const router = await open('/blog');
  const links = screen.getAllByRole('link', { name: /^Devamını Oku/ });
  expect(links.map((link) => link.getAttribute('href'))).toEqual(Object.keys(BLOG_ARTICLES).map(articlePath));
  await userEvent.click(links[2]!);
  // Exactly two entries prove that the link leads straight to the final address, with no redirect
  // in between.
  expect(router.entries.map((entry) => entry.href)).toEqual(['/blog', links[2]!.getAttribute('href')]);
  expect((await screen.findByRole('heading', { level: 1, name: GUIDE })).textContent).toBe(GUIDE);
});

test('back from a shared link leads to the list', async () => {
  // The history starts with this article alone, so there is no earlier page to return to.
  const router = await open('/blog/rota-secimi-stratejileri');
  await userEvent.click(screen.getByRole('button', { name: 'Geri' }));
  expect(router.current.href).toBe('/blog');
});

test.each(Object.entries(BLOG_ARTICLES))('%s is whole', async (_, { load }) => {
  const blocks: readonly ArticleBlock[] = (await load()).default;
  expect(blocks.slice(0, 2).map((block) => block.type)).toEqual(['hero', 'image']);
  for (const block of blocks) {
    // The path is relative to the working directory, so the tests must run from the folder that
    // holds public.
    if (block.type === 'image') expect(existsSync(`public${block.imageUrl}`), block.imageUrl).toBe(true);
    if (block.type === 'chart') expect(block.chartData.values.length).toBe(block.chartData.labels.length);
    if (block.type === 'table')
      for (const row of block.tableData.rows) expect(row.length).toBe(block.tableData.headers.length);
  }
});
