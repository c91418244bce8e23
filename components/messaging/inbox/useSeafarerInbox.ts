import { useMemo } from 'react';
import { useApplications, useCandidateChats } from '@/components/core/CandidateDataProvider';
import { getCachedLogo } from '@/services/caches/logoCache';
import { friendsSource } from '@/services/friends/friendSources';
import { directChatsSource } from '@/services/messaging/directChatsSource';
import { seafarerEntries } from '@/services/messaging/inbox/seafarerEntries';
import { isKnown } from '@/utils/loading';
import { useCompanyLogos } from './useCompanyLogos';
import { type Inbox, useKeptInbox } from './useKeptInbox';
import { useLiveWhileFocused } from './useLiveWhileFocused';

/** Everything that a seafarer can read or begin, live. */
export function useSeafarerInbox(uid: string): Inbox {
  const list = useApplications();
  const { items: applications } = list;
  const areApplicationsKnown = isKnown(list);
  const { supportChat } = useCandidateChats();
  const { directChats } = useLiveWhileFocused(directChatsSource, uid);
  const { friends } = useLiveWhileFocused(friendsSource, uid);
  const logos = useCompanyLogos(
    applications.filter(({ lastMessageTime }) => lastMessageTime).map(({ companyUid }) => companyUid),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: new logos stand in the cache
  const merged = useMemo(
    () =>
      !areApplicationsKnown || !directChats || !friends
        ? undefined
        : seafarerEntries(uid, { applications, supportChat, directChats, friends }, getCachedLogo),
    [uid, applications, areApplicationsKnown, supportChat, directChats, friends, logos],
  );
  return useKeptInbox(`@keldo_cached_chats_${uid}`, merged);
}
