import { belgeIsmiKarsilastir } from './belgeIsmiKarsilastir';
import type { DocumentEntry } from './documentEntry';
import type { ScanResult } from './scanResult';

type Holder = { firstName?: string; lastName?: string; tckn?: string; tcNo?: string };
export type ScannedType = 'criminal_record' | 'passport';
export type ScanFault = 'profile without name' | 'nothing read' | 'other number' | 'other name';
/** By what the paper is proven to be the seafarer's own, or why it is not. */
type ScanVerdict = { source: NonNullable<DocumentEntry['verificationSource']> } | { fault: ScanFault };

const digitsOf = (text: string | number | undefined) => String(text ?? '').replace(/\D/g, '');

/** Whether a scanned criminal record or passport belongs to the account's owner. */
export function judgeScan(
  typeId: ScannedType,
  { tcNo, firstName, lastName, fullName }: Partial<ScanResult>,
  holder: Holder,
): ScanVerdict {
  if (!holder.firstName?.trim() || !holder.lastName?.trim()) return { fault: 'profile without name' };
  const isPassport = typeId === 'passport';
  const name = fullName || [firstName, lastName].join(' ');
  const match = belgeIsmiKarsilastir(name, holder.firstName, holder.lastName);
  const isRead = isPassport ? Boolean(firstName || fullName) : match !== 'isim-yok';
  if (!isRead) return { fault: 'nothing read' };
  const ownNumber = isPassport ? '' : digitsOf(holder.tckn || holder.tcNo);
  if (ownNumber && digitsOf(tcNo) !== ownNumber) return { fault: 'other number' };
  if (match !== 'eslesti') return { fault: 'other name' };
  return { source: isPassport ? 'mrz' : ownNumber ? 'qr+tc' : 'qr+name' };
}
