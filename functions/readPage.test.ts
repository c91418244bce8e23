/*
 * Tests the reading of a company's web page: which addresses may be reached, when reading is given
 * up, and what text is left of the markup. A local HTTP server plays the public site, and its
 * request paths act out a redirect, a loop, a picture and an endless body. The network object
 * replaces name lookup and the address check, so that company.example ends at this server.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { isPublicAddress } from './src/company/website/isPublicAddress';
import { pageText } from './src/company/website/pageText';
import { type Network, readPage } from './src/company/website/readPage';

/** Plays the public internet at 127.0.0.1; "inside.example" stands in the own network. */
const NAMES: Record<string, string[]> = {
  'company.example': ['127.0.0.1'],
  'inside.example': ['10.0.0.7'],
  'both.example': ['127.0.0.1', '10.0.0.7'],
};
const network: Network = {
  resolve: ((host: string, _: object, done: (error: Error | null, found?: object[]) => void) => {
    // A name outside NAMES gives undefined, which the next line turns into a lookup error.
    const found = NAMES[host]?.map((address) => ({ address, family: 4 }));
    done(found ? null : new Error(`ENOTFOUND ${host}`), found);
  }) as never,
  mayReach: (address) => address === '127.0.0.1' || isPublicAddress(address),
};

/**
 * Paths the server was asked for, so that a case can prove that no request arrived.
 */
const asked: string[] = [];
const server = createServer(({ url = '' }, answer) => {
  asked.push(url);
  const to = /^\/to\/(.+)/.exec(url)?.[1];
  if (to) answer.writeHead(302, { location: decodeURIComponent(to) }).end();
  else if (url === '/loop') answer.writeHead(302, { location: '/loop' }).end();
  else if (url === '/picture') answer.writeHead(200, { 'content-type': 'image/png' }).end('x');
  else if (url === '/endless') {
    answer.writeHead(200, { 'content-type': 'text/html' });
    // Writes the next piece once the last one is handled, and stops when the reader has hung up;
    // otherwise it would go on after the case.
    const more = () => answer.write('x'.repeat(100_000), () => answer.destroyed || setImmediate(more));
    more();
  } else
    answer
      .writeHead(200, { 'content-type': 'text/html; charset=windows-1254' })
      .end(Buffer.from('<p>Denizcilik \xDE\xDD', 'latin1'));
});
let site: string;
beforeAll(async () => {
  // Port 0 lets the system pick a free port, which is known only once the server listens.
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready));
  site = `http://company.example:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  // close() alone would wait for connections that are still open.
  server.closeAllConnections();
  server.close();
});

it('reads a page, also behind a redirect and in an old encoding', async () => {
  await expect(readPage(`${site}/to/%2Fabout`, network)).resolves.toBe('<p>Denizcilik Şİ');
});

it.each([
  'http://inside.example/',
  'http://both.example/',
  'http://10.0.0.7/',
  'http://169.254.169.254/computeMetadata/v1/',
  'http://[::1]/',
  'http://[::ffff:10.0.0.7]/',
  'http://[64:ff9b::a00:7]/',
  'http://[fd00::1]/',
  'http://167772167/',
  'http://0xA.0.0.7/',
  'http://012.0.0.7/',
  'http://10.7/',
  'http://%31%30.0.0.7/',
  'file:///etc/passwd',
])('never goes to %s, also when a public page leads there', async (address) => {
  const refusal = /does not lie in the public internet/;
  await expect(readPage(address, network)).rejects.toThrow(refusal);
  // The same address as a redirect target: the check has to run again for each hop.
  await expect(readPage(`${site}/to/${encodeURIComponent(address)}`, network)).rejects.toThrow(refusal);
});

it('the real network is closed at this machine, whatever it is called', async () => {
  const { port } = server.address() as AddressInfo;
  asked.length = 0;
  for (const host of ['127.0.0.1', 'localhost', '2130706433', '0', '127.1', '[::1]', '[::ffff:7f00:1]'])
    await expect(readPage(`http://${host}:${port}/`)).rejects.toThrow();
  // A rejection could also come after a request; the empty list shows that none reached the
  // server.
  expect(asked).toEqual([]);
});

it('gives up on pages without end, and on what is no page', async () => {
  await expect(readPage(`${site}/loop`, network)).rejects.toThrow('without end');
  await expect(readPage(`${site}/picture`, network)).rejects.toThrow('image/png');
  // An endless page is no error: it is cut off, and what has arrived is returned.
  expect((await readPage(`${site}/endless`, network)).length).toBeLessThan(3 * 1024 * 1024);
});

it.each([
  ['8.8.8.8', true],
  ['172.15.0.1', true],
  ['172.31.0.1', false],
  ['100.100.0.1', false],
  ['255.255.255.255', false],
  ['2a00:1450::1', true],
  ['2002:a00:7::', false],
  ['fe80::1', false],
  ['company.example', false],
])('%s is public: %s', (address, isPublic) => expect(isPublicAddress(address)).toBe(isPublic));

it('a page tells what a visitor reads', () => {
  const page = `<head><meta name="description" content="Kuru y&uuml;k &amp; tanker"><title>x</title></head>
    <body class="a"><script>var a = '<p>no</p>'</script><!-- <p>no</p> --><svg/><h1>Mavi&nbsp;Ufuk</h1><p>1998'den <b>beri</b></p></body>`;
  // A block tag ends a line, while an inline one such as b leaves no gap.
  expect(pageText(page)).toEqual({ about: 'Kuru y&uuml;k & tanker', text: "Mavi Ufuk\n1998'den beri" });
});

it.each(['<', '<p ', '<script ', '<!--', ' name="description"'])('2 MB of "%s" hold nobody up', (piece) => {
  const start = performance.now();
  // None of the openings is ever closed, so a pattern that searches to the end from each of them
  // would take quadratic time.
  pageText(`<meta ${piece.repeat(2 ** 21 / piece.length)}`);
  expect(performance.now() - start).toBeLessThan(5000); // else minutes
});
