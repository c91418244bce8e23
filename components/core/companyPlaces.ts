import { Briefcase, Building2, House, MessageCircle, Ship, UserSearch, Users } from 'lucide-react';
import type { Icon } from '@/components/ui/theme/tones';
import { txk } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import { type CompanyTab, companyTabsFor } from '@/services/company/companyTabs';

type CompanyPlace = {
  icon: Icon;
  label: string;
  route: string;
  /** Open to whom this tab is; without one, to all staff. */
  tab?: CompanyTab;
  hasUnread?: true;
};

export const COMPANY_PLACES: readonly CompanyPlace[] = [
  { icon: House, label: txk('Genel Bakış'), route: '/(company)', tab: 'index' },
  { icon: Ship, label: txk('Filo Yönetimi'), route: '/(company)/fleet', tab: 'fleet' },
  { icon: Users, label: txk('Personel'), route: '/(company)/crew', tab: 'crew' },
  { icon: UserSearch, label: txk('Keldo Aday Havuzu'), route: '/(company)/talent-pool', tab: 'crew' },
  { icon: Briefcase, label: txk('İlanlar'), route: '/(company)/company-jobs', tab: 'company-jobs' },
  { icon: MessageCircle, label: txk('Mesajlar'), route: '/(company)/company-chats', hasUnread: true },
  {
    icon: Building2,
    label: txk('Şirket Profili'),
    route: '/(company)/company-profile',
    tab: 'company-profile',
  },
];

/** The screens of the company's area that this account may open. */
export function companyPlacesFor(account: Pick<AccountDocument, 'role' | 'permissions'>) {
  const tabs = companyTabsFor(account);
  return COMPANY_PLACES.filter(({ tab }) => !tab || tabs.includes(tab));
}

/** Whether this screen of the company's area is open to the account: what leads to closed ones is not offered. */
export function mayEnter(account: Pick<AccountDocument, 'role' | 'permissions'>, address: string): boolean {
  const isMeant = ({ route }: CompanyPlace) => route === address.split('?')[0];
  return !COMPANY_PLACES.some(isMeant) || companyPlacesFor(account).some(isMeant);
}
