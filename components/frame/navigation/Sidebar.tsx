/*
 * Draws the desktop navigation column: a brand block, a list of links and a footer. The role in
 * the account data picks one of two sets of entries and, with it, the unread number, the way texts
 * are put through and the footer. The chosen entries are mapped to SidebarItem links, whose active
 * state comes from comparing the entry's route with the current path.
 */
import { Ship } from 'lucide-react';
import { useId } from 'react';
import { useUnreadChats } from '@/components/core/CandidateDataProvider';
import { useCompanyUnread } from '@/components/core/CompanyDataProvider';
import { companyPlacesFor } from '@/components/core/companyPlaces';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { onDemand } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import { usePathname } from '@/router';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { SidebarItem } from './SidebarItem';
import { SidebarProfile } from './SidebarProfile';
import { isActiveRoute, SEAFARER_ITEMS } from './sidebarItems';

/**
 * Loaded through a dynamic import, so the footer's code is kept apart from the sidebar's own.
 */
const CompanySidebarFooter = onDemand(() => import('./CompanySidebarFooter'));
/**
 * Has the same call shape as tx but returns its input, so the seafarer's Turkish texts come out
 * unchanged.
 */
const asWritten = (text: string) => text;

/** The navigation of desktop windows. The account, not the area around it, decides what it lists. */
export function Sidebar() {
  const { userData } = useAuthData();
  // Both unread hooks run whatever the role is, because hooks must not be called conditionally;
  // the choice between their numbers is made further down.
  const unreadChats = useUnreadChats();
  const { unreadCompanyChats } = useCompanyUnread();
  const path = usePathname();
  const title = useId();

  const isCompany = isCompanyRole(userData?.role);
  const items = isCompany ? companyPlacesFor(userData ?? {}) : SEAFARER_ITEMS;
  const unread = isCompany ? unreadCompanyChats : unreadChats;
  const text = isCompany ? tx : asWritten;
  // The seafarer's side is marked as Turkish because its texts bypass tx; the company's side sets
  // no lang and inherits the one around it. An entry without hasUnread passes undefined, not a
  // number, so SidebarItem falls back to 0.
  return (
    <aside
      lang={isCompany ? undefined : 'tr'}
      className="flex h-full w-62 shrink-0 flex-col justify-between gap-6 overflow-y-auto border-line border-r bg-surface px-3 pt-4.5 pb-3.5"
    >
      <div>
        <div className="mb-7 flex items-center gap-3 px-2">
          <span className="grid size-8.5 place-items-center rounded-[10px] bg-accent text-white">
            <Ship aria-hidden className="size-4.5" />
          </span>
          <span>
            <b className="block font-extrabold text-[15px]/4 text-ink tracking-[.04em]">KELDO</b>
            <span className="mt-0.5 block font-semibold text-[10px]/3 text-ink-sub tracking-[.12em]">
              {text(isCompany ? 'KURUMSAL' : 'KARİYER')}
            </span>
          </span>
        </div>
        <p id={title} className="mb-2 px-3 font-bold text-[10.5px]/4 text-ink-sub uppercase tracking-[.7px]">
          {text('Navigasyon')}
        </p>
        <nav aria-labelledby={title} className="space-y-0.5">
          {items.map(({ hasUnread, label, ...item }) => (
            <SidebarItem
              key={item.route}
              {...item}
              label={text(label)}
              active={isActiveRoute(item.route, path)}
              unread={hasUnread && unread}
            />
          ))}
        </nav>
      </div>
      <div className="space-y-3">{isCompany ? <CompanySidebarFooter /> : <SeafarerFooter />}</div>
    </aside>
  );
}

/**
 * The name is chosen with ||, so an empty string is skipped like a missing value: name '' and no
 * companyName gives the email, and 'Kullanıcı' stands when that is absent too.
 */
function SeafarerFooter() {
  const user = useAuthUser();
  const { userData } = useAuthData();
  return (
    <SidebarProfile
      href="/(app)/profile"
      photo={userData?.photoURL}
      name={userData?.name || userData?.companyName || user?.email || 'Kullanıcı'}
      detail={<span className="truncate">{userData?.position || 'Denizci Adayı'}</span>}
    />
  );
}
