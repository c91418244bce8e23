import { tx, txk } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';
import type { ActionData } from '@/services/staffAssistant/assistantMessage';
import { manningShortfall, SAFE_MANNING_MINIMUMS } from '@/utils/crew/safeManning';
import { lowerCaseKey } from '@/utils/text/foldTurkish';

const COMPLETE = txk('Asgari donatım tam');
const MISSING = / \((\d+) Eksik\)$/;

/** What a ship may be given posts for. */
export type Offer = {
  lines: readonly string[];
  /** One position for each post when everything is taken. */
  all: readonly string[];
};

const positionOf = (line: string): string =>
  SAFE_MANNING_MINIMUMS.find(({ rank }) => line.startsWith(rank))?.rank ?? line;

/** A capital I may be the "i" of an English name or the "ı" of a Turkish one. */
const lowered = (name: string) => lowerCaseKey(name).replaceAll('ı', 'i');
export const isSameName = (one = '', other = '') => lowered(one) === lowered(other);

export const seeksMissing = ({ action }: ActionData) => action === 'find_missing';

/** Without a ship nobody is missing yet. */
export function offerFor(
  proposal: ActionData,
  shipName: string | undefined,
  crew: readonly CrewMember[],
): Offer {
  if (!seeksMissing(proposal)) {
    const wanted = proposal.missingPositions ?? [];
    return { lines: [...new Set(wanted)], all: wanted.map(positionOf) };
  }
  if (shipName === undefined) return { lines: [], all: [] };
  const shortfall = manningShortfall(shipName, crew);
  return {
    lines: shortfall.length ? shortfall.map(({ rank, missing }) => `${rank} (${missing} Eksik)`) : [COMPLETE],
    all: shortfall.flatMap(({ rank, missing }) => Array<string>(missing).fill(rank)),
  };
}

export function lineLabel(line: string): string {
  const missing = MISSING.exec(line)?.[1];
  return missing ? tx('{rutbe} ({n} Eksik)', { rutbe: tx(positionOf(line)), n: missing }) : tx(line);
}

export const isPicked = (line: string, picked: readonly string[]) => picked.includes(positionOf(line));

/** What is picked after a press on a line. */
export function pickedAfter(line: string, picked: readonly string[], { all }: Offer): readonly string[] {
  const position = positionOf(line);
  return picked.includes(position)
    ? picked.filter((one) => one !== position)
    : [...picked, ...all.filter((one) => one === position)];
}
