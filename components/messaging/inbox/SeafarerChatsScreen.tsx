/*
 * Shows a seafarer's conversations in the shared ChatInbox, with friend requests above them. The
 * signed-in user's uid drives everything: the list, the requests and the id the reader acts under.
 * An answer to a request goes through useFriendRequests, whose result is spread into the list of
 * requests.
 */
import { useUnreadChats } from '@/components/core/CandidateDataProvider';
import { useAuthUser } from '@/components/core/useAuth';
import { FriendRequestList } from '@/components/messaging/friends/FriendRequestList';
import { useFriendRequests } from '@/components/messaging/friends/useFriendRequests';
import { BackButton } from '@/components/ui/BackButton';
import { useHead } from '@/router';
import { archiveItem } from './archiveItem';
import { ChatInbox } from './ChatInbox';
import type { InboxWords } from './inboxWords';
import { NoChats } from './NoChats';
import { useSeafarerInbox } from './useSeafarerInbox';

/**
 * Fixed Turkish texts, hence a plain constant; `main` below declares the language to match.
 */
const WORDS: InboxWords = {
  caption: 'SOHBETLER',
  title: 'Mesajlar',
  unread: (count) => `${count} okunmamış sohbet`,
  search: 'Sohbet ara...',
  active: 'Aktif',
  archive: 'Arşiv',
  nothingFound: 'Sonuç bulunamadı',
  noMatch: (search) => `"${search}" aramasına uygun sohbet bulunamadı.`,
  choose: 'Bir sohbet seçin',
  chooseHint: 'Sol taraftan bir şirketi seçerek\nmesajlaşmaya devam edin.',
  direct: 'Direkt Mesaj',
  stranger: 'Sohbet',
};

/** The seafarer's one inbox: companies, friends and the support team. */
export function SeafarerChatsScreen() {
  const user = useAuthUser();
  useHead({ title: 'Mesajlar - Keldo' });
  // Until there is a user the page stays empty. The key remounts the inbox when the uid changes,
  // so search, tab, open chat and unfolded folders do not carry over to another account.
  return (
    <main lang="tr" className="mx-(--bleed,0px) h-full bg-surface text-ink">
      {user && <SeafarerInbox key={user.uid} uid={user.uid} />}
    </main>
  );
}

function SeafarerInbox({ uid }: { uid: string }) {
  const inbox = useSeafarerInbox(uid);
  const asked = useFriendRequests(uid);
  // Chats of the kind "application" can be archived; the others get an empty menu. `requests` has
  // to be false when there are none: ChatInbox holds back its empty state while it is truthy, so a
  // section that is always rendered would hide NoChats and the message for a search without
  // results.
  return (
    <ChatInbox
      accent="blue"
      words={WORDS}
      me={uid}
      inbox={inbox}
      unread={useUnreadChats()}
      menuOf={(entry, close) =>
        entry.kind === 'application' ? [archiveItem(entry, 'candidate', close)] : []
      }
      feedback="seafarer-chats"
      back={
        <span className="md:hidden">
          <BackButton fallback="/(app)" tone="plain" round />
        </span>
      }
      requests={
        asked.requests.length > 0 && (
          <section className="px-3 pb-3">
            <h2 className="py-2 font-bold text-[11px]/4 text-ink-sub tracking-[.08em]">
              ARKADAŞLIK İSTEKLERİ
            </h2>
            <FriendRequestList {...asked} otherwise="Sana arkadaşlık isteği gönderdi" avatarSize={40} />
          </section>
        )
      }
      empty={<NoChats />}
    />
  );
}
