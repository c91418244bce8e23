import { useState } from 'react';
import { useParams, useWish } from '@/router';
import type { CareerTab } from './head/CareerTabSwitcher';

/** The address may ask for the profile. */
export function useCareerTab() {
  const { tab: asked } = useParams<{ tab: string }>();
  const [tab, setTab] = useState<CareerTab>(asked === 'edit' ? 'edit' : 'ai_mentor');
  useWish(['tab'], (wish) => wish.tab === 'edit' && setTab('edit'));
  return [tab, setTab] as const;
}
