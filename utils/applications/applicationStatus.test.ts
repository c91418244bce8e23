import { Timestamp } from 'firebase/firestore';
import { describe, expect, it, test } from 'vitest';
import { getEffectiveStage, resolveApplicationLabel, stageIndexOf, toMillis } from './applicationStatus';

const DAY = 86_400_000;
const NOW = Date.parse('2026-12-31T12:00:00Z');
const ago = (ms: number) => Timestamp.fromMillis(NOW - ms);
const christmas = Timestamp.fromDate(new Date('2026-12-23T22:30:00Z')); // past midnight in Turkey

const VIEWED = 'Armatör özgeçmişinizi görüntüledi · 24.12.2026';
const FORWARDED = 'Başvurunuz firmaya iletildi';
const GONE = 'İlan yayından kaldırıldı';

describe('what the seafarer reads', () => {
  const cases: [string, Parameters<typeof resolveApplicationLabel>[0], unknown[]][] = [
    [
      'joined, whatever the status',
      { candidateJoined: true, status: 'rejected' },
      ['Gemiye Katıldınız ⚓', 'green', null, 4],
    ],
    [
      'a status before its stamp',
      { status: 'async_interview', candidateVisibleStamp: 'document_check' },
      ['Mülakat Bekliyor', 'yellow', null, 2],
    ],
    [
      'a status whose post is gone',
      { status: 'interview_confirmed', jobStatus: 'closed' },
      ['Görüşme Onaylandı', 'green', GONE, 2],
    ],
    [
      'a stamp',
      { status: 'pending', candidateVisibleStamp: 'next_voyage_hold', jobStatus: 'deleted' },
      ['Sıradaki sefer için tutuluyor', 'yellow', null, null],
    ],
    [
      'read by the company',
      { status: 'pending', pipelineStage: 'incelendi', lastViewedNotifAt: christmas },
      ['İncelendi', 'blue', VIEWED, 1],
    ],
    [
      'looked at',
      { status: 'pending', lastViewedNotifAt: christmas, appliedAt: ago(30 * DAY) },
      ['Değerlendiriliyor', 'yellow', VIEWED, null],
    ],
    [
      'nothing yet, and the post is gone',
      { status: 'pending', jobStatus: 'deleted', forwardedAt: christmas },
      [GONE, 'slate', `${FORWARDED} · 24.12.2026`, null],
    ],
    [
      'no answer for two weeks',
      { status: 'pending', appliedAt: ago(14 * DAY) },
      ['Firmadan henüz dönüş yok', 'slate', null, null],
    ],
    [
      'almost two weeks',
      { status: 'pending', appliedAt: ago(14 * DAY - 1) },
      ['Değerlendiriliyor', 'yellow', null, null],
    ],
    [
      'an old invitation',
      { source: 'pool_invite', requestedAt: ago(99 * DAY) },
      ['Değerlendiriliyor', 'yellow', null, null],
    ],
    ['forwarded', { forwardedAt: christmas }, [FORWARDED, 'blue', '24.12.2026', null]],
  ];
  it.each(cases)('%s', (_, application, expected) => {
    const { label, tone, secondary, stageIndex } = resolveApplicationLabel(application, { now: NOW });
    expect([label, tone, secondary, stageIndex]).toEqual(expected);
  });

  it('nothing known at all', () => {
    expect(resolveApplicationLabel(null).label).toBe('Değerlendiriliyor');
    expect(resolveApplicationLabel({ status: 'constructor' as never }).label).toBe('Değerlendiriliyor');
  });
});

test.each([
  [{ status: 'interview_submitted' }, 'kabul'],
  [{ status: 'interview_request' }, 'başvuru'],
  [{ status: 'offer_sent', pipelineStage: 'mülakat' }, 'mülakat'],
  [{ status: 'offer_sent', pipelineStage: 'x' }, 'teklif'],
  [{}, 'başvuru'],
])('%j stands at %s', (application, stage) => {
  expect(getEffectiveStage(application as Parameters<typeof getEffectiveStage>[0])).toBe(stage);
});

test('reads times', () => {
  const values = [{ seconds: 7, nanoseconds: 9e8 }, christmas, 5, '2026-12-24', null, new Date(Number.NaN)];
  expect(values.map(toMillis)).toEqual([7000, christmas.toMillis(), 5, null, null, null]);
  expect(stageIndexOf('x')).toBe(0);
});
