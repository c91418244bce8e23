/*
 * Sorts eight sample people into one column for each entry of PIPELINE_STAGES and hands the
 * columns to Board. The only state is a map from person id to stage id. The columns are rebuilt
 * whenever that map changes, so a card shifts once move has stored its new stage, not before.
 * Opening a card only shows the person's name as a notice.
 */
import { BadgeCheck } from 'lucide-react';
import { useMemo, useState } from 'react';
import { Board } from '@/components/ui/lists/Board';
import { showNotice } from '@/components/ui/notices';
import { PIPELINE_STAGES } from '@/utils/applications/applicationStatus';
import { crewOf } from './crewSample';

const PEOPLE = crewOf(8);
/**
 * Number keys become strings, so id '2' finds 'incelendi'; people 4 to 7 have no entry and fall
 * back to 'başvuru'.
 */
const START = { 0: 'mülakat', 1: 'kabul', 2: 'incelendi', 3: 'mülakat' };

/** Stores a move as slowly as a backend would. */
export function CrewBoard() {
  const [stages, setStages] = useState<Record<string, string>>(START);
  const move = async (id: string, stage: string) => {
    await new Promise((done) => setTimeout(done, 250));
    // Building on the last map keeps both results when two moves overlap within the 250 ms.
    setStages((last) => ({ ...last, [id]: stage }));
  };
  const columns = useMemo(
    () =>
      PIPELINE_STAGES.map(({ label, ...stage }) => ({
        ...stage,
        title: label,
        people: PEOPLE.filter(({ id }) => (stages[id] ?? 'başvuru') === stage.id).map((one) => ({
          id: one.id,
          name: one.name,
          photoURL: one.photo,
          subtitle: one.rank,
          framed: Boolean(one.photo),
          closed: one.id === '7',
          mark: one.photo && <BadgeCheck aria-hidden className="size-4 shrink-0 text-accent-ink" />,
          note: (
            <span className="flex items-center gap-1.5">
              <i className={`size-1.5 rounded-full ${one.ship ? 'bg-ok' : 'bg-ink-muted'}`} />
              {one.ship ? 'Katılmaya hazır' : 'Şu an gemide'}
            </span>
          ),
        })),
      })),
    [stages],
  );
  return (
    <Board
      label="Başvuru süreci"
      columns={columns}
      empty="Aday yok"
      onOpen={(id) => showNotice(PEOPLE.find((one) => one.id === id)!.name)}
      onMove={move}
    />
  );
}
