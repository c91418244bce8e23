/*
 * Puts together the page of the seafarer's applications. The provider's items go through
 * listApplications, and the result is wrapped into a list state that LoadState and the highlight
 * hook both read. LoadState is handed the skeleton, the failure text and the empty state along
 * with the cards themselves.
 */
import { CircleAlert } from 'lucide-react';
import { useMemo } from 'react';
import { useApplications } from '@/components/core/CandidateDataProvider';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { LoadState } from '@/components/ui/lists/LoadState';
import { OfflineNote } from '@/components/ui/lists/OfflineNote';
import { Page } from '@/components/ui/Page';
import { useHead } from '@/router';
import type { Application } from '@/services/applications/application';
import { isKnown, type LoadedList } from '@/utils/loading';
import { ApplicationList } from './ApplicationList';
import { ApplicationSkeleton } from './ApplicationSkeleton';
import { listApplications } from './listApplications';
import { useHighlight } from './useHighlight';

/** The seafarer's applications, newest first, each with the move that it waits for. */
export function ApplicationsScreen() {
  useHead({ title: 'Başvurularım - Keldo' });
  const user = useAuthUser();
  const { userData } = useAuthData();
  const applications = useApplications();
  // Stays the same array while the provider's items do, so that ApplicationList, which memoises
  // its columns on it, need not deal the cards out again on each render.
  const listed = useMemo(() => listApplications(applications.items), [applications.items]);
  // The order of the spreads matters: the prepared items replace the provider's, and without a
  // user the status becomes 'loading' last of all. With a user, false is spread, which adds
  // nothing.
  const list: LoadedList<Application> = {
    ...applications,
    items: listed,
    ...(!user && { status: 'loading' }),
  };
  const highlight = useHighlight(list);
  // The count waits for both the user and a known list; until then a non-breaking space keeps the
  // subtitle from being empty.
  return (
    <Page
      title="Başvurularım"
      subtitle={user && isKnown(applications) ? `${listed.length} aktif süreç` : '\u00a0'}
      wash
    >
      <LoadState
        list={list}
        failure="Başvurular yüklenemedi."
        skeleton={<ApplicationSkeleton />}
        empty={<NoApplications />}
      >
        <OfflineNote className="mb-4">Şirketlere yanıt vermek için bağlantı gerekiyor.</OfflineNote>
        <ApplicationList applications={listed} highlight={highlight} user={userData} />
      </LoadState>
    </Page>
  );
}

const NoApplications = () => (
  <EmptyState
    drawing={<IconTile icon={CircleAlert} size="lg" round />}
    title="Henüz Başvuru Yok"
    description="İş ilanlarına göz atarak kariyerinize uygun fırsatları değerlendirin."
    action={
      <Button size="lg" href="/(app)/jobs">
        İş İlanlarına Git
      </Button>
    }
  />
);
