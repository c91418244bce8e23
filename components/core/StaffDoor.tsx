import { MessageCircle } from 'lucide-react';
import { Count } from '@/components/ui/Count';
import { IconButton } from '@/components/ui/IconButton';
import { tx } from '@/i18n/tx';
import { useCompanyUnread } from './CompanyDataProvider';
import { useAuthData } from './useAuth';

/**
 * On phones, staff without the assistant have no tab that leads to their messages, to the language and to the sign-out:
 * these stand where the assistant would be. For the head of a screen.
 */
export function StaffDoor() {
  const { userData } = useAuthData();
  const { unreadCompanyChats: unread } = useCompanyUnread();
  if (userData?.role !== 'sub-user' || userData.permissions?.ai === true) return null;
  return (
    <IconButton
      icon={MessageCircle}
      label={unread ? `${tx('Mesajlar')}, ${unread}` : tx('Mesajlar')}
      href="/(company)"
      tone="plain"
      round
      className="relative size-10! text-ink! lg:hidden"
    >
      {/* Wider, it would hide the icon. */}
      <Count value={unread > 9 ? '9+' : unread} corner />
    </IconButton>
  );
}
