/*
 * Merges a seafarer's applications, direct chats, support chat and friends into one list of
 * entries. Friends are held back until the direct chats are ready with no further page to load,
 * since before that a friend with an older chat would look like one without. Rows in view call
 * `meet`, which decides whose logos are read.
 */
import { useMemo } from 'react';
import { useApplications } from '@/components/core/CandidateDataProvider';
import { useLive } from '@/services/backend/useLive';
import { getCachedLogo } from '@/services/company/logoCache';
import { friendsSource } from '@/services/friends/friendSources';
import { directChatsSource } from '@/services/messaging/directChatsSource';
import { seafarerEntries } from '@/services/messaging/inbox/seafarerEntries';
import { supportChatSource } from '@/services/messaging/supportChatSource';
import { useCompanyLogos } from './useCompanyLogos';
import { type Inbox, useKeptInbox } from './useKeptInbox';
import { useMet } from './useMet';

/** Everything that a seafarer can read or begin, live. */
export function useSeafarerInbox(uid: string): Inbox {
  const chats = useApplications();
  const direct = useLive(directChatsSource, uid);
  const support = useLive(supportChatSource, uid);
  const friendships = useLive(friendsSource, uid);
  const { items: applications } = chats;
  const { items: directChats } = direct;
  const { items: friends } = friendships;
  const { supportChat } = support;
  // With whom there is no chat yet is known only then.
  const areChatsKnown = direct.status === 'ready' && !direct.more;
  const [met, meet] = useMet();
  // Returns a count, not the logos. `getCachedLogo` reads a cache that React does not watch, so
  // the count is what makes `known` be built again once logos have come.
  const logos = useCompanyLogos(
    applications.map(({ companyUid = '' }) => companyUid).filter((companyUid) => met.has(companyUid)),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: new logos stand in the cache
  const known = useMemo(
    () =>
      seafarerEntries(
        uid,
        { applications, supportChat, directChats, friends: areChatsKnown ? friends : [] },
        getCachedLogo,
      ),
    [uid, applications, supportChat, directChats, areChatsKnown, friends, logos],
  );
  // Friendships count as a source too: while they are loading or have failed, the kept rows still
  // stand in and the list is not stored.
  const kept = useKeptInbox(`@keldo_cached_chats_${uid}`, known, [chats, direct, support, friendships]);
  return { ...kept, meet };
}
