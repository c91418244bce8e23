import { useCallback } from 'react';
import { useCandidateData } from '@/components/core/CandidateDataProvider';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { useAuthUser } from '@/components/core/useAuth';
import { FriendRequestCard } from '@/components/messaging/friends/FriendRequestCard';
import { useFriendRequests } from '@/components/messaging/friends/useFriendRequests';
import { BackButton } from '@/components/ui/BackButton';
import { Button } from '@/components/ui/Button';
import { useHead, useRouter } from '@/router';
import type { InboxEntry } from '@/services/messaging/inbox/inboxEntry';
import { roomAddress } from '@/services/messaging/roomAddress';
import { ChatInbox, type InboxWords } from './ChatInbox';
import { NoChats } from './NoChats';
import { useAskedChat } from './useAskedChat';
import { useSeafarerInbox } from './useSeafarerInbox';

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
};

/** The seafarer's one inbox: companies, friends and the support team. */
export function SeafarerChatsScreen() {
  const user = useAuthUser();
  useHead({ title: 'Mesajlar - Keldo' });
  return (
    <main lang="tr" className="mx-(--bleed,0px) h-full bg-surface text-ink">
      {user && <SeafarerInbox key={user.uid} uid={user.uid} />}
    </main>
  );
}

function SeafarerInbox({ uid }: { uid: string }) {
  const router = useRouter();
  const inbox = useSeafarerInbox(uid);
  const open = useCallback(
    ({ id, kind, otherUid, name, photoURL }: InboxEntry) =>
      router.push(roomAddress(id, kind === 'direct' ? { uid: otherUid, name, photoURL } : undefined)),
    [router],
  );
  useAskedChat(uid, 'Direkt Mesaj', open);
  const { requests, answering, answer } = useFriendRequests(uid);
  return (
    <>
      <ChatInbox
        accent="blue"
        words={WORDS}
        inbox={inbox}
        onOpen={open}
        back={
          <span className="md:hidden">
            <BackButton fallback="/(app)" tone="plain" round />
          </span>
        }
        requests={
          requests.length > 0 && (
            <section className="px-3 pb-3">
              <h2 className="py-2 font-bold text-[11px]/4 text-ink-sub tracking-[.08em]">
                ARKADAŞLIK İSTEKLERİ
              </h2>
              <ul className="space-y-2">
                {requests.map((request) => (
                  <FriendRequestCard
                    key={request.id}
                    request={request}
                    otherwise="Sana arkadaşlık isteği gönderdi"
                    avatarSize={40}
                    busy={answering === request.from}
                    onAnswer={answer}
                  />
                ))}
              </ul>
            </section>
          )
        }
        empty={<NoChats />}
        more={<MoreChats />}
      />
      <PageFeedbackWidget uid={uid} page="seafarer-chats" />
    </>
  );
}

/** Applications come in pages; those of the next one may have chats. */
function MoreChats() {
  const { hasMoreApplications, loadingMoreApplications, loadMoreApplications } = useCandidateData();
  if (!hasMoreApplications) return null;
  return (
    <Button
      tone="soft"
      size="sm"
      className="mx-auto mt-4"
      busy={loadingMoreApplications}
      onClick={loadMoreApplications}
    >
      {loadingMoreApplications ? 'Yükleniyor...' : 'Daha fazla sohbet yükle'}
    </Button>
  );
}
