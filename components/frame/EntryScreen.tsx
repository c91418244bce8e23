import { useEffect } from 'react';
import { useAuth } from '@/components/core/useAuth';
import { HomeSkeleton } from '@/components/home/HomeSkeleton';
import { preload, Redirect } from '@/router';
import { entryFor } from '@/utils/redirectRules';
import { CompanyComing } from './CompanyComing';
import { AreaFrame } from './navigation/AreaFrame';
import { TabBar } from './navigation/TabBar';
import { useIsAccountOld } from './useIsAccountOld';

/** The address "/": only sends on to the area that is the user's own. */
export function EntryScreen() {
  const { user, userData, loading } = useAuth();
  const area = entryFor(Boolean(user ?? userData), userData);
  // Whoever was activated on another device is not asked once more.
  const isTooEarly = useIsAccountOld() && area === '/activation';
  // Its code arrives while the sign-in service is still asked.
  useEffect(() => {
    preload(area).catch(() => {}); // the area itself reports it
  }, [area]);
  return (
    <>
      <FirstPicture />
      {!loading && !isTooEarly && <Redirect href={area} />}
    </>
  );
}

/** Written at build time for everybody: the page's head marks it where a company used this device last. */
const FirstPicture = () => (
  <>
    <div className="h-full in-data-[last-account=company]:hidden">
      <AreaFrame tabBar={(props) => <TabBar {...props} />} waiting={<HomeSkeleton />} />
    </div>
    <div className="hidden h-full in-data-[last-account=company]:block">
      <CompanyComing />
    </div>
  </>
);
