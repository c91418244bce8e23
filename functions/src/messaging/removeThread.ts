import { getStorage } from 'firebase-admin/storage';
import { tree } from '../shared/backend';
import type { Chat } from './chat';

/** Takes a chat's messages and files away; its summary is a document of its own. */
export async function removeThread({ kind, id }: Chat): Promise<void> {
  await tree()
    .ref()
    .update({ [`chats/${kind}/${id}`]: null, [`typing/${kind}_${id}`]: null });
  await getStorage()
    .bucket()
    .deleteFiles({ prefix: `chat_uploads/${id}/` });
}
