import { readdirSync, readFileSync } from 'node:fs';
import { getApp } from 'firebase-admin/app';
import { getStorage } from 'firebase-admin/storage';
import { BANNERS } from '../banners';
import { COMPANIES } from '../companies';
import { questionFiles } from '../exams';
import { uploadedFiles } from '../papers';
import { SHIPS } from '../ships';
import { drawBanner } from './drawBanner';
import { drawShip } from './drawShip';
import { drawLogo } from './logos';
import { BUCKET, DOWNLOAD_TOKEN, fileOf } from './pictureAddress';
import { samplePdf } from './samplePdf';

const NEWS = new URL('news/', import.meta.url);

/** Logos, ships, papers, scenes and exam questions that the demo data shows. `backend` is host and port of the local one. */
export async function storeFiles(backend: string): Promise<void> {
  process.env.FIREBASE_STORAGE_EMULATOR_HOST = backend;
  const bucket = getStorage(getApp(backend)).bucket(BUCKET);
  const store = (name: string, content: string, contentType: string, metadata = {}) =>
    bucket.file(name).save(content, {
      resumable: false,
      metadata: { contentType, cacheControl: 'public, max-age=86400', metadata },
    });
  const picture = (name: string, content: string) =>
    store(fileOf(name), content, 'image/svg+xml', { firebaseStorageDownloadTokens: DOWNLOAD_TOKEN });
  await Promise.all([
    ...COMPANIES.map(({ uid }) => picture(`logo-${uid}`, drawLogo(uid))),
    ...SHIPS.map(({ id, type }, index) => picture(`ship-${id}`, drawShip(type, index))),
    ...BANNERS.map(({ id, title, line, shipType }, index) =>
      picture(`banner-${id}`, drawBanner(title, line, shipType, index)),
    ),
    ...readdirSync(NEWS).map((file) =>
      picture(`news-${file.replace('.svg', '')}`, readFileSync(new URL(file, NEWS), 'utf8')),
    ),
    ...uploadedFiles().map(({ path, title }) => store(path, samplePdf(title), 'application/pdf')),
    ...questionFiles().map(([name, content]) => store(name, content, 'application/json')),
  ]);
}
