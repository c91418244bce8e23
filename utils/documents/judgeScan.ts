import { belgeIsmiKarsilastir } from './belgeIsmiKarsilastir';
import type { DocumentEntry } from './documentEntry';
import type { RegistryAnswer } from './gemiadami';
import type { ScanResult } from './scanResult';

type Holder = {
  firstName?: string;
  lastName?: string;
  tckn?: string;
  tcNo?: string;
  gemiadamiData?: { personalInfo?: RegistryAnswer['personalInfo'] } | null;
};
export type ScannedType = 'criminal_record' | 'passport';
export type ScanFault = 'profile without name' | 'nothing read' | 'other number' | 'other name';
/** By what the paper is proven to be the seafarer's own, or why it is not. */
type ScanVerdict = { source: NonNullable<DocumentEntry['verificationSource']> } | { fault: ScanFault };

const digitsOf = (text: string | number | undefined) => String(text ?? '').replace(/\D/g, '');

/** As the state registry knows the seafarer: the name in the profile can be changed for a moment. */
function nameOf({ firstName, lastName, gemiadamiData }: Holder) {
  const { name, surname } = gemiadamiData?.personalInfo ?? {};
  return name?.trim() && surname?.trim() ? [name, surname] : [firstName?.trim(), lastName?.trim()];
}

/** Whether a scanned criminal record or passport belongs to the account's owner. */
export function judgeScan(
  typeId: ScannedType,
  { tcNo, firstName, lastName, fullName }: Partial<ScanResult>,
  holder: Holder,
): ScanVerdict {
  const [ownFirst, ownLast] = nameOf(holder);
  if (!ownFirst || !ownLast) return { fault: 'profile without name' };
  const isPassport = typeId === 'passport';
  const name = fullName || [firstName, lastName].join(' ');
  const match = belgeIsmiKarsilastir(name, ownFirst, ownLast);
  const isRead = isPassport ? Boolean(firstName || fullName) : match !== 'isim-yok';
  if (!isRead) return { fault: 'nothing read' };
  const ownNumber = isPassport ? '' : digitsOf(holder.tckn || holder.tcNo);
  if (ownNumber && digitsOf(tcNo) !== ownNumber) return { fault: 'other number' };
  if (match !== 'eslesti') return { fault: 'other name' };
  return { source: isPassport ? 'mrz' : ownNumber ? 'qr+tc' : 'qr+name' };
}
