import { onDocumentDeleted } from 'firebase-functions/firestore';
import type { Application } from '@/services/applications/application';
import type { Ship } from '@/services/ships/ship';
import type { DocumentChange } from '@/services/storedDocument';
import { db, following } from '../shared/backend';
import { updateAll } from '../shared/writeAll';

/** Nobody joins a ship that is gone. Calls know it by its name alone, so that another one of that name keeps them. */
export const takeBackCalls = onDocumentDeleted(following('ships/{id}'), async ({ data }) => {
  const { companyUid, name }: Partial<Ship> = data?.data() ?? {};
  if (!companyUid || !name) return;
  const having = (list: string, field: string) =>
    db.collection(list).where('companyUid', '==', companyUid).where(field, '==', name);
  if (!(await having('ships', 'name').limit(1).get()).empty) return;
  const called = await having('applications', 'opShip').get();
  await updateAll(called.docs, { opShip: '' } satisfies DocumentChange<Application>);
});
