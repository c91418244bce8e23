/*
 * Fills a storage bucket with the demo's pictures and papers. into binds two writers to the
 * bucket, where picture goes through store and adds the SVG path, type and token. storeFiles draws
 * everything in memory, starts all uploads together and resolves once each has finished; one
 * failure rejects the whole.
 */
import { readdirSync, readFileSync } from 'node:fs';
import type { Bucket } from '@/operator/connect';
import { APPLICANTS } from '../applicants';
import { BANNERS } from '../banners';
import { COMPANIES, taxCertificateOf, WAITING_COMPANIES } from '../companies';
import { uploadedFiles } from '../papers';
import { SEAFARERS } from '../seafarers';
import { ALL_SHIPS } from '../ships';
import { TALENT_POOL } from '../talentPool';
import { drawBanner } from './drawBanner';
import { drawPortrait, PORTRAITS } from './drawPortrait';
import { drawShip } from './drawShip';
import { drawLogo } from './logos';
import { DOWNLOAD_TOKEN, fileOf } from './pictureAddress';
import { samplePdf } from './samplePdf';

/**
 * The closing slash makes names resolve inside this folder rather than beside it.
 */
const NEWS = new URL('news/', import.meta.url);

export function into(bucket: Bucket) {
  const store = (name: string, content: string, contentType: string, metadata = {}) =>
    bucket.file(name).save(content, {
      resumable: false,
      metadata: { contentType, cacheControl: 'public, max-age=86400', metadata },
    });
  // The token must be the one pictureAddress puts into its links, and fileOf must build the path
  // for both. Papers go through store directly and carry no token.
  const picture = (name: string, content: string) =>
    store(fileOf(name), content, 'image/svg+xml', { firebaseStorageDownloadTokens: DOWNLOAD_TOKEN });
  return { store, picture };
}

/** Logos, portraits, ships, papers and scenes that the demo data shows. */
export async function storeFiles(bucket: Bucket): Promise<void> {
  const { store, picture } = into(bucket);
  // The index is passed as the turn, so reordering ships or banners changes their looks.
  await Promise.all([
    ...COMPANIES.map(({ uid }) => picture(`logo-${uid}`, drawLogo(uid))),
    ...PORTRAITS.map((uid) => picture(`portrait-${uid}`, drawPortrait(uid))),
    ...ALL_SHIPS.map(({ id, type }, index) => picture(`ship-${id}`, drawShip(type, index))),
    ...BANNERS.map(({ id, title, line, shipType }, index) =>
      picture(`banner-${id}`, drawBanner(title, line, shipType, index)),
    ),
    picture('prize', readFileSync(new URL('prize.svg', import.meta.url), 'utf8')),
    ...readdirSync(NEWS).map((file) =>
      picture(`news-${file.replace('.svg', '')}`, readFileSync(new URL(file, NEWS), 'utf8')),
    ),
    ...WAITING_COMPANIES.map(({ uid }) =>
      store(taxCertificateOf(uid), samplePdf('Vergi Levhası'), 'application/pdf'),
    ),
    ...uploadedFiles([...SEAFARERS, ...APPLICANTS.map(({ seafarer }) => seafarer), ...TALENT_POOL]).map(
      ({ path, title }) => store(path, samplePdf(title), 'application/pdf'),
    ),
  ]);
}
