import type { ReactNode } from 'react';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { CardSkeleton } from '@/components/ui/CardSkeleton';
import { Page } from '@/components/ui/Page';
import type { PageHeaderProps } from '@/components/ui/PageHeader';
import { useHead } from '@/router';
import type { Profile } from '@/services/account/accountDocument';

type PapersPageProps = Pick<PageHeaderProps, 'back' | 'actions'> & {
  title: string;
  children: (profile: Profile) => ReactNode;
};

/** What a seafarer's account says of the papers, as soon as it is there. */
export function PapersPage({ title, children, ...head }: PapersPageProps) {
  useHead({ title: `${title} - Keldo` });
  const profile = useOwnProfile();
  return (
    <Page title={title} {...head}>
      {profile ? (
        children(profile)
      ) : (
        <div className="grid gap-4 lg:grid-cols-2 xl:grid-cols-3">
          <CardSkeleton cards={6} />
        </div>
      )}
    </Page>
  );
}
