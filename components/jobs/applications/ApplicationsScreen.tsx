import { CircleAlert } from 'lucide-react';
import { useMemo, useState } from 'react';
import { useCandidateData } from '@/components/core/CandidateDataProvider';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { OfflineNote } from '@/components/ui/lists/OfflineNote';
import { Page } from '@/components/ui/Page';
import { Spinner } from '@/components/ui/Spinner';
import { useHead } from '@/router';
import type { Application } from '@/services/applications/application';
import { ApplicationList } from './ApplicationList';
import { listApplications } from './listApplications';
import { RescheduleDialog } from './RescheduleDialog';

/** The seafarer's applications, newest first, each with the move that it waits for. */
export function ApplicationsScreen() {
  useHead({ title: 'Başvurularım - Keldo' });
  const user = useAuthUser();
  const { userData } = useAuthData();
  const { applications, loadingApps } = useCandidateData();
  const listed = useMemo(() => listApplications(applications), [applications]);
  const [rescheduled, setRescheduled] = useState<Application | null>(null);

  if (!user || loadingApps)
    return (
      <main className="grid min-h-full place-items-center bg-canvas text-ink-sub">
        <Spinner label="Yükleniyor" className="size-10" />
      </main>
    );
  return (
    <Page title="Başvurularım" subtitle={`${listed.length} aktif süreç`} wash>
      {listed.length ? (
        <>
          <OfflineNote className="mb-4">Şirketlere yanıt vermek için bağlantı gerekiyor.</OfflineNote>
          <ApplicationList applications={listed} user={userData} onSuggestNewTime={setRescheduled} />
        </>
      ) : (
        <NoApplications />
      )}
      <RescheduleDialog application={rescheduled} user={userData} onClose={() => setRescheduled(null)} />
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
