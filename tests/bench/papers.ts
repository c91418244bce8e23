import { openDemoSite, signIn, timeToScreen } from './demoSite';
import { figure, median } from './figure';

const RUNS = 7;
const CERTIFICATES = 60;
/** The certificates stand below the papers, and a competence below them. */
const WALLET = { path: '/documents', selector: 'article h3', count: CERTIFICATES + 1 };

export async function measurePapers() {
  const { admin, visitor, origin, close } = await openDemoSite();
  const certificate = {
    number: 'ORNEK-1',
    stcwRule: 'II/1',
    dateOfIssue: '09.05.2023',
    dateOfExpiry: '09.05.2028',
  };
  await admin.db.doc('users/boracapa').update({
    'gemiadamiData.trainingCertificates': Array.from({ length: CERTIFICATES }, (_, index) => ({
      ...certificate,
      name: `Köprüüstü Kaynak Yönetimi ${index + 1}`,
    })),
  });
  await signIn(visitor, origin, 'boracapa');
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) times.push(await timeToScreen(visitor, origin, WALLET));
  figure(`wallet with 17 papers and ${CERTIFICATES} certificates`, median(times), 'ms', 300);
  await close();
}
