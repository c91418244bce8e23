import { tx } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import { downloadFile } from '@/services/downloadFile';
import { personalDataReport, type ReportLists } from './personalDataReport';

/** Saves somebody's data as a page that the browser prints or keeps as PDF. Gives its address, valid for ten seconds. */
export async function generateUserDataPDF(user: AccountDocument, lists?: ReportLists): Promise<string> {
  try {
    const page = new Blob([personalDataReport(user, lists)], { type: 'text/html;charset=utf-8' });
    return downloadFile(page, `keldo-veri-ihraci-${user.uid || 'rapor'}.html`);
  } catch (error) {
    throw new Error((error as Error).message || tx('Dosya oluşturulamadı'));
  }
}
