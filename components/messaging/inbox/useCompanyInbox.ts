/*
 * Joins a company's applications, direct chats and support chat into one list of entries. Rows
 * report who has come into view through `meet`; that narrows the applications whose applicants are
 * looked up, and the cards found flow back into the entries. `useKeptInbox` then fills gaps from
 * what the device kept.
 */
import { useMemo } from 'react';
import { useLive } from '@/services/backend/useLive';
import { directChatsSource } from '@/services/messaging/directChatsSource';
import { companyChatsSource } from '@/services/messaging/inbox/companyChatsSource';
import { companyEntries } from '@/services/messaging/inbox/companyEntries';
import { readKeptInbox } from '@/services/messaging/inbox/keptInbox';
import { supportChatSource } from '@/services/messaging/supportChatSource';
import { useApplicants } from './useApplicants';
import { type Inbox, useKeptInbox } from './useKeptInbox';
import { useMet } from './useMet';

/** All conversations of a company, live. */
export function useCompanyInbox(companyUid: string): Inbox {
  const chats = useLive(companyChatsSource, companyUid);
  const direct = useLive(directChatsSource, companyUid);
  const support = useLive(supportChatSource, companyUid);
  const { items: applications } = chats;
  const { items: directChats } = direct;
  const { supportChat } = support;
  const [met, meet] = useMet();
  // The memo hands over the same array until applications or met people change; a new one on each
  // render would run the effect in `useApplicants` each time.
  const applicants = useApplicants(
    useMemo(() => applications.filter(({ candidateUid = '' }) => met.has(candidateUid)), [applications, met]),
  );
  const key = `@keldo_cached_company_chats_${companyUid}`;
  /** Their faces show before their accounts have come. */
  const lastShown = useMemo(() => new Map(readKeptInbox(key).map((entry) => [entry.otherUid, entry])), [key]);
  // A freshly read card wins over the entry kept from last time, which only bridges the wait.
  const known = useMemo(
    () =>
      companyEntries(
        companyUid,
        { applications, supportChat, directChats },
        (uid) => applicants.get(uid) ?? lastShown.get(uid),
      ),
    [companyUid, applications, applicants, lastShown, supportChat, directChats],
  );
  return { ...useKeptInbox(key, known, [chats, direct, support]), meet };
}
