/*
 * Deletes a crew member after a question, and tells the outcome in a message box. A refusal ends
 * it before any further code is loaded.
 */
import { tx } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';
import { getFirebaseErrorMessage } from '@/services/logging/getFirebaseErrorMessage';
import { askInBox, tellInBox } from '@/services/messageBox';

export async function deleteCrewMember({ id, name = '' }: CrewMember, companyUid: string) {
  if (!askInBox(tx('"{name}" personelini silmek istediğinize emin misiniz?', { name }))) return;
  try {
    const [{ deleteMember }, { COMPANY_MOVES, moveAsCompany }] = await Promise.all([
      import('@/services/crew/deleteMember'),
      import('@/services/applications/companyMoves'),
    ]);
    // Both modules are loaded by now, so a failed download ends in the catch before the deletion
    // has begun.
    await deleteMember(id, companyUid, (application) =>
      moveAsCompany(application, COMPANY_MOVES.releaseFromCrew),
    );
    tellInBox(tx('{name} silindi.', { name }));
  } catch (error) {
    tellInBox(tx('Hata: {mesaj}', { mesaj: getFirebaseErrorMessage(error) }));
  }
}
