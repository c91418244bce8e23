import type { AccountDocument } from '@/services/account/accountDocument';
import type { GemiadamiData } from '@/utils/documents/gemiadami';
import { fullNameOf, type PersonNames } from '@/utils/text/personNames';

export type ActivationForm = { identityNumber: string; walletNumber: string; hasConsent: boolean };

/** A registry record and the wallet number it was asked for with: the field may have changed since. */
export type Found = { record: GemiadamiData; cuzdanNo: string };

export const CONSENT_MISSING = 'Devam etmek için veri doğrulama onayını kabul etmeniz gerekmektedir.';

/** What keeps the query from being sent, or null. */
export function problemOf({ identityNumber, walletNumber, hasConsent }: ActivationForm): string | null {
  if (!hasConsent) return CONSENT_MISSING;
  if (!identityNumber.trim() || !walletNumber.trim()) return 'Lütfen TCKN ve Cüzdan No alanlarını doldurun.';
  if (!/^\d{11}$/.test(identityNumber.trim())) return 'TCKN 11 haneli bir sayı olmalıdır.';
  return null;
}

/** What the finish writes. The registry fills in a name that the account lacks; none is ever emptied. */
export function activatedFields(names: PersonNames, { record, cuzdanNo }: Found): AccountDocument {
  const firstName = names.firstName.trim() || record.personalInfo.name?.trim() || '';
  const lastName = names.lastName.trim() || record.personalInfo.surname?.trim() || '';
  const name = fullNameOf({ firstName, lastName });
  return {
    gemiadamiData: record,
    cuzdanNo,
    firstName: firstName || undefined,
    lastName: lastName || undefined,
    name: name || undefined,
    isVerified: true,
    activationSkipped: false,
  };
}
