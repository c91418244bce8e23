import { useState } from 'react';
import type { CrewFields } from '@/utils/crew/crewRecord';
import { isSameShip, moveCrew, shipMeantBy } from '@/utils/crew/import/sheetShips';
import { ExistingShip } from './ExistingShip';
import { ImportShipForm } from './ImportShipForm';
import { UnknownShip } from './UnknownShip';

type ShipQuestionsProps = {
  people: readonly CrewFields[];
  /** That the fleet does not hold: one question for each. */
  names: readonly string[];
  onDone: (people: readonly CrewFields[]) => void;
};

/** Settles the spreadsheet's unknown ships, one name after the other. */
export function ShipQuestions({ people, names, onDone }: ShipQuestionsProps) {
  const [pending, setPending] = useState(people);
  const [at, setAt] = useState(0);
  const [answer, setAnswer] = useState<'create' | 'choose'>();
  const name = names[at]!;
  /** Each form begins anew, and keeps its ship's name while it moves out. */
  const [form, setForm] = useState({ turn: 0, name });
  const ask = () => setAnswer(undefined);
  const create = () => {
    setForm({ turn: form.turn + 1, name });
    setAnswer('create');
  };

  const goOn = (settled: readonly CrewFields[]) => {
    if (at === names.length - 1) return onDone(settled);
    setPending(settled);
    setAt(at + 1);
    ask();
  };

  const settle = (created: readonly string[]) => {
    const ship = shipMeantBy(name, created);
    if (ship === undefined) setAnswer('choose');
    else goOn(moveCrew(pending, name, ship));
  };
  return (
    <>
      <UnknownShip
        open={!answer}
        name={name}
        crewCount={pending.filter(({ vessel }) => isSameShip(vessel, name)).length}
        others={names.length - at - 1}
        onCreate={create}
        onChoose={() => setAnswer('choose')}
        onLeaveEmpty={() => goOn(moveCrew(pending, name, ''))}
      />
      <ExistingShip
        open={answer === 'choose'}
        onClose={ask}
        name={name}
        onChoose={(ship) => goOn(moveCrew(pending, name, ship))}
      />
      <ImportShipForm
        key={form.turn}
        open={answer === 'create'}
        onClose={ask}
        name={form.name}
        onSettled={settle}
      />
    </>
  );
}
