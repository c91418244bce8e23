import type { QueryDocumentSnapshot } from 'firebase-admin/firestore';
import { getStorage } from 'firebase-admin/storage';
import { db } from '../../shared/backend';

/** The file behind the address in a message: anybody writes these, and some name none. */
function photoOf(message: QueryDocumentSnapshot): string | undefined {
  const [, name] = /\/o\/(contact_images%2F[^/?]+)/.exec(message.get('imageUrl')) ?? [];
  try {
    return name && decodeURIComponent(name);
  } catch {
    return undefined;
  }
}

/** Its photo goes along, unless it is somebody else's: a message can name any. */
export async function forgetContactMessage(message: QueryDocumentSnapshot): Promise<void> {
  const photo = photoOf(message);
  await message.ref.delete();
  if (!photo) return;
  const others = await db.collection('contact_messages').where('imageUrl', '>', '').select('imageUrl').get();
  if (others.docs.some((other) => photoOf(other) === photo)) return;
  await getStorage().bucket().file(photo).delete({ ignoreNotFound: true });
}
