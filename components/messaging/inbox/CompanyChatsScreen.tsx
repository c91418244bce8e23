/*
 * Shows a company's conversations in the shared ChatInbox, with the company's own words, menu and
 * empty state. CompanyScreen wraps the content, and CompanyInbox beneath it takes the company's
 * uid and uses that for the list, as the acting id and for muting. The open chat's menu is rebuilt
 * from the entry ChatInbox hands over, so a label such as mute or unmute follows the list. Changes
 * are sent by the menu items; nothing here keeps a copy of their outcome.
 */
import { BellOff, BellRing, MessageCircle } from 'lucide-react';
import { useCompanyUnread } from '@/components/core/CompanyDataProvider';
import { CompanyScreen, useCompanyUid } from '@/components/core/CompanyScreen';
import { useAuthData } from '@/components/core/useAuth';
import { BackButton } from '@/components/ui/BackButton';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import type { MenuItem } from '@/components/ui/overlays/MenuPanel';
import { tx } from '@/i18n/tx';
import { useHead } from '@/router';
import { hasTabBar } from '@/services/company/companyTabs';
import type { InboxEntry } from '@/services/messaging/inbox/inboxEntry';
import { quietly } from '@/utils/quietly';
import { archiveItem } from './archiveItem';
import { ChatInbox } from './ChatInbox';
import type { InboxWords } from './inboxWords';
import { useCompanyInbox } from './useCompanyInbox';

/**
 * A function and not a constant, so the tx calls run at each render of CompanyInbox and not once
 * when the module loads.
 */
const wordsNow = (): InboxWords => ({
  caption: tx('GELEN KUTUSU'),
  title: tx('Mesajlar'),
  unread: (sayi) => tx('{sayi} okunmamış sohbet', { sayi }),
  search: tx('Aday veya ilan ara...'),
  active: tx('Aktif'),
  archive: tx('Arşiv'),
  nothingFound: tx('Sonuç bulunamadı'),
  noMatch: (q) => tx('"{q}" aramasına uygun sohbet bulunamadı.', { q }),
  choose: tx('Bir sohbet seçin'),
  chooseHint: tx('Sol taraftan bir adayı seçerek\nmesajlaşmaya başlayın.'),
  direct: tx('Direkt Mesaj'),
  stranger: tx('Kullanıcı'),
});

/** The company's one inbox: applicants, everybody else who writes, and the support team. Staff have it too. */
export function CompanyChatsScreen() {
  useHead({ title: `${tx('Mesajlar')} - Keldo` });
  return (
    <CompanyScreen refusal={tx('Yetkiniz yok.')}>
      <main className="mx-(--bleed,0px) h-full bg-surface text-ink">
        <CompanyInbox />
      </main>
    </CompanyScreen>
  );
}

/**
 * A component of its own because its hooks are to run beneath CompanyScreen, not beside it in the
 * component that renders it.
 */
function CompanyInbox() {
  const companyUid = useCompanyUid();
  const inbox = useCompanyInbox(companyUid);
  const { userData } = useAuthData();
  // A support chat gets an empty menu, the others can be archived and muted. The back button waits
  // for userData, is left out where hasTabBar says there is a tab bar, and is hidden from the lg
  // width up.
  return (
    <ChatInbox
      accent="orange"
      words={wordsNow()}
      me={companyUid}
      inbox={inbox}
      unread={useCompanyUnread().unreadCompanyChats}
      menuOf={(entry, close) =>
        entry.kind === 'support' ? [] : [archiveItem(entry, 'company', close), muteItem(entry, companyUid)]
      }
      feedback="company-chats"
      back={
        userData &&
        !hasTabBar(userData) && (
          <span className="lg:hidden">
            <BackButton fallback="/(company)" tone="plain" round />
          </span>
        )
      }
      opensFolders
      empty={
        <EmptyState
          drawing={<IconTile icon={MessageCircle} tone="orange" size="lg" round />}
          title={tx('Henüz mesaj yok')}
          description={
            <span className="whitespace-pre-line">
              {tx('Adayların başvurularından\nmesajlaşma başlatabilirsiniz.')}
            </span>
          }
        />
      }
    />
  );
}

/**
 * Muting does not take `close`, unlike archiving: the chat stays open and its menu then offers the
 * opposite.
 */
function muteItem({ id, isMuted }: InboxEntry, companyUid: string): MenuItem {
  const mute = async () => {
    const { switchChat } = await import('@/services/messaging/chatSummary');
    const { threadOf } = await import('@/services/messaging/chatThread');
    // The new value is the opposite of what the entry said when the menu was built: isMuted true
    // sends false, and false or undefined sends true.
    await switchChat(threadOf(id), 'mutedBy', companyUid, !isMuted);
  };
  return {
    label: tx(isMuted ? 'Sesi Aç' : 'Sessize Al'),
    icon: isMuted ? BellRing : BellOff,
    onSelect: () => void mute().catch(quietly), // what fails leaves it as it is
  };
}
