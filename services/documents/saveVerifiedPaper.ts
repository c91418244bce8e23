import { callFunction } from '@/services/backend/callFunction';
import type { ScannedType } from '@/utils/documents/judgeScan';
import type { PaperFile } from './paperFile';
import { storeDocumentFile } from './storeDocumentFile';

/** Stores a paper that the scan has shown to be the owner's; the server looks at the scan itself before it says so. */
export async function saveVerifiedPaper(
  uid: string,
  typeId: ScannedType,
  { content, type, name }: PaperFile,
  qrText = '',
) {
  await storeDocumentFile(uid, typeId, content, type);
  return callFunction<{ expiryDate: string | null }>('verifyPaper', { typeId, name, qrText });
}
