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

/** Without an account's id behind it: from the time when a device had one ledger for everybody. */
const OLD_KEY = '@keldo_voyage_ledger';
const keyOf = (uid: string) => `${OLD_KEY}_${uid}`;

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

/** Whether it is one of those that show what the ledger is for. */
export const isExample = (entry: LedgerEntry) =>
  LEDGER_SEED.some(
    ({ id, note, amount }) => id === entry.id && note === entry.note && amount === entry.amount,
  );

/** The account's ledger on this device, and nowhere else; new ones begin with examples. */
export function readLedger(uid: string): readonly LedgerEntry[] {
  const old = deviceStore.read(OLD_KEY);
  if (old && !deviceStore.read(keyOf(uid)) && deviceStore.keep(keyOf(uid), old)) deviceStore.remove(OLD_KEY);
  const text = deviceStore.read(keyOf(uid));
  if (text) return parse(text) ?? [];
  deviceStore.writeValue(keyOf(uid), LEDGER_SEED);
  return LEDGER_SEED;
}

/** Changes what is stored by now: another tab may have added to it. A text that cannot be read is kept aside. */
export function changeLedger(
  uid: string,
  change: (entries: readonly LedgerEntry[]) => readonly LedgerEntry[],
): readonly LedgerEntry[] {
  const before = deviceStore.read(keyOf(uid));
  if (before && !parse(before)) deviceStore.write(`${keyOf(uid)}_unreadable`, before);
  const entries = change(readLedger(uid));
  deviceStore.writeValue(keyOf(uid), entries);
  return entries;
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
