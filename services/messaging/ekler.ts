import { askAgain } from '@/services/backend/askAgain';
import { callFunction } from '@/services/backend/callFunction';
import { isTrustedAddress } from '@/services/isTrustedAddress';
import type { ChatKind, ChatMessage } from './chatMessage';

type Chat = { chatType: ChatKind; chatId: string };
type Carrier = Pick<ChatMessage, 'documentData' | 'imageUrl'>;
type Link = string | null;
type Waiting = { resolve: (link: Link) => void; reject: (error: unknown) => void };

const FOLDER = 'chat_uploads%2F';
const BATCH_WINDOW = 30;
const MOST_PATHS = 60;
/** A link is dropped before it ends in somebody's hands. */
const SAFETY = 300_000;
const MISSING_FOR = 600_000;

/** Of a stored download link into the chats' folder: "…/v0/b/{bucket}/o/{encoded path}?…". */
function pathInLink(link: string | undefined): string | undefined {
  const encoded = /\/v0\/b\/[^/]+\/o\/([^?#]+)/.exec(link ?? '')?.[1];
  try {
    return encoded?.startsWith(FOLDER) ? decodeURIComponent(encoded) : undefined;
  } catch {
    return undefined; // the other side may have written anything
  }
}

/** The storage path of a message's file; none for a paper of the profile and for other links. */
export function ekYolu({ documentData, imageUrl }: Carrier): string | undefined {
  if (documentData?.docOwnerUid) return undefined;
  return documentData?.path || pathInLink(documentData?.url) || pathInLink(imageUrl);
}

export const ekVarMi = ({ documentData, imageUrl }: Carrier) =>
  Boolean(documentData?.path || documentData?.docOwnerUid || documentData?.url || imageUrl);

const links = new Map<string, { link: Link; until: number }>();
const prepared = new Set<string>();
/** For each chat the paths that are asked for next, with who waits for them. */
const batches = new Map<string, Map<string, Waiting[]>>();

async function resolveBatch({ chatType, chatId }: Chat, key: string): Promise<void> {
  const waiting = [...(batches.get(key) ?? [])];
  batches.delete(key);
  for (let start = 0; start < waiting.length; start += MOST_PATHS) {
    const chunk = waiting.slice(start, start + MOST_PATHS);
    const paths = chunk.map(([path]) => path);
    try {
      const { urls, expiresInMs } = await askAgain(() =>
        callFunction<{ urls: Record<string, Link>; expiresInMs: number }>('getChatFileUrls', {
          ...{ chatType, chatId, paths },
        }),
      );
      for (const [path, callers] of chunk) {
        const link = urls[path] ?? null;
        const life = link ? Math.max(0, expiresInMs - SAFETY) : MISSING_FOR;
        links.set(path, { link, until: Date.now() + life });
        for (const { resolve } of callers) resolve(link);
      }
    } catch (error) {
      for (const { reject } of chunk.flatMap(([, callers]) => callers)) reject(error);
    }
  }
}

/**
 * A link to a file of a chat that ends after a while; null when the backend says that the file is gone. Asked for together
 * with others.
 */
export function ekBaglantisiYoldan(chat: Chat, path: string): Promise<Link> {
  const known = links.get(path);
  if (known && known.until > Date.now()) return Promise.resolve(known.link);
  const key = `${chat.chatType}/${chat.chatId}`;
  const batch = batches.get(key) ?? new Map<string, Waiting[]>();
  if (!batches.has(key)) {
    batches.set(key, batch);
    setTimeout(() => void resolveBatch(chat, key), BATCH_WINDOW);
  }
  return new Promise((resolve, reject) => batch.set(path, [...(batch.get(path) ?? []), { resolve, reject }]));
}

/** Opens a message's attachment. A paper of the profile is asked for anew each time, and may be refused. */
export async function ekBaglantisi(chat: Chat, message: Carrier & { id: string }): Promise<Link> {
  const { docOwnerUid: uid, docId } = message.documentData ?? {};
  if (!uid || !docId) return ekGosterimAdresi(chat, message);
  const request = { uid, docId, ...chat, messageId: message.id };
  return (await callFunction<{ url?: string }>('getSecureDocumentUrl', request)).url ?? null;
}

/** What a thumbnail or a player shows; papers of the profile are never shown unasked. */
export async function ekGosterimAdresi(chat: Chat, message: Carrier): Promise<Link> {
  const { documentData, imageUrl } = message;
  if (documentData?.docOwnerUid) return null;
  const path = ekYolu(message);
  if (path) return ekBaglantisiYoldan(chat, path);
  const address = documentData?.url || imageUrl;
  return address && isTrustedAddress(address) ? address : null;
}

/** Fetches the links of a list before it is scrolled. */
export async function ekleriOnceHazirla(chat: Chat, messages: readonly Carrier[]): Promise<void> {
  const paths = new Set(messages.map(ekYolu).filter((path) => path !== undefined));
  await Promise.all(
    [...paths]
      .filter((path) => !prepared.has(path))
      .map(async (path) => {
        const link = await ekBaglantisiYoldan(chat, path).catch(() => null); // asked for anew once it is seen
        if (link) prepared.add(path);
      }),
  );
}
