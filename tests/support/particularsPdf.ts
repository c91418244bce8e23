import { writePdf } from '../../seed/pictures/writePdf';

/** The sheet of a ship that does not exist, as its company would hand it over. */
export const particularsPdf = () =>
  tablePdf("SHIP'S PARTICULARS", [
    ["SHIP'S NAME", 'M/V TURKUAZ DENIZ', 'CALL SIGN', 'TESTD'],
    ['IMO NO.', 'IMO 9001999', 'MMSI', '271 000 199'],
    ['FLAG', 'Turkiye', 'PORT OF REGISTRY', 'Istanbul'],
    ['TYPE OF VESSEL', 'Multi-purpose dry cargo', 'CLASS NO', 'TL 81999'],
    ['OWNER', 'Turkuaz Pusula Denizcilik', 'OPERATOR', 'Turkuaz Pusula Denizcilik'],
    ['L.O.A.', '126.40 m', 'L.B.P.', '119.80 m'],
    ['BREADTH (MLD)', '20.20 m', 'DEPTH (MLD)', '10.40 m'],
    ['SUMMER DRAFT', '7.60 m', 'FREEBOARD', '2.80 m'],
    ['GRT / NRT', '6,204 / 3,180', 'DEADWEIGHT', '9,450 t'],
    ['GRAIN CAPACITY', '12400 m3', 'OIL TANK CAPACITY', '640 m3'],
    ['F.W. ALLOWANCE', '158 mm', 'TPC', '21.4'],
    ['HOLD / HATCH', '2 / 3', 'LIGHT SHIP', '3480 t'],
    ['MAX HEIGHT', '34 m', 'DISPLACEMENT', '12930 t'],
    ['MAIN ENGINE', '6 cyl, medium speed', 'ENGINE POWER', '3840 kW'],
    ['SERVICE SPEED', '13.5 kn', 'SHIPYARD', 'Tuzla'],
    ['KEEL LAID', '2010-03-15', 'LAUNCHED', '2011-01-20'],
  ]);

/** A table, as ships' particulars are: two labels with their values in a line. */
function tablePdf(title: string, rows: readonly (readonly string[])[]): string {
  const write = (text: string, x: number, y: number) =>
    `BT /F1 9 Tf ${x} ${y} Td (${text.replace(/[()\\]/g, '\\$&')}) Tj ET`;
  const cells = rows.flatMap((cells, row) =>
    cells.map((text, column) => write(text, [50, 170, 310, 440][column]!, 740 - row * 18)),
  );
  return writePdf([write(title, 50, 780), ...cells].join('\n'));
}
