/*
 * Sets the head title, waits for the account's own profile and shows a skeleton of the papers
 * until it is there.
 */
import type { ReactNode } from 'react';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { Page } from '@/components/ui/Page';
import type { PageHeaderProps } from '@/components/ui/PageHeader';
import { useHead } from '@/router';
import type { Profile } from '@/services/account/accountDocument';
import { PapersSkeleton } from './PapersSkeleton';

type PapersPageProps = Pick<PageHeaderProps, 'back' | 'actions'> &
  Parameters<typeof PapersSkeleton>[0] & {
    title: string;
    /**
     * A function rather than ready nodes, so the content is built with a profile in hand and need
     * not handle its absence.
     */
    children: (profile: Profile) => ReactNode;
  };

/** What a seafarer's account says of the papers, as soon as it is there. */
export function PapersPage({ title, figures, children, ...head }: PapersPageProps) {
  useHead({ title: `${title} - Keldo` });
  const profile = useOwnProfile();
  return (
    <Page title={title} {...head}>
      {profile ? children(profile) : <PapersSkeleton figures={figures} />}
    </Page>
  );
}
