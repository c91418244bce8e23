import { FieldValue } from 'firebase-admin/firestore';
import { HttpsError } from 'firebase-functions/https';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { CrewMember } from '@/services/crew/crewMember';
import type { DocumentChange } from '@/services/storedDocument';
import { parseExpiry } from '@/utils/dates/crewDates';
import { turkishDay } from '@/utils/dates/turkishDay';
import { autoExpiryDate } from '@/utils/documents/autoExpiryDate';
import type { DocumentEntry } from '@/utils/documents/documentEntry';
import { DOC_TO_CREW_FIELD } from '@/utils/documents/documentTypes';
import { judgeScan, type ScannedType } from '@/utils/documents/judgeScan';
import { readQrText } from '@/utils/documents/readQrText';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { invalid, readTexts } from '../shared/input';
import { paperFile } from './paperFile';
import { findReading, forgetReading } from './passportReading';

function readRequest(data: unknown) {
  const { typeId, name, qrText } = readTexts(data, 'typeId', 'name', 'qrText');
  if (typeId !== 'passport' && typeId !== 'criminal_record') throw invalid('Belge türü bilinmiyor.');
  return { typeId: typeId as ScannedType, name, qrText };
}

/** The crew record that follows the person's papers: the one of last time, or another when that one is gone. */
async function crewRecordOf(uid: string, crewId: string | undefined) {
  const { docs } = await db.collection('crew').where('userUid', '==', uid).get();
  return docs.find(({ id }) => id === crewId) ?? docs[0];
}

/**
 * Marks a stored passport or criminal record as verified when what was read on it names the caller. Nobody looks through
 * it again, and companies rely on the mark: the interface's own word is not enough.
 */
export const verifyPaper = callable(readRequest, async ({ typeId, name, qrText }, { uid, role, account }) => {
  if (role !== 'candidate')
    throw new HttpsError('permission-denied', 'Belgeler yalnızca denizci hesapları içindir.');
  const file = paperFile(uid, typeId);
  const [isStored] = await file.exists();
  if (!isStored) throw new HttpsError('not-found', 'Yüklenmiş bir belge yok.');
  const [{ md5Hash, contentType, generation }] = await file.getMetadata();

  const isPassport = typeId === 'passport';
  const found = isPassport ? await findReading(uid, md5Hash) : readQrText(qrText);
  const verdict = found && judgeScan(typeId, found, account);
  if (!verdict || 'fault' in verdict)
    throw new HttpsError('failed-precondition', 'Belgenin size ait olduğu doğrulanamadı.');

  const today = turkishDay(Date.now());
  const expiryDate = isPassport ? (found.expiryDate ?? null) : autoExpiryDate(typeId, parseExpiry(today)!);
  const entry: DocumentEntry = {
    hasFile: true,
    date: today,
    expiryDate,
    issueDate: found.issueDate ?? null,
    documentNumber: found.documentNumber ?? null,
    status: 'uploaded',
    verificationStatus: 'verified',
    verificationSource: verdict.source,
    source: 'user',
    autoExpiry: !isPassport,
    type: contentType,
    name: name || typeId,
  };
  const crewRecord = await crewRecordOf(uid, account.crewId);
  const batch = db.batch();
  batch.update(db.doc(`users/${uid}`), {
    [`documents.${typeId}`]: entry,
    ...(crewRecord && { crewId: crewRecord.id }),
  } satisfies DocumentChange<AccountDocument>);
  if (crewRecord) {
    const field = DOC_TO_CREW_FIELD[typeId];
    batch.update(crewRecord.ref, {
      uploadedDocCount: FieldValue.increment(1),
      verifiedDocCount: FieldValue.increment(1),
      ...(field && expiryDate && { [field]: expiryDate }),
    } satisfies DocumentChange<CrewMember>);
  }
  // Only this very file is checked now, not one that comes meanwhile.
  await file.setMetadata({ metadata: { state: null } }, { ifGenerationMatch: generation });
  await batch.commit();
  if (isPassport) await forgetReading(uid);
  return { expiryDate };
});
