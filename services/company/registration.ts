import { deleteField } from 'firebase/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import { callFunction, type FunctionCallError } from '@/services/backend/callFunction';
import { storeFile } from '@/services/backend/storeFile';
import type { PaperFile } from '@/services/documents/paperFile';
import { forgetDeletedAccount } from '@/services/profile/forgetDeletedAccount';
import { keepTrying } from '@/utils/keepTrying';
import { extensionOf } from './companyPaper';

/** Who was let in while this was on its way stays in. */
const askingForApproval = ({ status }: AccountDocument) =>
  status === 'Chosen' ? {} : { status: 'Pending' as const, isVerified: false };

export type CompanyPapers = { taxCertificate: PaperFile; activityCertificate: PaperFile | null };

/** Stores what proves that the company exists, and asks Keldo's staff to look at it. */
export async function sendCompanyPapers(
  uid: string,
  { taxCertificate, activityCertificate }: CompanyPapers,
  signal: AbortSignal,
) {
  const store = async (name: 'vergi_levhasi' | 'faaliyet_belgesi', paper: PaperFile) => {
    const path = `companies/${uid}/${name}.${extensionOf(paper)}`;
    await storeFile(path, paper.content, paper.type, { signal });
    return path;
  };
  const documentPath = await store('vergi_levhasi', taxCertificate);
  const documentPath2 = activityCertificate && (await store('faaliyet_belgesi', activityCertificate));
  await updateAccountNow(uid, (account) => ({
    documentPath,
    documentUrl: deleteField(),
    ...(documentPath2 && { documentPath2, documentUrl2: deleteField() }),
    ...askingForApproval(account),
  }));
}

export const requestTestUse = (uid: string, testRequestNote: string) =>
  updateAccountNow(uid, (account) => ({
    testRequest: true,
    testRequestNote,
    testRequestAt: new Date().toISOString(),
    ...askingForApproval(account),
  }));

const PATIENCE = 300_000;

/** Removes the account and all that came with it, as soon as the backend can be reached. Fails when it refuses. */
export const removeRegistration = (uid: string) =>
  new Promise<void>((resolve, reject) => {
    const attempt = () =>
      callFunction('deleteMyAccount', { registration: 'cancelled' }, PATIENCE).then(
        () => resolve(forgetDeletedAccount(uid)),
        (error: FunctionCallError) => {
          if (error.code === 'functions/unavailable') throw error;
          reject(error);
        },
      );
    attempt().catch(() => keepTrying(attempt));
  });
