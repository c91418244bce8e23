import {
  Briefcase,
  Building2,
  Compass,
  House,
  LayoutGrid,
  MessageCircle,
  Newspaper,
  Ship,
  User,
  UserSearch,
  Users,
} from 'lucide-react';
import type { Icon } from '@/components/ui/theme/tones';

export type SidebarEntry = { icon: Icon; label: string; route: string; hasUnread?: true };

/** The labels pass through the translation. */
export const COMPANY_ITEMS: readonly SidebarEntry[] = [
  { icon: House, label: 'Genel Bakış', route: '/(company)' },
  { icon: Ship, label: 'Filo Yönetimi', route: '/(company)/fleet' },
  { icon: Users, label: 'Personel', route: '/(company)/crew' },
  { icon: UserSearch, label: 'Keldo Aday Havuzu', route: '/(company)/talent-pool' },
  { icon: Briefcase, label: 'İlanlar', route: '/(company)/company-jobs' },
  { icon: MessageCircle, label: 'Mesajlar', route: '/(company)/company-chats', hasUnread: true },
  { icon: Building2, label: 'Şirket Profili', route: '/(company)/company-profile' },
];

/** Always Turkish. */
export const SEAFARER_ITEMS: readonly SidebarEntry[] = [
  { icon: LayoutGrid, label: 'Panel', route: '/(app)' },
  { icon: Briefcase, label: 'İş İlanları', route: '/(app)/jobs' },
  { icon: Compass, label: 'Kariyer & AI', route: '/(app)/career' },
  { icon: Newspaper, label: 'Haberler', route: '/(app)/news' },
  { icon: MessageCircle, label: 'Mesajlar', route: '/(app)/chats', hasUnread: true },
  { icon: User, label: 'Profilim', route: '/(app)/profile' },
];

/** The address without its group and the slashes at its end. */
const plain = (path: string) => path.replace(/^\/\([^/]*\)/, '').replace(/\/+$/, '') || '/';

/** An area's first page is active alone, every other item also for the pages below it. */
export function isActiveRoute(route: string, path: string) {
  const [item, current] = [plain(route), plain(path)];
  return current === item || (item !== '/' && current.startsWith(`${item}/`));
}
