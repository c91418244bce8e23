import type { Timestamp } from 'firebase-admin/firestore';
import { expect, it } from 'vitest';
import { applicationDocuments, applicationsOf } from './applications';
import { crewDocuments } from './crew';
import { jobDocuments } from './jobs';
import { shipDocuments } from './ships';

const fieldsById = (documents: [string, Record<string, unknown>][]) =>
  new Map(documents.map(([path, fields]) => [path.split('/')[1], fields]));

it('nobody applies before a post appears, and the post counts its applications', () => {
  const jobs = fieldsById(jobDocuments(applicationsOf));
  const applied = new Map<unknown, number>();
  for (const [path, { jobId, appliedAt }] of applicationDocuments()) {
    const posted = jobs.get(String(jobId))!.createdAt as Timestamp;
    expect((appliedAt as Timestamp).toMillis(), path).toBeGreaterThan(posted.toMillis() - 60_000);
    applied.set(jobId, (applied.get(jobId) ?? 0) + 1);
  }
  for (const [id, job] of jobs) expect(job.applicationCount, id).toBe(applied.get(id) ?? 0);
});

it('crew members serve on ships of their own company', () => {
  const ships = new Set(shipDocuments().map(([, { companyUid, name }]) => `${companyUid} ${name}`));
  for (const [path, { companyUid, vessel }] of crewDocuments())
    if (vessel) expect(ships.has(`${companyUid} ${vessel}`), path).toBe(true);
});
