import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { expect, inject, onTestFinished, test } from 'vitest';
import { Program, temporaryFolder, until } from './program';

/** An installed program, and a release feed that offers version 99.0.0 of it once that is published. */
async function install({ isDamaged = false } = {}) {
  const folder = temporaryFolder();
  const image = join(folder, 'Keldo.AppImage');
  const pidFile = join(folder, 'pid');
  const log = join(folder, 'log');
  writeFileSync(image, 'version 1.3.0');
  // As the real package: installed at the end of the program it does not start a new one. `exec` keeps the process id.
  const release = Buffer.from(`#!/bin/sh
[ -n "$APPIMAGE_EXIT_AFTER_INSTALL" ] && exit 0
echo $$ > ${pidFile}
unset NODE_CHANNEL_FD
exec ${process.execPath} --require ${inject('built')}/build-standin/register.js ${inject('built')}/build/main.js --dev > ${log} 2>&1
`);
  onTestFinished(() => {
    if (existsSync(pidFile)) process.kill(Number(readFileSync(pidFile, 'utf8')), 'SIGKILL');
  });

  const sha512 = createHash('sha512').update(release).digest('base64');
  let publish = () => {};
  const published = new Promise<void>((resolve) => {
    publish = resolve;
  });
  const feed = createServer(async (request, response) => {
    if (request.url?.startsWith('/latest-linux.yml')) {
      await published;
      response.end(
        `version: 99.0.0\nfiles:\n  - url: Keldo-99.0.0.AppImage\n    sha512: ${sha512}\n    size: ${release.length}\n`,
      );
    } else if (request.url === '/Keldo-99.0.0.AppImage') {
      response.writeHead(302, { location: '/mirror/Keldo.AppImage' }).end();
    } else if (request.url === '/mirror/Keldo.AppImage') {
      response.end(isDamaged ? Buffer.alloc(release.length) : release);
    } else response.writeHead(404).end();
  }).listen(0, '127.0.0.1');
  onTestFinished(() => void feed.close());
  await once(feed, 'listening');
  const { port } = feed.address() as AddressInfo;
  writeFileSync(
    join(folder, 'app-update.yml'),
    `provider: generic\nurl: http://127.0.0.1:${port}\nupdaterCacheDirName: keldo-desktop-updater\n`,
  );

  const program = new Program({
    env: {
      APPIMAGE: image,
      STANDIN_PACKAGED: '1',
      STANDIN_RESOURCES: folder,
      STANDIN_LONG_WAIT: '1000',
      STANDIN_SLOW_QUIT: '700',
      XDG_CACHE_HOME: join(folder, 'cache'),
    },
  });
  const read = (file: string) => (existsSync(file) ? readFileSync(file, 'utf8') : '');
  return { program, publish, isReplaced: () => read(image) === release.toString(), newLog: () => read(log) };
}

const tooltips = (program: Program) => program.seen('tooltip').map(({ text }) => text);

test('installs an update at once and comes back as the new version', async () => {
  const { program, publish, isReplaced, newLog } = await install();
  await program.ready();
  await program.do('answerMessage', 0);
  publish();
  expect(await program.exit).toBe(0);
  expect(program.seen('message-box')[0]?.options).toMatchObject({
    title: 'Güncelleme hazır',
    message: 'Keldo 99.0.0 indirildi.',
    buttons: ['Şimdi yeniden başlat', 'Daha sonra'],
    defaultId: 0,
    cancelId: 1,
  });
  expect(tooltips(program)).toEqual(
    expect.arrayContaining([
      'Keldo — güncelleme indiriliyor…',
      'Keldo — güncelleme hazır, yeniden başlatınca kurulacak',
    ]),
  );
  expect(isReplaced()).toBe(true);
  await until(() => newLog().includes('[Keldo] Yerel sunucu'));
});

test('installs a postponed update when the program ends, and tells the page of it', async () => {
  const { program, publish, isReplaced } = await install();
  await program.ready();
  await program.page('keldoDesktop.installUpdate()'); // nothing is downloaded yet: it must not end the program
  publish();
  await until(() => program.seen('message-box').length === 1);
  expect(await program.page('heard')).toEqual(['available 99.0.0', 'downloaded']);
  expect(await program.do('closeWindow')).toBe(false);
  expect(isReplaced()).toBe(false);
  expect(await program.quit()).toBe(0);
  expect(isReplaced()).toBe(true);
});

test('never installs a damaged download', async () => {
  const { program, publish, isReplaced } = await install({ isDamaged: true });
  await program.ready();
  publish();
  await until(() => tooltips(program).includes('Keldo — güncelleme alınamadı'));
  await until(() => program.output.includes('[autoUpdater] sha512 checksum mismatch'));
  expect(await program.quit()).toBe(0);
  expect(isReplaced()).toBe(false);
});
