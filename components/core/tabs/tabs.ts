import { Briefcase, Compass, LayoutGrid, Newspaper, User } from 'lucide-react';
import type { Icon } from '@/components/ui/theme/tones';

export type Tab = { name: string; label: string; icon: Icon };

/** The seafarer's tabs from left to right, always Turkish. The one in the middle is the raised button. */
export const TABS: readonly Tab[] = [
  { name: 'index', label: 'Panel', icon: LayoutGrid },
  { name: 'jobs', label: 'İşler', icon: Briefcase },
  { name: 'career', label: 'Kariyer', icon: Compass },
  { name: 'news', label: 'Haberler', icon: Newspaper },
  { name: 'profile', label: 'Profil', icon: User },
];
export const MIDDLE = 2;
