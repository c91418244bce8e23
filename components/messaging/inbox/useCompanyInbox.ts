import { useMemo } from 'react';
import { useLive } from '@/services/liveData/useLive';
import { directChatsSource } from '@/services/messaging/directChatsSource';
import { companyEntries } from '@/services/messaging/inbox/companyEntries';
import { companyFeedSource } from '@/services/messaging/inbox/companyFeed';
import { type Inbox, useKeptInbox } from './useKeptInbox';

/** All conversations of a company, live. */
export function useCompanyInbox(companyUid: string): Inbox {
  const { applications, applicants, supportChat, hasFailed } = useLive(companyFeedSource, companyUid);
  const { directChats } = useLive(directChatsSource, companyUid);
  const merged = useMemo(
    () =>
      applications && supportChat !== undefined && directChats
        ? companyEntries(companyUid, { applications, supportChat, directChats }, (uid) => applicants.get(uid))
        : undefined,
    [companyUid, applications, applicants, supportChat, directChats],
  );
  const { entries, isLoading } = useKeptInbox(`@keldo_cached_company_chats_${companyUid}`, merged);
  return { entries, isLoading: isLoading && !hasFailed };
}
