import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import interFont from '@/components/ui/fonts/inter.css?inline';
import type { Profile } from '@/services/account/accountDocument';
import type { Cv } from '@/services/cv/cv';
import { dataAddressOf } from '@/services/dataAddressOf';
import { printPage } from '@/services/printPage';
import { formatDay } from '@/utils/dates/crewDates';
import { largePhoto } from '@/utils/profile/profilePhoto';
import { escapeHtml } from '@/utils/text/escapeHtml';
import { CvPaper, type CvPaperProps } from './CvPaper';
import paperStyle from './cvPaper.css?raw';

/** React writes the page, so that nothing a person has typed can become markup in it. */
export function cvPage(paper: CvPaperProps): string {
  const sheet = document.createElement('div');
  const root = createRoot(sheet);
  flushSync(() => root.render(<CvPaper {...paper} />));
  // The initials lie beneath the photo.
  sheet.querySelector('img')?.setAttribute('onerror', 'this.remove()');
  const body = sheet.innerHTML;
  root.unmount();
  const title = escapeHtml(`${paper.cv.personalInfo?.name || paper.accountName || 'Keldo'} - CV`);
  return `<!doctype html>
<html lang="tr">
<head><meta charset="utf-8"><title>${title}</title><style>${interFont}${paperStyle}</style></head>
<body>${body}</body>
</html>`;
}

/** The picture itself as an address, so that the page needs nobody to show it; else the plain address. */
async function embedded(address: string): Promise<string> {
  try {
    const response = await fetch(address);
    if (!response.ok) return address;
    return await dataAddressOf(await response.blob());
  } catch {
    return address;
  }
}

export async function printCv(cv: Cv, { name, photoURL }: Profile) {
  const photo = largePhoto(photoURL);
  printPage(
    cvPage({
      cv,
      accountName: name,
      photo: photo && (await embedded(photo)),
      today: formatDay(new Date()),
    }),
  );
}
