import { useMemo } from 'react';
import { useCompanyIdentity } from '@/components/core/useCompanyIdentity';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { type ChatActor, chatActorOf } from '@/services/messaging/chatActor';

/** Who the reader is in chats; null until the account is known. */
export function useChatActor(): ChatActor | null {
  const profile = useOwnProfile();
  const { companyName, companyLogo } = useCompanyIdentity();
  return useMemo(
    () => profile && chatActorOf(profile, { companyName, companyLogo }),
    [profile, companyName, companyLogo],
  );
}
