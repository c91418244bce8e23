/*
 * Wires one crew record's form to its storage for adding and editing alike. `useCrewForm` supplies
 * the values, the faults and the save, link and reject actions, while the two windows below only
 * show them. A save may find an existing account. `matched` then opens the second dialog over the
 * form, and its answer goes back through `link` or `reject`. The confirmation that people were
 * informed is held twice, once outside `eachOpening` and once inside.
 */
import { Scale } from 'lucide-react';
import { useState } from 'react';
import { useLastGiven } from '@/components/core/useLastGiven';
import type { CrewFormProps } from '@/components/crew/crewWindows';
import { CheckBox } from '@/components/ui/fields/CheckBox';
import { Notice } from '@/components/ui/Notice';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import { tx } from '@/i18n/tx';
import { CrewMemberModal } from './CrewMemberModal';
import { MatchedAccountDialog } from './MatchedAccountDialog';
import { useCrewForm } from './useCrewForm';

/** Adds a member or edits one. */
export default function CrewForm(props: CrewFormProps) {
  // Whoever corrects a spreadsheet's people confirms it once for all of them.
  const [wasInformed, setInformed] = useState(false);
  // Without `onKeep` this gives undefined, which `OpenForm` defaults to false: an earlier
  // confirmation carries over only where the caller keeps the values itself.
  return <OpenForm {...props} wasInformed={props.onKeep && wasInformed} onInform={setInformed} />;
}

type OpenFormProps = CrewFormProps & { wasInformed?: boolean; onInform: (isInformed: boolean) => void };

const OpenForm = eachOpening(({ wasInformed = false, onInform, ...props }: OpenFormProps) => {
  // The prop is only the starting value, so later changes of it do not reach a mounted form.
  // `inform` therefore writes both states.
  const [isInformed, setInformed] = useState(wasInformed);
  const inform = (next: boolean) => {
    setInformed(next);
    onInform(next);
  };
  // `??` turns null into undefined, the one value that `isEditing` and the hook take for a new
  // member.
  const member = useLastGiven(props.member) ?? undefined;
  const isEditing = member !== undefined;
  // `member` has to follow the spread, or the raw prop would replace the retained one.
  const { crew, form, doubtful, matched, isMatchRejected, save, link, reject } = useCrewForm({
    ...props,
    member,
    isInformed,
  });
  return (
    <>
      <CrewMemberModal
        open={props.open}
        onClose={props.onClose}
        isEditing={isEditing}
        form={form}
        onSave={save}
        saving={form.busy}
        disabled={!isEditing && !isInformed}
        isMatchRejected={isMatchRejected}
        doubtful={doubtful}
      >
        {crew.vessel && (
          <Notice icon={Scale} tone="warn" title={tx('Yasal Uyarı')}>
            {tx(
              'Gemiye atama yapmadan önce personelinizin STCW, MLC ve sağlık belgelerinin geçerli olduğundan emin olun. Belge kontrolü denizcilik mevzuatı kapsamında yasal zorunluluktur.',
            )}
          </Notice>
        )}
        <CheckBox checked={isInformed} onChange={inform} className="px-1 pt-2">
          {tx(
            'Personelim, Keldo platformunda hesabının oluşturulacağı ve kişisel verilerinin işleneceği konusunda bilgilendirilmiştir. KVKK kapsamında aydınlatma yükümlülüğünü yerine getirdiğimi onaylıyorum.',
          )}
        </CheckBox>
      </CrewMemberModal>
      {matched.account && (
        <MatchedAccountDialog
          open={matched.isShown}
          account={matched.account}
          rank={crew.rank}
          busy={form.busy}
          onReject={reject}
          onLink={link}
        />
      )}
    </>
  );
});
