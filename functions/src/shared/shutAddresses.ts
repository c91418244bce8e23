import { addressKey } from '@/utils/addressKey';
import { db } from './backend';

/** One document for each address whose account is banned: with it nobody registers, also after the sign-in is deleted. */
export const shutAddresses = db.collection('shutAddresses');

export const shutAddress = (email: string) => shutAddresses.doc(addressKey(email));

export const isAddressShut = async (email: string | undefined) =>
  email !== undefined && (await shutAddress(email).get()).exists;
