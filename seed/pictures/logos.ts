/** A mark on a square of 64: its ground and what is drawn on it. */
const MARKS: Record<string, [ground: string, drawing: string]> = {
  enginfilo: [
    '#1e1b4b',
    '<path d="M10 40h44l-6 12H16z" fill="#a5b4fc"/><path d="M18 38V24h8v14M29 38V16h8v22M40 38V28h7v10" fill="#fff"/>',
  ],
  turkuazpusula: [
    '#0e7490',
    '<path d="M32 8l6 18 18 6-18 6-6 18-6-18-18-6 18-6z" fill="#fff"/><path d="M32 8v48l-6-18-18-6 18-6z" fill="#a5f3fc"/>',
  ],
  poyrazkapisi: [
    '#fff',
    '<path d="M12 26h26a6 6 0 1 0-6-7M12 34h34a7 7 0 1 1-7 8M12 42h16a5 5 0 1 1-5 6" fill="none" stroke="#0369a1" stroke-width="4.6" stroke-linecap="round"/>',
  ],
  martiburnu: [
    '#e0f2fe',
    '<path d="M8 30q12-12 24 2 12-14 24-2-12-4-24 12-12-16-24-12z" fill="#075985"/><path d="M14 50h36" stroke="#38bdf8" stroke-width="4" stroke-linecap="round"/>',
  ],
  yakamozkiyi: [
    '#1e3a8a',
    '<circle cx="32" cy="25" r="11" fill="#fdba74"/><path d="M8 38q8-7 16 0t16 0 16 0v18H8z" fill="#3b82f6"/><path d="M8 46q8-7 16 0t16 0 16 0v12H8z" fill="#dbeafe"/>',
  ],
  incifeneri: [
    '#fff7ed',
    '<path d="M27 24h10l5 28H22z" fill="#b4432f"/><path d="M25.5 34h13l1.5 8H24z" fill="#fff"/><path d="M26 16h12v8H26z" fill="#0f172a"/><path d="M24 16l8-6 8 6z" fill="#b4432f"/><path d="M44 18l10-4M44 22l10 3M20 18l-10-4M20 22l-10 3" stroke="#f59e0b" stroke-width="3" stroke-linecap="round"/>',
  ],
  karayelyolu: [
    '#0f172a',
    '<path d="M12 46L26 16h8L20 46zM30 46l14-30h8L38 46z" fill="#fff"/><path d="M12 52h40" stroke="#f59e0b" stroke-width="4"/>',
  ],
  mercanufku: [
    '#fff1f2',
    '<path d="M32 54V28M32 40l-12-12V16M32 36l13-11V13M32 28V10M20 24l-8-6M45 21l7-3" fill="none" stroke="#e11d48" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>',
  ],
  kizilsamandira: [
    '#7f1d1d',
    '<path d="M26 14h12l6 28H20z" fill="#fecaca"/><path d="M24 24h16l2 8H22z" fill="#dc2626"/><path d="M10 44q7-6 14 0t16 0 14 0v6H10z" fill="#fff"/>',
  ],
  yelkovanhatti: [
    '#fff',
    '<circle cx="32" cy="32" r="21" fill="none" stroke="#4338ca" stroke-width="5"/><path d="M32 18v14l10 7" fill="none" stroke="#f97316" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>',
  ],
  gumusyunus: [
    '#f1f5f9',
    '<path d="M10 42C14 20 36 12 52 26l-9 1c2 6 0 10-3 14-1-5-4-8-9-9-9-1-15 3-21 10z" fill="#475569"/><path d="M10 50q7-5 14 0t14 0 14 0" fill="none" stroke="#0ea5e9" stroke-width="4" stroke-linecap="round"/>',
  ],
  altindumen: [
    '#fef3c7',
    '<circle cx="32" cy="32" r="14" fill="none" stroke="#b45309" stroke-width="5"/><path d="M32 8v48M8 32h48M15 15l34 34M49 15L15 49" stroke="#b45309" stroke-width="4" stroke-linecap="round"/><circle cx="32" cy="32" r="5" fill="#78350f"/>',
  ],
  firtinakusu: [
    '#312e81',
    '<path d="M8 22l18 6 6-10 6 10 18-6-14 16-10 14-10-14z" fill="#c7d2fe"/><path d="M32 18l6 10-6 24z" fill="#fff"/>',
  ],
  sedefkoyu: [
    '#ecfeff',
    '<path d="M30 10v34H12zM35 18l16 26H35z" fill="#0891b2"/><path d="M10 49h44l-6 7H17z" fill="#155e75"/>',
  ],
  mavihalat: [
    '#1d4ed8',
    '<path d="M20 14c24 6 0 30 24 36M44 14c-24 6 0 30-24 36" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round"/>',
  ],
  cinarliman: [
    '#14532d',
    '<path d="M32 10l6 10 12-2-4 11 9 8-12 3-2 9-9-5-9 5-2-9-12-3 9-8-4-11 12 2z" fill="#86efac"/><path d="M32 34v20" stroke="#fff" stroke-width="4" stroke-linecap="round"/>',
  ],
  derinpusula: [
    '#082f49',
    '<path d="M12 20h40M16 30h32M21 40h22M27 50h10" stroke="#7dd3fc" stroke-width="5" stroke-linecap="round"/>',
  ],
  ucfener: [
    '#fff',
    '<path d="M13 52l3-24h5l3 24zM26 52l4-36h5l4 36zM41 52l3-24h5l3 24z" fill="#0f766e"/><circle cx="18.5" cy="22" r="3.5" fill="#f59e0b"/><circle cx="32.5" cy="10" r="3.5" fill="#f59e0b"/><circle cx="46.5" cy="22" r="3.5" fill="#f59e0b"/>',
  ],
  akdalga: [
    '#0284c7',
    '<path d="M8 44c0-18 14-30 30-28 10 1 15 9 12 16-2 5-9 6-12 2 4 12-8 22-30 10z" fill="#fff"/><path d="M8 52h48" stroke="#bae6fd" stroke-width="4"/>',
  ],
  rotakuzey: [
    '#f8fafc',
    '<path d="M32 8l16 44-16-10-16 10z" fill="#0f172a"/><path d="M32 8v34L16 52z" fill="#ef4444"/>',
  ],
  lodoscapa: [
    '#134e4a',
    '<circle cx="32" cy="15" r="5" fill="none" stroke="#fff" stroke-width="4"/><path d="M32 20v34M22 28h20M12 38c2 10 10 16 20 16s18-6 20-16" fill="none" stroke="#fff" stroke-width="4.5" stroke-linecap="round"/>',
  ],
};

/**
 * The uid is the key into MARKS, and storeFiles calls this for each entry of COMPANIES. A company
 * added there therefore needs a mark here too, or the whole storing run rejects. The companies in
 * WAITING_COMPANIES are only given a tax certificate by that run, so being on that list does not
 * call for a mark. The result depends on the table alone, so drawing a logo again gives the same
 * text.
 */
export function drawLogo(companyUid: string): string {
  // The exclamation mark quiets the type checker but tests nothing: an unknown uid yields
  // undefined, and taking it apart throws a TypeError. The order of the pair matters, because both
  // halves are strings and a swapped entry would still compile, putting markup into the fill
  // attribute.
  const [ground, drawing] = MARKS[companyUid]!;
  // The ground is painted first, since it covers the full square and would hide a drawing placed
  // before it. The drawing goes in unescaped, so each must be well-formed elements that bring
  // their own fill or stroke; a shape without a fill would come out black. Coordinates belong
  // between 0 and 64, and what lies beyond is cut off. Shown at 160 pixels everything grows by
  // 2.5, so a stroke of 4 becomes 10 pixels wide.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64" width="160" height="160"><path d="M0 0h64v64H0z" fill="${ground}"/>${drawing}</svg>`;
}
