import { companyIdOf, type Profile } from '@/services/account/accountDocument';
import { asName } from '@/utils/text/asName';
import type { ChatSide } from './chatMessage';
import type { ChatPerson } from './directChat';

/** Who somebody is in chats: staff read and write as their company. */
export type ChatActor = ChatPerson & {
  side: ChatSide;
  /** Stored files belong to the person who is signed in. */
  uploaderUid: string;
};

type Company = { companyName: string; companyLogo: string };

export function chatActorOf(profile: Profile, { companyName, companyLogo }: Company): ChatActor {
  const companyUid = companyIdOf(profile);
  const person = companyUid
    ? { uid: companyUid, name: asName(companyName) || 'Şirket', photoURL: companyLogo || null }
    : { uid: profile.uid, name: asName(profile.name) || 'Denizci', photoURL: profile.photoURL || null };
  return { ...person, side: companyUid ? 'company' : 'candidate', uploaderUid: profile.uid };
}
