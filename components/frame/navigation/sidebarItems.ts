import { Briefcase, Compass, LayoutGrid, MessageCircle, Newspaper, User } from 'lucide-react';
import type { Icon } from '@/components/ui/theme/tones';

type SidebarEntry = { icon: Icon; label: string; route: string; hasUnread?: true };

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
