/*
 * Tests reading a ship's particulars out of an uploaded file, and storing and finding ship photos,
 * against a local backend. Most calls go out as one company; staff, a seafarer and a rival company
 * sign in where rights or ownership matter. Refusals come back as error codes, so they are
 * compared like any other answer.
 */
import { deflateSync } from 'node:zlib';
import { afterAll, beforeAll, expect, it } from 'vitest';
import type { Client, LocalBackend } from '../tests/support/localBackend';
import { particularsPdf } from '../tests/support/particularsPdf';
import { addressOf, startWithPeople } from '../tests/support/people';
import { callFunction as call } from './testing/callFunction';

let backend: LocalBackend;
let company: Client;

beforeAll(async () => {
  backend = await startWithPeople();
  company = await backend.signIn(addressOf('company'));
});
afterAll(() => backend?.stop());

/**
 * btoa accepts characters up to code 255, so content must hold one byte per character.
 */
const read = (content: string, mimeType = 'application/pdf', client = company) =>
  call(client, 'parseShipPdf', { base64Data: btoa(content), mimeType });

it("reads a ship's particulars out of a PDF's text", async () => {
  // toEqual fails on an extra field as well as on a missing one, so a further particular that gets
  // recognised has to be added here.
  expect(await read(particularsPdf())).toEqual({
    shipName: 'M/V TURKUAZ DENIZ',
    callSign: 'TESTD',
    imoNo: 'IMO 9001999',
    mmsi: '271 000 199',
    nationality: 'Turkiye',
    portRegistry: 'Istanbul',
    vesselType: 'Multi-purpose dry cargo',
    classNo: 'TL 81999',
    owner: 'Turkuaz Pusula Denizcilik',
    operator: 'Turkuaz Pusula Denizcilik',
    loa: '126.40 m',
    lbp: '119.80 m',
    breadth: '20.20 m',
    depth: '10.40 m',
    draft: '7.60 m',
    freeboard: '2.80 m',
    grossNetTonnage: '6204 / 3180',
    deadweight: '9,450 t',
    capacity: '12400 m3',
    tankCapacity: '640 m3',
    fwAllowance: '158 mm',
    tpc: '21.4',
    holdHatch: '2 / 3',
    lightShip: '3480 t',
    maxHeight: '34 m',
    displacement: '12930 t',
    mainEngine: '6 cyl, medium speed',
    enginePower: '3840 kW',
    serviceSpeed: '13.5 kn',
    builtYard: 'Tuzla',
    keelLaidDate: '2010-03-15',
    launchDate: '2011-01-20',
  });
});

it('says so when a file cannot be read, and answers the next one', async () => {
  expect(await read('%PDF-1.4\nbroken')).toBe('functions/failed-precondition');
  expect(await read('no PDF at all')).toBe('functions/failed-precondition');
  expect(await read('a picture', 'image/jpeg')).toBe('functions/failed-precondition');
  // Empty data or a type that is not accepted counts as a wrong argument; the files above are
  // accepted as input but yield nothing.
  expect(await read('', 'application/pdf')).toBe('functions/invalid-argument');
  expect(await read('<svg>', 'text/html')).toBe('functions/invalid-argument');
  expect(await read(particularsPdf())).toMatchObject({ shipName: 'M/V TURKUAZ DENIZ' });
});

it('a small file that swells to hundreds of megabytes holds nobody up', async () => {
  // The fill text is repeated up to 300 MB of drawing commands, which deflate shrinks to a small
  // fraction.
  const page = deflateSync(Buffer.alloc(300_000_000, 'BT /F1 9 Tf 9 9 Td (LOA) Tj ET '));
  // The replacement is a function because a dollar sign among the compressed bytes would otherwise
  // be taken for a replacement pattern. Length counts the compressed bytes, and latin1 keeps each
  // of them as one character.
  const bomb = particularsPdf().replace(
    /<<\/Length \d+>>stream\n[\s\S]*?\nendstream/,
    () => `<</Length ${page.length}/Filter/FlateDecode>>stream\n${page.toString('latin1')}\nendstream`,
  );
  const start = Date.now();
  // Both are sent at once: the ordinary PDF must get its answer although the swelling one is being
  // worked on, and the time limit below covers the pair.
  const [answer, next] = await Promise.all([read(bomb), read(particularsPdf())]);
  expect(answer).toBe('functions/failed-precondition');
  expect(next).toHaveProperty('shipName');
  expect(Date.now() - start).toBeLessThan(15_000);
});

it('is for companies, and for staff who look after ships or crew', async () => {
  const staff = await backend.signIn(addressOf('staff'));
  const seafarer = await backend.signIn(addressOf('seafarer'));
  expect(await read(particularsPdf(), 'application/pdf', staff)).toHaveProperty('imoNo');
  expect(await read(particularsPdf(), 'application/pdf', seafarer)).toBe('functions/permission-denied');
  expect(await call(seafarer, 'fetchShipPhoto', { imo: '9001054' })).toBe('functions/permission-denied');
});

it("finds the company's own newest photo for an IMO number, else the newest that anybody has stored", async () => {
  const rival = await backend.signIn(addressOf('rival'));
  // A WebP file starts with RIFF, four bytes of size and WEBP; the label behind them tells the
  // pictures apart.
  const photo = (label: string) => `RIFF1234WEBP${label}`;
  const store = (client: Client, label: string, imo = '9001054') =>
    call(client, 'storeShipPhoto', { imo, picture: btoa(photo(label)) });
  const found = async (client: Client) => {
    // The photos are stored under the bare number but asked for with the IMO prefix, which must
    // make no difference.
    const { photoUrl } = await call(client, 'fetchShipPhoto', { imo: 'IMO 9001054', shipName: 'M/V ADA' });
    return (await fetch(photoUrl)).text();
  };
  await store(rival, 'theirs');
  // The company has stored none so far, so the rival's photo serves.
  expect(await found(company)).toBe(photo('theirs'));
  await store(company, 'older');
  // Each store is awaited before the next, so that it is clear which photo is the newest.
  await store(company, 'own');
  // 900105 is the beginning of 9001054; a search by prefix would take this photo for the company's
  // newest.
  await store(company, 'of another ship', '900105');
  await store(rival, 'newer');
  // The rival's later photo does not displace the company's own, while the rival gets newer
  // instead of theirs.
  expect([await found(company), await found(rival)]).toEqual([photo('own'), photo('newer')]);

  const nothing = { success: false, error: 'Bu gemiye ait fotoğraf bulunamadı.' };
  expect(await call(company, 'fetchShipPhoto', { imo: '9009999' })).toEqual(nothing);
  // A number that is really a path gets the same answer as an unknown ship, not an error code.
  expect(await call(company, 'fetchShipPhoto', { imo: '../x' })).toEqual(nothing);
});
