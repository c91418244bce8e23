/*
 * Checks that the separately built parts of the demo data agree with each other: posts with
 * applications, crews with ships, chats with applications, news with seafarers and pictures. Jobs
 * and applications are made once, when the module loads, and the tests only read them. Several
 * expectations are exact counts, so a ship, post or comment added to the data can need a new
 * number here too.
 */
import { readdirSync } from 'node:fs';
import type { Timestamp } from 'firebase-admin/firestore';
import { expect, it } from 'vitest';
import { crewCondition } from '@/utils/crew/crewCondition';
import { fieldsByState } from './applicationStates';
import { applicationDocuments, applicationsOf } from './applications';
import { applicationChats } from './conversations';
import { crewDocuments } from './crew';
import type { Document } from './document';
import { jobDocuments } from './jobs';
import { largeCompanyDocuments, largeCompanyMessages } from './largeCompany';
import { newsStories } from './news';
import { nameOf, SEAFARERS, seafarerDocuments } from './seafarers';
import { shipDocuments } from './ships';
import { TALENT_POOL } from './talentPool';

/**
 * The second part of the path, so jobs/x gives x.
 */
const idOf = (path: string) => path.split('/')[1]!;
/**
 * The posts get applicationsOf handed in, from which their counts can come; the second test
 * compares these with the applications themselves.
 */
const jobs = new Map(jobDocuments(applicationsOf).map(([path, fields]) => [idOf(path), fields]));
const applications = applicationDocuments();

it('a full market, in which no post outlives its time', () => {
  const published = [...jobs.values()].filter(({ status }) => status === 'active');
  expect(published.length).toBeGreaterThanOrEqual(300);
  // As many companies as FLEET in ships.ts has keys.
  expect(new Set(published.map(({ companyUid }) => companyUid)).size).toBe(20);
  // Works both ways: an active post that has expired fails, and so does an inactive one whose time
  // is not up. The id is the message, so a failure names the post.
  for (const [id, { status, expiresAt }] of jobs)
    expect((expiresAt as Timestamp).toMillis() > Date.now(), id).toBe(status === 'active');
});

it('nobody applies before a post appears, and the post counts its applications', () => {
  const applied = new Map<unknown, number>();
  for (const [path, { jobId, appliedAt }] of applications) {
    // An application for a post that does not exist throws here.
    const posted = jobs.get(String(jobId))!.createdAt as Timestamp;
    // Leaves less than a minute of play between two times that are worked out in separate calls.
    expect((appliedAt as Timestamp).toMillis(), path).toBeGreaterThan(posted.toMillis() - 60_000);
    applied.set(jobId, (applied.get(jobId) ?? 0) + 1);
  }
  // Runs over the posts and not the applications, so that a post nobody applied for is checked
  // too, against 0.
  for (const [id, job] of jobs) expect(job.applicationCount, id).toBe(applied.get(id) ?? 0);
});

it('applications stand in every state, each seafarer once for a post', () => {
  // Just the status is read from what comes back, so an empty ship and opening will do.
  const anyJob = { ship: {}, opening: {} } as Parameters<typeof fieldsByState>[0];
  const possible = Object.values(fieldsByState(anyJob)).map(({ status }) => status);
  // Sets are equal only if neither has something extra: a state that no application shows fails as
  // much as an unknown one.
  expect(new Set(applications.map(([, { status }]) => status))).toEqual(new Set(possible));
  expect(new Set(applications.map(([path]) => path)).size).toBe(applications.length);
});

it('crew members serve on ships of their own company', () => {
  // Company and name in one key, so a ship of the same name in another company does not count.
  // Crew without a vessel are passed over.
  const ships = new Set(shipDocuments().map(([, { companyUid, name }]) => `${companyUid} ${name}`));
  for (const [path, { companyUid, vessel }] of crewDocuments())
    if (vessel) expect(ships.has(`${companyUid} ${vessel}`), path).toBe(true);
});

it('the demo company has few posts and many applicants, some in every state', () => {
  const isOwn = ({ companyUid }: Document[1]) => companyUid === 'turkuazpusula';
  const own = applications.map(([, fields]) => fields).filter(isOwn);
  expect([...jobs.values()].filter(isOwn)).toHaveLength(12);
  expect(own.length).toBeGreaterThan(170);
  expect(new Set(own.map(({ status }) => status)).size).toBe(16);
  expect(new Set(own.map(({ matchScore }) => matchScore)).size).toBeGreaterThan(5);
});

it('every chat about an application has one', () => {
  const ids = new Set(applications.map(([path]) => path));
  for (const path of applicationChats().keys()) expect(ids).toContain(path);
});

it('the demo company has a whole fleet, and nobody there stands in for somebody else', () => {
  // Takes the whole pair of path and fields, unlike the isOwn above, which gets the fields alone.
  const isOwn = ([, { companyUid }]: Document) => companyUid === 'turkuazpusula';
  const crew = crewDocuments().filter(isOwn);
  // Four from FLEET and three from WITHOUT_POSTS in ships.ts.
  expect(shipDocuments().filter(isOwn)).toHaveLength(7);
  expect(new Set(crew.map(([, { name }]) => name)).size).toBe(96);
  const masters = crew.filter(([, { rank, vessel }]) => vessel && rank === 'Kaptan (Master)');
  // Two masters on one ship would make the set smaller than the list. Masters without a vessel
  // were left out before.
  expect(new Set(masters.map(([, { vessel }]) => vessel)).size).toBe(masters.length);
  for (const [path, { joinDate, contractMonths, vessel }] of crew) {
    const { contract } = crewCondition(String(joinDate), String(contractMonths), { vessel: String(vessel) });
    if (contract) expect(contract.daysLeft, path).toBeGreaterThan(3);
  }
});

it('whoever comments on the news or is answered there is one of the seafarers, and every picture is there', () => {
  const names = new Set(SEAFARERS.map(nameOf));
  // What really lies in the folder, so a renamed or deleted picture fails the test.
  const pictures = new Set(readdirSync(new URL('pictures/news', import.meta.url)));
  const stories = newsStories();
  const comments = stories.filter(([path]) => path.includes('/comments/'));
  expect(comments).toHaveLength(120);
  for (const [path, { userDisplayName, replyToUserDisplayName = userDisplayName }] of comments)
    expect(names, path).toContain(replyToUserDisplayName);
  // The folder's files lack the prefix of the address: news-storm.svg would be looked up as
  // storm.svg. Stories without a picture are skipped, while an address of another form throws.
  for (const [path, { imageUrl }] of stories)
    if (imageUrl) expect(pictures, path).toContain(/news-([\w-]+\.svg)/.exec(String(imageUrl))![1]);
});

it('the large company is as large as it says, and no document has the path of another', () => {
  const documents = largeCompanyDocuments();
  const count = (test: RegExp) => documents.filter(([path]) => test.test(path)).length;
  expect([count(/^crew/), count(/^ships/), count(/^jobs/), count(/^applications/)]).toEqual([
    300, 15, 100, 3000,
  ]);
  expect(Object.keys(largeCompanyMessages())).toHaveLength(500);
  const demo = [
    ...shipDocuments(),
    ...crewDocuments(),
    ...seafarerDocuments([...TALENT_POOL]),
    ...applications,
  ];
  // Demo and large company together, since a document written to a path already in use would
  // replace the first one.
  const paths = [...demo, ...documents].map(([path]) => path);
  expect(new Set(paths).size).toBe(paths.length);
});
