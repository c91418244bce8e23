import { afterEach, describe, expect, test, vi } from 'vitest';
import type { JobPost } from '@/services/jobs/jobPost';
import { DEFAULT_RATES } from '@/utils/jobs/exchangeRates';
import { isSameRank } from '@/utils/jobs/salaryTable';
import { RANKS } from '@/utils/ranks/ranks';
import { marketOf, marketPayOf, type ShipKindName } from './salaryMarket';
import { appliedRates, type Contract, inAllCurrencies, payFor } from './salaryPay';
import { gaugeShare, verdictOn } from './salaryVerdict';

const MASTER = 'Kaptan (Master)';

test.each<[string | undefined, JobPost['currency'], number]>([
  ['85,000', undefined, 2414],
  ['30000', undefined, 30000],
  ['4500-5500', 'USD', 5000],
  ['3000 veya 3500', undefined, 3250],
  ['$4,500 to $5,500', undefined, 5000],
  ['25.000 TL', undefined, 710],
  ['28.000', 'TRY', 795],
  ['4.600', 'EUR', 5000],
  ['Gizli', 'USD', 0],
  [undefined, undefined, 0],
  [4750 as never, undefined, 4750],
])('a salary of %s in %s counts as %i dollars', (salary, currency, dollars) =>
  expect(marketPayOf({ salary, currency })).toBe(dollars),
);

describe('market', () => {
  const post = (salary: string, more: Partial<JobPost> = {}): JobPost => ({
    id: salary,
    position: MASTER,
    salary,
    ...more,
  });
  const rangeOf = (jobs: JobPost[], rank = MASTER, kind: ShipKindName = 'Tümü') => {
    const { min, avg, max, isLive, matchingJobs } = marketOf(jobs, rank, kind);
    return [min, avg, max, isLive, matchingJobs.length];
  };

  test('comes from two posts with a salary, else from the table', () => {
    const [a, b, silent] = [post('4000'), post('6000', { vesselType: 'Dökme Yük' }), post('Gizli')];
    expect(rangeOf([a, b, silent])).toEqual([4000, 5000, 6000, true, 3]);
    expect(rangeOf([a, silent])).toEqual([9000, 12500, 16000, false, 2]);
    expect(rangeOf([a, b], MASTER, 'Kuru Yük')).toEqual([9000, 12500, 16000, false, 1]);
    expect(rangeOf([post('1', { position: 'Aşçı' }), post('2', { position: undefined })])[4]).toBe(0);
    const chief = post('9000', { position: 'Baş Mühendis (Chief Engineer)' });
    expect(rangeOf([chief], 'Başmakinist (Chief Engineer)')[4]).toBe(1);
    expect(rangeOf([post('1', { position: '2. Kaptan (Chief Officer)' })], 'Birinci Zabit')[4]).toBe(1);
  });

  test.each<[string, ShipKindName, number[]]>([
    [MASTER, 'Tanker', [10350, 14375, 18400]],
    [MASTER, 'Konteyner', [9450, 13125, 16800]],
    ['GEMİCİ', 'Tümü', [1400, 1700, 2200]],
    ['Dalgıç', 'Yat', [2000, 3000, 4000]],
  ])('%s on %s', (rank, kind, range) => expect(rangeOf([], rank, kind).slice(0, 3)).toEqual(range));

  test('no rank is taken for another', () => {
    for (const rank of RANKS) expect(RANKS.filter((other) => isSameRank(rank, other))).toEqual([rank]);
  });
});

test.each([
  [0, 0.05, 'neutral', 'girin'],
  [8000, 0.05, 'danger', '%36'],
  [11000, 0.307, 'warn', '(%12)'],
  [12000, 0.436, 'ok', 'tam'],
  [12500, 0.5, 'ok', 'tam'],
  [13500, 0.629, 'violet', '%8'],
  [20000, 0.95, 'violet', '%60'],
])('%i among 9000 to 16000', (own, share, tone, words) => {
  const range = { min: 9000, avg: 12500, max: 16000 };
  expect(gaugeShare(own, range)).toBeCloseTo(share, 3);
  expect(verdictOn(own, range)).toEqual({ tone, text: expect.stringContaining(words) });
});

describe('pay', () => {
  const contract: Contract = {
    salary: '5000',
    joining: '2026-06-01',
    leaving: '2026-06-25',
    leaveDays: '5',
  };
  const pay = (change: Partial<Contract>) => {
    const { days, totalEarned } = payFor({ ...contract, ...change });
    return [days, Number(totalEarned.toFixed(2))];
  };

  test.each<[Partial<Contract>, [number, number]]>([
    [{}, [25, 4861.11]],
    [{ leaving: '2026-06-30', leaveDays: '2.5' }, [30, 5416.67]],
    [{ leaving: '2026-06-30', leaveDays: '7.5' }, [30, 6250]],
    [{ leaving: '2026-06-01' }, [1, 194.44]],
    [{ leaving: '2026-05-31' }, [0, 0]],
    [{ leaving: '2026-06-2' }, [0, 0]],
    [{ leaving: '31.06.2026' }, [0, 0]],
    [{ joining: '01.06.2026', leaving: '25.06.2026' }, [25, 4861.11]],
    [{ salary: '-5000' }, [25, 0]],
    [{ salary: '' }, [25, 0]],
  ])('%j', (change, result) => expect(pay(change)).toEqual(result));

  test('in other currencies', () => {
    const worth = (currency: 'USD' | 'EUR' | 'TRY', rates = DEFAULT_RATES) =>
      Object.values(inAllCurrencies(4861.11, currency, rates)).map((amount) => amount.toFixed(2));
    expect(worth('USD')).toEqual(['4861.11', '171111.07', '4472.22']);
    expect(worth('TRY')).toEqual(['138.10', '4861.11', '127.05']);
    expect(worth('USD', { ...DEFAULT_RATES, TRY: 0 })).toEqual(worth('USD'));
    expect((['USD', 'EUR', 'TRY'] as const).map((currency) => appliedRates(currency, DEFAULT_RATES))).toEqual(
      [
        '1 USD = ₺35.20 | 1 USD = €0.92',
        '1 EUR = ₺38.26 | 1 EUR = $1.09',
        '100 TRY = $2.84 | 100 TRY = €2.61',
      ],
    );
  });
});

describe('exchange rates', () => {
  afterEach(() => {
    vi.unstubAllEnvs();
    vi.unstubAllGlobals();
  });
  test.each([
    ['{"rates":{"TRY":42}}', { TRY: 42 }],
    ['{"error":"quota"}', null],
    ['<html>', null],
  ])('%s', async (body, rates) => {
    vi.resetModules(); // settings are read once
    const fetch = vi.fn(async () => new Response(body));
    vi.stubGlobal('fetch', fetch);
    vi.stubEnv('VITE_KELDO_EXCHANGE_RATE_ADDRESS', 'https://rates.example');
    const { fetchRates } = await import('./fetchRates');
    expect(await fetchRates()).toEqual(rates);
    expect(fetch).toHaveBeenCalledWith('https://rates.example/v6/latest/USD');
  });
});
