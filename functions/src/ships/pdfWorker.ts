import { parentPort, workerData } from 'node:worker_threads';
import { getDocumentProxy } from 'unpdf';

/** Particulars stand at the beginning. */
const MOST_PAGES = 3;
const MOST_PIECES = 5_000;

type Cell = { x: number; end: number; size: number; text: string };
type Line = { y: number; cells: Cell[] };

/** A line's pieces from left to right; those that a blank at most parts are one cell. */
function joined({ cells }: Line): string[] {
  const texts: string[] = [];
  let end = Number.NEGATIVE_INFINITY;
  for (const cell of cells.toSorted((one, other) => one.x - other.x)) {
    const gap = cell.x - end;
    if (gap < cell.size * 0.6)
      texts.push(`${texts.pop() ?? ''}${gap > cell.size * 0.1 ? ' ' : ''}${cell.text}`);
    else texts.push(cell.text);
    end = cell.end;
  }
  return texts.map((text) => text.replace(/\s+/g, ' ').trim());
}

async function readCells(content: Uint8Array): Promise<string[][]> {
  const pdf = await getDocumentProxy(content);
  const found: string[][] = [];
  for (let page = 1; page <= Math.min(pdf.numPages, MOST_PAGES); page++) {
    const lines: Line[] = [];
    const { items } = await (await pdf.getPage(page)).getTextContent();
    for (const item of items.slice(0, MOST_PIECES)) {
      if (!('str' in item) || !item.str.trim()) continue;
      const [, , , size, x, y] = item.transform as [number, number, number, number, number, number];
      let line = lines.find((one) => Math.abs(one.y - y) < size / 2);
      if (!line) {
        line = { y, cells: [] };
        lines.push(line);
      }
      line.cells.push({ x, end: x + item.width, size, text: item.str });
    }
    found.push(...lines.toSorted((one, other) => other.y - one.y).map(joined));
  }
  return found;
}

parentPort!.postMessage(await readCells(workerData));
