/*
 * Turns the register's one `shown` value into the detail, assignment or form window. Moving
 * between them means calling `onShow` with another value, so two are not open together. The member
 * is looked up by id in the live crew, and if they vanish from it the window closes with a
 * message.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCompanyCrew, useCompanyShips } from '@/components/core/CompanyDataProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useLastGiven } from '@/components/core/useLastGiven';
import type { AssignmentSheetProps } from '@/components/crew/assignment/AssignmentSheet';
import type { CrewDetailProps, CrewFormProps } from '@/components/crew/crewWindows';
import { onDemand } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';
import { tellInBox } from '@/services/messageBox';
import type { CrewFields } from '@/utils/crew/crewRecord';
import { deleteCrewMember } from './deleteCrewMember';

/**
 * Each window's code is imported separately, apart from the register's own.
 */
const CrewDetail = onDemand<CrewDetailProps>(() => import('@/components/crew/detail/CrewDetail'));
const CrewForm = onDemand<CrewFormProps>(() => import('@/components/crew/form/CrewForm'));
const AssignmentSheet = onDemand<AssignmentSheetProps>(
  () => import('@/components/crew/assignment/AssignmentSheet'),
);

/** What lies over the register: one window at a time. */
export type CrewWindow =
  | { name: 'detail' | 'assignment' | 'edit'; memberId: string }
  /** Somebody new, of whom something may be known already. */
  | { name: 'add'; start?: CrewFields };

type CrewWindowsProps = {
  shown: CrewWindow | null;
  onShow: (window: CrewWindow | null) => void;
  onRelief: (rank: string) => void;
};

export function CrewWindows({ shown, onShow, onRelief }: CrewWindowsProps) {
  const companyUid = useCompanyUid();
  const { items: crew, status } = useCompanyCrew();
  const { showAlert } = useAlert();
  const ships = useCompanyShips();
  // Null or false when no member is concerned; neither equals an id, so `current` is then
  // undefined.
  const memberId = shown && 'memberId' in shown && shown.memberId;
  const current = crew.find(({ id }) => id === memberId);
  // Outlives `current` when somebody is deleted. The check below needs that to tell a person who
  // was here from an id that was not found, and the message needs the name.
  const member = useLastGiven(current);
  // Whoever was deleted takes the window along, and what was typed in it.
  const isGone = status === 'ready' && memberId === member?.id && !current;
  // As an effect event it reads the latest `onShow` and `member` without making the effect run
  // again for them. Closing clears `memberId`, which makes `isGone` false.
  const tellOfDeletion = useEffectEvent(() => {
    onShow(null);
    const message = tx('{name} bu sırada personel listenizden silindi.', { name: member?.name });
    void showAlert({ type: 'info', title: tx('Personel Silindi'), message });
  });
  useEffect(() => {
    if (isGone) tellOfDeletion();
  }, [isGone]);
  // Requires the record as well, so 'edit' cannot open as an empty form for somebody who is gone.
  const isOpen = (name: CrewWindow['name']) => shown?.name === name && Boolean(current);
  const onClose = () => onShow(null);

  // Only a fleet that is loaded and empty stops the assignment; while ships are still loading the
  // sheet opens.
  const assign = ({ id }: CrewMember) => {
    if (ships.status === 'ready' && ships.items.length === 0)
      tellInBox(tx('Önce filo yöneticisinden gemi ekleyin.'));
    else onShow({ name: 'assignment', memberId: id });
  };
  // The form stands outside the check for `member`, since adding somebody needs none. It gets a
  // record only for 'edit' and a start only for 'add', so the two do not mix.
  return (
    <>
      {member && (
        <>
          <CrewDetail
            open={isOpen('detail')}
            onClose={onClose}
            member={member}
            onAssign={assign}
            onEdit={({ id }) => onShow({ name: 'edit', memberId: id })}
            onDelete={(deleted) => void deleteCrewMember(deleted, companyUid)}
            onRelief={onRelief}
          />
          <AssignmentSheet open={isOpen('assignment')} onClose={onClose} member={member} />
        </>
      )}
      <CrewForm
        open={shown?.name === 'add' || isOpen('edit')}
        onClose={onClose}
        member={shown?.name === 'edit' ? current : undefined}
        start={shown?.name === 'add' ? shown.start : undefined}
        onKnown={(known) => onShow({ name: 'detail', memberId: known })}
      />
    </>
  );
}
