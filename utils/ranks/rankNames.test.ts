/*
 * Checks how a written position becomes a rank and which posts that rank opens.
 * `normalizePositionName` accepts short and second names, while `kanonikRutbe` wants the full name
 * with its bracket. The last test joins both ways, since the keys a seafarer searches with must
 * meet the key stored with a job post.
 */
import { describe, expect, it, test } from 'vitest';
import { normalizePositionName } from './normalizePositionName';
import { kanonikRutbe, uyumluPozisyonlar } from './rankLadder';
import { RANKS } from './ranks';
import { toPositionQueryKey } from './toPositionQueryKey';

describe('the rank that a text means', () => {
  it.each([
    ['Chief Engineer', 'Baş Mühendis (Chief Engineer)'],
    ['AB', 'Usta Gemici (Able Seaman)'],
    ['Süvari', 'Kaptan (Master)'],
    ['SINIRLI KAPTAN', 'Sınırlı Kaptan (Limited Master)'],
    ['Yakınyol 2. Mühendisi', 'Yakınyol İkinci Mühendisi (Near Coastal 2nd Engineer)'],
    ['Pumpman', 'Pompa Zabiti (Pumpman)'],
    ['Makine lostromosu', 'Makine Lostromosu (Donkeyman)'],
    ['Pompacı', 'Pompacı'],
    ['', ''],
  ])('%s: %s', (text, rank) => expect(normalizePositionName(text)).toBe(rank));

  it('is the rank itself, but for two that have a second name', () => {
    expect(RANKS.filter((rank) => normalizePositionName(rank) !== rank)).toEqual([
      'Başmakinist (Chief Engineer)',
      'Birinci Zabit (Chief Mate)',
    ]);
  });
});

test.each([
  ['kaptan (master)', 'Kaptan (Master)'],
  ['KAPTAN (MASTER)', 'Kaptan (Master)'],
  ['2.kaptan (chief officer)', '2. Kaptan (Chief Officer)'],
  ['2. KAPTAN (CHIEF OFFICER)', null],
  ['2. Kaptan', null],
  ['', null],
])('"%s" names the rank %s', (text, rank) => expect(kanonikRutbe(text)).toBe(rank));

describe('posts that a rank may apply for', () => {
  // Keys come in the order of `RANKS`. The Vardiya Zabiti has yetki 2 and kadro 3: the certificate
  // reaches the 3. Kaptan's post at 2, but not the 2. Kaptan's at 1.
  it.each([
    [
      'Kaptan (Master)',
      [
        'kaptan (master)',
        '2. kaptan (chief officer)',
        '3. kaptan (2nd officer)',
        '4. kaptan (3rd officer)',
        'birinci zabit (chief mate)',
        'vardiya zabiti (watchkeeping officer)',
        'yakınyol kaptanı (near coastal master)',
        'yakınyol 1. zabiti (near coastal chief officer)',
        'yakınyol vardiya zabiti (near coastal watchkeeping officer)',
        'sınırlı kaptan (limited master)',
        'sınırlı vardiya zabiti (limited watchkeeping officer)',
        'yat kaptanı (yacht master)',
      ],
    ],
    [
      'Vardiya Zabiti (Watchkeeping Officer)',
      [
        '3. kaptan (2nd officer)',
        '4. kaptan (3rd officer)',
        'vardiya zabiti (watchkeeping officer)',
        'yakınyol vardiya zabiti (near coastal watchkeeping officer)',
        'sınırlı vardiya zabiti (limited watchkeeping officer)',
      ],
    ],
    [
      'Yat Kaptanı (Yacht Master)',
      [
        'sınırlı kaptan (limited master)',
        'sınırlı vardiya zabiti (limited watchkeeping officer)',
        'yat kaptanı (yacht master)',
      ],
    ],
    ['Elektrik Zabiti (ETO)', ['elektrik zabiti (eto)', 'elektrikçi (electrician)']],
    ['Elektrikçi (Electrician)', ['elektrikçi (electrician)']],
    ['Kaptan', []],
  ])('%s', (rank, keys) => expect(uyumluPozisyonlar(rank)).toEqual(keys));

  it('always include those of the own rank as they are stored, and fit into one query', () => {
    for (const rank of RANKS) {
      // The two ranks that normalize to another one pass only while their compatible posts include
      // that other one.
      expect(uyumluPozisyonlar(rank), rank).toContain(toPositionQueryKey(rank));
      // Kaptan (Master) already has 12 keys, so one more deck rank on the ladder would break this
      // limit.
      expect(uyumluPozisyonlar(rank).length).toBeLessThanOrEqual(12);
    }
  });
});
