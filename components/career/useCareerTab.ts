import { useEffect, useEffectEvent, useState } from 'react';
import { useParams, useRouter } from '@/router';
import type { CareerTab } from './head/CareerTabSwitcher';

/** The address may ask for the profile. It is put back, so that the next link with the same wish works again. */
export function useCareerTab() {
  const router = useRouter();
  const { tab: asked } = useParams<{ tab: string }>();
  const [tab, setTab] = useState<CareerTab>(asked === 'edit' ? 'edit' : 'ai_mentor');
  const openProfile = useEffectEvent(() => {
    setTab('edit');
    router.replace('/(app)/career');
  });
  useEffect(() => {
    if (asked === 'edit') openProfile();
  }, [asked]);
  return [tab, setTab] as const;
}
