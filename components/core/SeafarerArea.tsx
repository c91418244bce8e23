import { Briefcase, Compass, House, Newspaper, User } from 'lucide-react';
import { type TabBarProps, Tabs } from '@/router';

const TABS = [
  ['index', 'Panel', House],
  ['jobs', 'İşler', Briefcase],
  ['career', 'Kariyer', Compass],
  ['news', 'Haberler', Newspaper],
  ['profile', 'Profil', User],
] as const;

function TabBar({ current, go }: TabBarProps) {
  return (
    <nav className="flex h-16 border-line border-t bg-surface">
      {TABS.map(([name, title, Icon]) => (
        <button
          key={name}
          type="button"
          aria-current={name === current ? 'page' : undefined}
          className="grid flex-1 place-content-center justify-items-center gap-1 text-caption text-ink-sub aria-[current]:text-blue-600"
          onClick={() => go(name)}
        >
          <Icon size={22} aria-hidden />
          {title}
        </button>
      ))}
    </nav>
  );
}

export function SeafarerArea() {
  return (
    <div className="flex h-full flex-col">
      <Tabs tabBar={(props) => <TabBar {...props} />} />
    </div>
  );
}
