/** How ships of a type sail and pay. */
export interface Trade {
  /**
   * From the widest waters to the narrowest: the first goes with areas such as Dünya Geneli, the
   * last with routes along the home coast such as Mersin – Taşucu.
   */
  region: 'uzakyol' | 'yakinyol' | 'kabotaj';
  /**
   * Each type has at least one, and several have just one, so whoever picks from the list cannot
   * count on a second.
   */
  areas: string[];
  /** Against a dry cargo ship. */
  pay: number;
  /**
   * Left out for most types. The table names no currency for them, so its reader has to bring the
   * usual one.
   */
  currency?: 'EUR' | 'TRY';
  /** Of a contract, where the whole crew changes together. */
  months?: number;
}

/**
 * The keys have to match the type of a ship in ships.ts letter for letter, Balıkçı Gemisi
 * included; as any string is allowed, the compiler does not notice a misspelling. Pay is a factor
 * with Bulk Carrier at 1: Chemical Tanker at 1.15 means 15 percent more, Ferry at 0.95 five
 * percent less. A new type of ship needs an entry here as well.
 */
export const TRADES: Record<string, Trade> = {
  'Bulk Carrier': {
    region: 'uzakyol',
    areas: ['Akdeniz – Güney Amerika', 'Dünya Geneli', 'Karadeniz – Uzak Doğu', 'Atlantik'],
    pay: 1,
  },
  'General Cargo': {
    region: 'yakinyol',
    areas: ['Karadeniz – Akdeniz', 'Karadeniz', 'Marmara – Adriyatik', 'Ege – Mısır'],
    pay: 0.95,
  },
  Multipurpose: { region: 'yakinyol', areas: ['Karadeniz – Kuzey Afrika'], pay: 1 },
  'Chemical Tanker': {
    region: 'uzakyol',
    areas: ['Kuzey Avrupa – Akdeniz', 'Akdeniz', 'Baltık – Biskay'],
    pay: 1.15,
  },
  'Oil Tanker': { region: 'uzakyol', areas: ['Dünya Geneli'], pay: 1.15 },
  'Crude Oil Tanker': {
    region: 'uzakyol',
    areas: ['Karadeniz – Akdeniz', 'Batı Afrika – Avrupa'],
    pay: 1.25,
  },
  'Product Tanker': { region: 'uzakyol', areas: ['Akdeniz – Batı Afrika', 'Dünya Geneli'], pay: 1.15 },
  'LPG Tanker': { region: 'uzakyol', areas: ['Akdeniz – Karadeniz', 'Kuzey Denizi'], pay: 1.25 },
  'LNG Tanker': { region: 'uzakyol', areas: ['Atlantik – Akdeniz'], pay: 1.45, months: 3 },
  'Container Ship': {
    region: 'yakinyol',
    areas: ['Ege – Doğu Akdeniz', 'Ambarlı – Pire – İskenderiye', 'Karadeniz – Ege'],
    pay: 1.1,
  },
  'Ro-Ro': {
    region: 'yakinyol',
    areas: ['Mersin – Kıbrıs', 'Pendik – Trieste'],
    pay: 1.1,
    currency: 'EUR',
    months: 3,
  },
  'Tug Boat': { region: 'kabotaj', areas: ['İzmit Körfezi', 'Aliağa – Nemrut'], pay: 1, currency: 'TRY' },
  'Passenger Ship': {
    region: 'kabotaj',
    areas: ['Mersin – Taşucu', 'Kuzey Ege adaları'],
    pay: 0.95,
    currency: 'TRY',
  },
  Ferry: {
    region: 'kabotaj',
    areas: ['Çanakkale Boğazı', 'Kabatepe – Gökçeada'],
    pay: 0.95,
    currency: 'TRY',
  },
  'Offshore Supply Vessel': { region: 'kabotaj', areas: ['Filyos – Sakarya Sahası'], pay: 1.5, months: 2 },
  'Crew Boat': { region: 'kabotaj', areas: ['Filyos'], pay: 1.3, months: 2 },
  'Research Vessel': { region: 'yakinyol', areas: ['Doğu Akdeniz', 'Karadeniz'], pay: 1.2, months: 3 },
  'Cable Layer': {
    region: 'uzakyol',
    areas: ['Akdeniz – Kızıldeniz'],
    pay: 1.35,
    currency: 'EUR',
    months: 3,
  },
  Yacht: { region: 'kabotaj', areas: ['Göcek – Bodrum'], pay: 1, currency: 'EUR' },
  'Motor Yacht': { region: 'kabotaj', areas: ['Bodrum – Datça'], pay: 1.15, currency: 'EUR' },
  'Balıkçı Gemisi': { region: 'kabotaj', areas: ['Doğu Karadeniz'], pay: 1.1, currency: 'TRY' },
};
