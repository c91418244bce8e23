import type { Particular, ShipParticulars } from '@/utils/ships/shipParticulars';
import { foldTurkish } from '@/utils/text/foldTurkish';

/** What sheets call each particular, folded as `labelKey` does. A more particular label stands before a shorter one. */
const LABELS: readonly (readonly [Particular | 'gross' | 'net', RegExp])[] = [
  ['shipName', /^((ships?|vessels?) )?name( of (the )?(ship|vessel))?$|^vessel$|^gemi(nin)? adi$/],
  ['imoNo', /^imo( ship)?( (no|number|nr|numarasi|identification no))?$/],
  ['mmsi', /^mmsi( (no|number|nr|numarasi))?$/],
  ['callSign', /^((radio|international) )?call sign$|^cagri isareti$/],
  [
    'vesselType',
    /^((ship|vessel) )?type$|^type of (ship|vessel)$|^(ship|vessel) type$|^gemi(nin)? (tipi|cinsi)$/,
  ],
  ['nationality', /^flag( state)?$|^nationality$|^bayra(k|gi)$/],
  ['portRegistry', /^port( of)? reg(istry|istration|ister)?$|^baglama limani$|^sicil limani$/],
  ['classNo', /^class(ification)?( (no|number|society|register no))?$|^klas( no)?$/],
  ['owner', /^(registered |ships? )?owners?( name)?$|^donatan$|^sahibi$/],
  ['operator', /^(commercial )?operators?$|^(ship |technical )?managers?$|^isletme(ci|cisi|n)?$/],
  ['loa', /^loa$|^length( o ?a| over ?all)( loa)?$|^tam boy(u)?$|^boy loa$/],
  ['lbp', /^(lbp|lpp)$|^length( b ?p| between perpendiculars?)( (lbp|lpp))?$|^dikeyler arasi boy(u)?$/],
  ['breadth', /^(breadth|beam)( (moulded|molded|mld|extreme))?$|^en(i)?$|^genislik$/],
  ['depth', /^depth( (moulded|molded|mld))?$|^derinlik$/],
  [
    'draft',
    /^(summer |max(imum)? |loaded )?(draft|draught)( (summer|max|moulded|mld))?$|^(yaz )?drafti?$|^su cekimi$/,
  ],
  ['grossNetTonnage', /^(grt|gt|gross( tonnage)?) (nrt|nt|net( tonnage)?)$|^tonnage$/],
  ['gross', /^(grt|gt|gross( register(ed)?)? tonnage|gross)$|^gros ton(aj)?$/],
  ['net', /^(nrt|nt|net( register(ed)?)? tonnage|net)$|^net ton(aj)?$/],
  ['deadweight', /^(summer )?(dwt|deadweight|dead weight)( (summer|tonnage|all told))?$|^dedveyt$/],
  ['capacity', /^(cargo |hold )?capacity( grain)?( bale)?$|^grain( capacity)?$|^ambar kapasitesi$/],
  ['tankCapacity', /^(oil |fuel |cargo )?tanks? cap(acity)?$|^tank kapasitesi$/],
  ['fwAllowance', /^(fw|fresh ?water) allow(ance)?$|^fwa$/],
  ['freeboard', /^(summer )?freeboard$|^fribord$/],
  ['holdHatch', /^(no of |number of )?holds? (and )?hatch(es)?$|^ambar kapak$/],
  ['tpc', /^tpc( summer)?$|^tpi$/],
  ['lightShip', /^light ?ship( weight| displacement)?$|^light weight$/],
  ['maxHeight', /^(max(imum)? )?height( (from keel|above keel))?$|^air (draft|draught)$/],
  ['mainEngine', /^main engines?( (type|maker|make|model))?$|^(m e|engine) type$|^ana makine$/],
  ['enginePower', /^((main )?engine |m e )?(power|output|mcr|bhp|kw)( kw)?$|^makine gucu$|^guc$/],
  ['serviceSpeed', /^(service |trial |max )?speed$|^(servis )?hizi?$/],
  [
    'keelLaidDate',
    /^keel laid( date)?$|^date( of)? keel laid$|^keel laying( date)?$|^omurga(ya)? konma( tarihi)?$/,
  ],
  [
    'builtYard',
    /^(built|building|ship) ?yard$|^(ship)?builders?$|^built( at| by)$|^shipyard$|^tersane(si)?$/,
  ],
  ['displacement', /^(summer |loaded )?displacement( summer)?$|^deplasman$/],
  ['launchDate', /^(date )?launch(ed|ing)?( date)?$|^date of launch(ing)?$|^denize inis( tarihi)?$/],
];

const LONGEST = 300;

/** "L.O.A. (m)" is "loa". */
const labelKey = (text: string) =>
  foldTurkish(text.slice(0, LONGEST))
    .replace(/\([^()]*\)/g, ' ')
    .replace(/[.'’]/g, '')
    .replace(/[^a-z0-9]+/g, ' ')
    .trim();

const particularOf = (text: string) => {
  const key = labelKey(text);
  return LABELS.find(([, label]) => label.test(key))?.[0];
};

const asValue = (text: string | undefined) => {
  const value = (text ?? '')
    .replace(/^[\s:.=]+/, '')
    .trim()
    .slice(0, LONGEST);
  return /^[-–—/\s]*$/.test(value) ? '' : value;
};

/** "IMO NO 9001054" in one piece: label and figure stand too close to be told apart by their places. */
const WITH_FIGURE = /^(\D{2,60}?)[\s:]+(\d.*)$/;

type Pair = readonly [name: NonNullable<ReturnType<typeof particularOf>>, value: string];

/** A label's value follows its colon, or stands in the next cell. */
function pairsIn(cells: readonly string[]): Pair[] {
  return cells.flatMap((cell, at): Pair[] => {
    const colon = cell.indexOf(':');
    const behindColon = colon < 0 ? '' : asValue(cell.slice(colon + 1));
    const name = particularOf(behindColon ? cell.slice(0, colon) : cell);
    if (name) {
      const next = cells.slice(at + 1).find((text) => asValue(text));
      const value = behindColon || (next && !particularOf(next) ? asValue(next) : '');
      return value ? [[name, value]] : [];
    }
    const [, label = '', figure = ''] = WITH_FIGURE.exec(cell.slice(0, LONGEST)) ?? [];
    const named = label && particularOf(label);
    return named ? [[named, figure]] : [];
  });
}

/** "5,084" is one number. */
const withoutThousandMarks = (text: string) => text.replace(/(\d)[.,](?=\d{3}(?!\d))/g, '$1');

/** The particulars that a sheet's lines name; the first mention of each counts. */
export function particularsIn(lines: readonly (readonly string[])[]): ShipParticulars {
  const found = new Map(lines.flatMap(pairsIn).toReversed());
  const [gross, net] = [found.get('gross'), found.get('net')];
  const tonnage = found.get('grossNetTonnage') ?? (gross || net ? `${gross ?? ''} / ${net ?? ''}` : '');
  found.delete('gross');
  found.delete('net');
  if (tonnage) found.set('grossNetTonnage', withoutThousandMarks(tonnage));
  return Object.fromEntries(found);
}
