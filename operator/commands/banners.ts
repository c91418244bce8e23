/*
 * Adds sponsors' banners and removes them, one Firestore document for each. The picture's address
 * serves as the banner's name: what `banner` stored is what `removeBanner` looks for.
 */
import { FieldValue } from 'firebase-admin/firestore';
import type { Banner } from '@/services/banners/banner';
import type { NewDocument } from '@/services/storedDocument';
import { type Command, UsageError } from '../command';

function webAddress(text: string) {
  if (!/^https?:\/\//i.test(text)) throw new UsageError(`"${text}" is no web address.`);
  return text;
}

export const banner: Command = {
  does: "shows a sponsor's picture on the seafarers' home, where the newest ten stand; 960 × 300 fits best",
  takes: ['picture', 'link'],
  example: 'https://kurs.example/stcw.webp https://kurs.example',
  async run([picture, link], { db }) {
    await db.collection('cms_banners').add({
      imageUrl: webAddress(picture!),
      linkUrl: webAddress(link!),
      createdAt: FieldValue.serverTimestamp(),
    } satisfies NewDocument<Banner>);
    return `${picture} is on the home.`;
  },
};

export const removeBanner: Command = {
  does: "takes a sponsor's picture off the home; devices follow within six hours",
  takes: ['picture'],
  example: 'https://kurs.example/stcw.webp',
  async run([picture], { db }) {
    // The address must match to the letter. The same picture may have been added more than once;
    // all its banners go.
    const { docs } = await db.collection('cms_banners').where('imageUrl', '==', picture).get();
    if (docs.length === 0) throw new UsageError(`There is no banner with the picture ${picture}.`);
    await Promise.all(docs.map(({ ref }) => ref.delete()));
    return `${picture} is gone.`;
  },
};
