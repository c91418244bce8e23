/*
 * Draws one person of a rotation card: name and rank, and for somebody on board a bar and a badge
 * for the contract. Two calculations meet here: the entry's progress decides on the warning sign
 * and the papers badge, while a second one, from the contract alone, gives bar, days and colour.
 * The whole row is pressable through a layer that lies over it.
 */
import { TriangleAlert, User } from 'lucide-react';
import { memo, useId } from 'react';
import type { CrewEntry } from '@/components/crew/register/crewEntry';
import { PressLayer } from '@/components/ui/PressLayer';
import { tx } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';
import { type CrewProgress, calculateProgress } from '@/utils/crew/calculateProgress';
import { ContractProgressBar } from './ContractProgressBar';

/** By the days that are left of the contract: the same number has one colour, however long the contract is. */
const LOOKS = [
  { within: 0, bar: '#dc2626', badge: 'bg-red-500/12 text-red-700 dark:text-red-300' },
  { within: 30, bar: '#f97316', badge: 'bg-orange-500/12 text-orange-800 dark:text-orange-300' },
  { within: 60, bar: '#eab308', badge: 'bg-yellow-500/15 text-yellow-800 dark:text-yellow-300' },
];
/**
 * For more than 60 days, and also for a contract without a known end. The looks above must stay in
 * rising order, as the first that fits is taken: 25 days pass 0 and stop at 30, while 61 pass all
 * three and end here.
 */
const CALM = { bar: '#10b981', badge: 'bg-emerald-500/12 text-emerald-800 dark:text-emerald-300' };

/**
 * Days win over text: 0 or fewer read DOLDU, and 32 reads 32g. Without days the first word of the
 * text has to do, or a dash when there is none.
 */
function badgeText({ daysLeft, text }: CrewProgress): string {
  if (daysLeft !== undefined) return daysLeft <= 0 ? tx('DOLDU') : tx('{n}g', { n: daysLeft });
  return text.split(' ')[0] || '-';
}

const BADGE = 'rounded-md px-2 py-0.5';

/**
 * memo compares both props by identity, so the row is drawn again only for a new entry object or a
 * new onPress.
 */
type RotationCrewRowProps = { entry: CrewEntry; onPress: (member: CrewMember) => void };

/** The bars of a card start and end on the same lines: a glance down compares them. */
export const RotationCrewRow = memo(function RotationCrewRow({ entry, onPress }: RotationCrewRowProps) {
  // Ties the press layer to the visible name, which gives the empty button its accessible name.
  const nameId = useId();
  const { member, progress, isOnBoard } = entry;
  // Bar, days and colour say one thing: how the contract stands.
  const { joinDate, contractMonths, vessel } = member;
  // Not the entry's progress: that one can speak of papers, and the bar would then mix two
  // matters. Somebody with an expired visa and 200 days to go keeps a calm bar and gets the papers
  // badge beside it.
  const contract = calculateProgress(joinDate, contractMonths, { vessel });
  // An unknown end counts as endlessly far, so it passes every limit and gets the calm look;
  // undefined could not be compared.
  const { daysLeft = Number.POSITIVE_INFINITY } = contract;
  const look = LOOKS.find(({ within }) => daysLeft <= within) ?? CALM;
  return (
    <li className="relative grid min-h-15 grid-cols-[36px_minmax(0,1fr)_auto_20px] items-center gap-x-2 px-4 py-2 transition-colors duration-150 hover:bg-surface-hover has-[>:first-child:active]:bg-surface-hover @min-[480px]:gap-x-3 @min-[480px]:grid-cols-[36px_minmax(0,1fr)_96px_108px_20px]">
      <PressLayer
        aria-labelledby={nameId}
        onClick={() => onPress(member)}
        className="-outline-offset-2 absolute inset-0"
      />
      <span className="grid size-9 place-items-center rounded-full bg-surface-hover text-ink-sub @max-[480px]:row-span-2">
        <User aria-hidden className="size-4.5" />
      </span>
      <div className="min-w-0 @max-[480px]:contents">
        <p id={nameId} className="truncate font-semibold text-row">
          {member.name}
        </p>
        <p className="line-clamp-2 text-[12.5px]/4.5 text-ink-sub @max-[480px]:col-span-3 @max-[480px]:col-start-2 @max-[480px]:row-start-2">
          {member.rank && tx(member.rank)}
        </p>
      </div>
      {isOnBoard && (
        <>
          <ContractProgressBar
            percent={contract.percent}
            color={look.bar}
            className="@max-[480px]:col-span-3 @max-[480px]:col-start-2 @max-[480px]:row-start-3 @max-[480px]:my-1.5"
          />
          <span
            className={`flex gap-1 justify-self-end font-bold text-caption tabular-nums @max-[480px]:col-start-3 @max-[480px]:row-start-1 ${progress.isCritical ? '' : '@max-[480px]:col-end-5'}`}
          >
            {progress.reason?.startsWith('docs') && (
              <span className={`${BADGE} bg-red-500/12 text-red-700 dark:text-red-300`}>
                {tx('BELGE‖rozet')}
              </span>
            )}
            <span className={`${BADGE} ${look.badge}`}>{badgeText(contract)}</span>
          </span>
        </>
      )}
      {progress.isCritical && (
        <TriangleAlert
          aria-label={tx('Kritik')}
          className="col-start-4 row-start-1 size-4.5 @min-[480px]:col-start-5"
          color="#f97316"
        />
      )}
    </li>
  );
});
