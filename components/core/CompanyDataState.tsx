import type { ReactNode } from 'react';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { isKnown } from '@/utils/loading';
import { useCompanyCrew, useCompanyJobs, useCompanyShips } from './CompanyDataProvider';

type CompanyDataStateProps = { skeleton?: ReactNode; note?: string; children: ReactNode };

/** Around figures and lists that are made of a company's ships, crew and posts: they show once all of these are known. */
export function CompanyDataState({
  skeleton = <ListSkeleton rows={5} />,
  note,
  children,
}: CompanyDataStateProps) {
  const lists = [useCompanyShips(), useCompanyCrew(), useCompanyJobs()];
  const missing = lists.find((list) => !isKnown(list));
  const { items, status, reload } = missing ?? lists.find((list) => list.status === 'failed') ?? lists[0]!;
  return (
    <LoadState
      list={{ items, status, reload }}
      isEmpty={missing !== undefined}
      skeleton={skeleton}
      note={note}
      empty={null}
    >
      {children}
    </LoadState>
  );
}
