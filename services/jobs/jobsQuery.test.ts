import type { Firestore } from 'firebase/firestore';
import { expect, it, vi } from 'vitest';
import { indexes } from '@/firestore.indexes.json';
import type { JobsQueryFilter } from './jobsFilter';
import { buildJobsQuery } from './jobsQuery';

vi.mock('firebase/firestore', () => ({
  collection: () => 'jobs',
  where: (field: string, operator: string) => ({ field, operator }),
  orderBy: (field: string) => ({ field, operator: 'order' }),
  limit: () => ({}),
  query: (_jobs: string, ...parts: unknown[]) => parts,
}));

const known = new Set(
  indexes
    .filter(({ collectionGroup }) => collectionGroup === 'jobs')
    .map(({ fields }) =>
      fields.map((field) => `${field.fieldPath} ${'order' in field && field.order}`).join(),
    ),
);

/** The hosted backend joins one index for each settled field; in all of them the same order has to follow. */
function missingIndexes(filter: JobsQueryFilter): string[] {
  const parts = buildJobsQuery({} as Firestore, filter, 15) as unknown as {
    field: string;
    operator?: string;
  }[];
  const fieldsOf = (operators: string[]) =>
    parts.filter(({ operator = '' }) => operators.includes(operator)).map(({ field }) => field);
  const order = new Set([...fieldsOf(['order']), ...fieldsOf(['<', '>=']).sort()]);
  const end = [...order].map((field) => `${field} DESCENDING`);
  return fieldsOf(['==', 'in'])
    .map((field) => [`${field} ASCENDING`, ...end].join())
    .filter((index) => !known.has(index));
}

const everyField = {
  compatiblePositions: ['kaptan'],
  vesselType: 'tanker',
  voyageRegion: 'uzakyol',
  isEmergency: true,
  companyUid: 'company',
};
const cases = (['date', 'salary'] as const).flatMap((sortBy) =>
  [undefined, 1000].flatMap((minSalary) =>
    [null, new Date(0)].flatMap((dateThreshold) =>
      (['all', 'short', 'long'] as const).map((durationFilter) => ({
        sortBy,
        minSalary,
        dateThreshold,
        durationFilter,
      })),
    ),
  ),
);
it.each(cases)('the hosted backend has the indexes for %j', (choice) => {
  expect(missingIndexes({ ...everyField, ...choice })).toEqual([]);
});
