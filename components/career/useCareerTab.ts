import { useState } from 'react';
import { useParams, useWish } from '@/router';
import type { CareerTab } from './head/CareerTabSwitcher';

/** The address may ask for the profile, and for one of its cards, which is brought into view once. */
export function useCareerTab() {
  const { tab: asked } = useParams<{ tab: string }>();
  const [tab, setTab] = useState<CareerTab>(asked === 'edit' ? 'edit' : 'ai_mentor');
  const [card, setCard] = useState<string>();
  useWish(['tab', 'card'], (wish) => {
    if (wish.tab !== 'edit') return;
    setTab('edit');
    setCard(wish.card);
  });
  return { tab, setTab, card, onCardSeen: () => setCard(undefined) };
}
