/*
 * Checks which sidebar entries light up for a path, across the company's and the seafarer's lists
 * at once.
 */
import { expect, test } from 'vitest';
import { COMPANY_PLACES } from '@/components/core/companyPlaces';
import { isActiveRoute, SEAFARER_ITEMS } from './sidebarItems';

test.each([
  ['/', ['Genel Bakış', 'Panel']],
  ['/(company)', ['Genel Bakış', 'Panel']],
  ['/fleet', ['Filo Yönetimi']],
  ['/fleet/', ['Filo Yönetimi']],
  ['/fleet-analytics', []],
  ['/news/7', ['Haberler']],
  ['/(app)/news/7', ['Haberler']],
  ['/company-jobs', ['İlanlar']],
])('%s', (path, active) => {
  // Company entries come first, which fixes the order of the expected labels. '/fleet-analytics'
  // matches none, because a page below '/fleet' needs a slash after it.
  const items = [...COMPANY_PLACES, ...SEAFARER_ITEMS].filter(({ route }) => isActiveRoute(route, path));
  expect(items.map(({ label }) => label)).toEqual(active);
});
