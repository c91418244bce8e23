import { deviceStore } from '@/services/deviceStore';

export const LEDGER_CATEGORIES = {
  income: ['Maaş', 'Bonus', 'Mesai', 'Diğer'],
  expense: ['Avans', 'Kantin', 'Allotment', 'Seyahat', 'Diğer'],
} as const;
export type LedgerType = keyof typeof LEDGER_CATEGORIES;

/** What a voyage earns or costs, in US dollars. */
export type LedgerEntry = {
  id: string;
  type: LedgerType;
  category: string;
  amount: number;
  /** "YYYY-MM-DD" */
  date: string;
  note: string;
};

const KEY = '@keldo_voyage_ledger';
/** Keeps a stored text that could not be read when a new ledger takes its place. */
const UNREADABLE_KEY = `${KEY}_unreadable`;

/** Shows on the first visit what the ledger is for. */
const LEDGER_SEED: readonly LedgerEntry[] = [
  {
    id: '1',
    type: 'income',
    category: 'Maaş',
    amount: 5500,
    date: '2026-06-01',
    note: 'Haziran Maaşı Hakedişi',
  },
  {
    id: '2',
    type: 'expense',
    category: 'Allotment',
    amount: 3500,
    date: '2026-06-05',
    note: 'Eve gönderilen allotment',
  },
  {
    id: '3',
    type: 'expense',
    category: 'Avans',
    amount: 400,
    date: '2026-06-10',
    note: 'Singapur Limanı nakit avans',
  },
  {
    id: '4',
    type: 'expense',
    category: 'Kantin',
    amount: 75,
    date: '2026-06-15',
    note: 'Kantin harcaması (slop chest)',
  },
];

const isEntry = (value: unknown): value is LedgerEntry =>
  typeof value === 'object' && value !== null && 'amount' in value && typeof value.amount === 'number';

/** Null for anything but a whole ledger. */
function parse(text: string): LedgerEntry[] | null {
  try {
    const stored: unknown = JSON.parse(text);
    return Array.isArray(stored) && stored.every(isEntry) ? stored : null;
  } catch {
    return null;
  }
}

/** The device's ledger, whoever is signed in; new ones begin with examples. */
export function readLedger(): readonly LedgerEntry[] {
  const text = deviceStore.read(KEY);
  if (text) return parse(text) ?? [];
  storeLedger(LEDGER_SEED);
  return LEDGER_SEED;
}

export function storeLedger(entries: readonly LedgerEntry[]): void {
  const before = deviceStore.read(KEY);
  if (before && !parse(before)) deviceStore.write(UNREADABLE_KEY, before);
  deviceStore.writeValue(KEY, entries);
}

export function newLedgerEntry({ type, category, amount, date, note }: Omit<LedgerEntry, 'id'>): LedgerEntry {
  const id = Math.random().toString(36).slice(7);
  return { id, type, category, amount, date, note: note.trim() || category };
}

export function totalsOf(entries: readonly LedgerEntry[]) {
  const sum = (isIncome: boolean) =>
    entries
      .filter(({ type }) => (type === 'income') === isIncome)
      .reduce((total, { amount }) => total + amount, 0);
  const [totalIncome, totalExpense] = [sum(true), sum(false)];
  return { totalIncome, totalExpense, balance: totalIncome - totalExpense };
}
