import { beginningOf } from '@/utils/text/beginningOf';
import type { AssistantMessage } from './assistantMessage';

export const LONGEST_TITLE = 35;
const NOT_STORED: readonly unknown[] = ['job_cards', 'crew_cards', 'job_preview'];

/** Lists of posts and crew are old by the next visit. */
export const isStored = ({ type }: AssistantMessage) => !NOT_STORED.includes(type);

/** None while nothing tells what it is about. */
export function titleOf(said: readonly AssistantMessage[]): string | undefined {
  const title = (said.find(({ sender }) => sender === 'user') ?? said.find(({ text }) => text))?.text;
  return title && title.length > LONGEST_TITLE ? `${beginningOf(title, LONGEST_TITLE)}…` : title;
}

/**
 * Earlier versions kept the conversation here, on the device alone. Under longer keys stands what could not be stored
 * yet.
 */
export const deviceKey = (uid: string) => `@keldo_company_chat_${uid}`;
