import { tx } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';
import { getFirebaseErrorMessage } from '@/services/logging/getFirebaseErrorMessage';
import { askInBox, tellInBox } from '@/services/messageBox';

export async function deleteCrewMember({ id, name = '' }: CrewMember, companyUid: string) {
  if (!askInBox(tx('"{name}" personelini silmek istediğinize emin misiniz?', { name }))) return;
  try {
    const { deleteMember } = await import('@/services/crew/deleteMember');
    await deleteMember(id, companyUid);
    tellInBox(tx('{name} silindi.', { name }));
  } catch (error) {
    tellInBox(tx('Hata: {mesaj}', { mesaj: getFirebaseErrorMessage(error) }));
  }
}
