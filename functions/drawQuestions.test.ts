/*
 * Draws interview questions for ranks and for positions in free wording, and checks how many come
 * and from which groups and topics.
 */
import { expect, it } from 'vitest';
import { RANKS } from '@/utils/ranks/ranks';
import { drawQuestions } from './src/assistants/interview/drawQuestions';

/**
 * Questions that share a group and topic fall together here, so a single entry means that they all
 * came from it.
 */
const groupsFor = (position: string) =>
  new Set(drawQuestions(position, true).map(({ group, topic }) => `${group}: ${topic.tr}`));

it('every rank is asked about its work, and a whole interview about the person too', () => {
  for (const rank of [...RANKS, 'Denizci']) {
    const work = drawQuestions(rank, true);
    expect(new Set(work).size, rank).toBe(5);
    expect(work.filter(({ type, group }) => type === 'behavioral' || group === 'general')).toEqual([]);
    // Skips the first five, so that what remains are the questions about the person.
    const person = drawQuestions(rank, false).slice(5);
    expect(new Set(person.map(({ topic }) => topic.tr)).size, rank).toBe(3);
    expect(person.filter(({ group }) => group !== 'general').length, rank).toBeLessThanOrEqual(1);
  }
});

it('a position is understood as people write it', () => {
  for (const cook of ['Aşçı (Cook)', 'gemi aşçısı'])
    expect([...groupsFor(cook)]).toEqual(['engine-and-hotel-ratings: Mutfak ve gıda']);
  expect([...groupsFor('Denizci')]).toEqual(['deck-ratings: Emniyet ve acil durum']);
});
