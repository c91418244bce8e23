import { extractDocDatesFromUserData } from '@/utils/crew/extractDocDatesFromUserData';
import type { MatchedAccount } from './matchedAccount';

type Typed = { name?: string; rank?: string };

/** What was typed about a member, with what the account that was found knows better. Contact data stay as typed. */
export const crewOfMatchedAccount = <Crew extends Typed>(crew: Crew, account: MatchedAccount) => ({
  ...crew,
  name: account.name || crew.name || '',
  rank: account.position || account.rank || crew.rank || '',
  photoURL: account.photoURL || '',
  ...extractDocDatesFromUserData(account),
  userUid: account.uid,
  source: 'keldo' as const,
});
