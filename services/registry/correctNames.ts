import { updateAccountNow } from '@/services/account/updateAccountNow';
import { syncUserNameToCrew } from '@/services/crew/syncUserNameToCrew';
import type { RegistryAnswer } from '@/utils/documents/gemiadami';
import { nameProblem } from '@/utils/text/nameProblem';
import { fullNameOf, matchesRecord, type PersonNames } from '@/utils/text/personNames';

export const NAMES_MISSING = 'Lütfen ad ve soyad alanlarını doldurun.';

/** What is wrong with the names that a seafarer gives for a registry record, or null. */
export function correctionProblem(names: PersonNames, record: RegistryAnswer): string | null {
  if (!names.firstName.trim() || !names.lastName.trim()) return NAMES_MISSING;
  if (!matchesRecord(names, record)) return 'Bu isim de devlet kayıtlarıyla uyuşmuyor.';
  return nameProblem(names.firstName, names.lastName) ?? null;
}

/** Stores them in the account, and in the crew lists that hold it. */
export async function correctNames(uid: string, names: PersonNames) {
  const firstName = names.firstName.trim();
  const lastName = names.lastName.trim();
  const name = fullNameOf({ firstName, lastName });
  await updateAccountNow(uid, { firstName, lastName, name });
  void syncUserNameToCrew(uid, name);
}
