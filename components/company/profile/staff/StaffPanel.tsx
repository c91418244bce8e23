/*
 * Lists the company's sub-users from a live source and lets the user add one, switch a member's
 * permissions or delete an account. Both changes a row can ask for go through `work`, which holds
 * `pending` while the call is on its way; the rows read the same `pending` to lock their buttons.
 * No change is written into the list here: what the rows show comes from the live list alone.
 */
import { Plus, ShieldCheck, Users } from 'lucide-react';
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { Panel } from '@/components/ui/figures/Panel';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import { useLive } from '@/services/backend/useLive';
import type { CompanyModule } from '@/services/company/accountFields';
import type { StaffMember } from '@/services/company/staff/staffMember';
import { staffSource } from '@/services/company/staff/staffSource';
import { failureText } from '@/services/logging/failureText';
import { askInBox } from '@/services/messageBox';
import type { StaffFormProps } from './StaffForm';
import { StaffRow } from './StaffRow';

/**
 * The form's code sits behind a dynamic import, so the list does not have to wait for it.
 */
const StaffForm = onDemand<StaffFormProps>(() => import('./StaffForm'));

/** Who else works for the company here, and what each of them may do. */
export function StaffPanel() {
  const companyUid = useCompanyUid();
  const { showAlert } = useAlert();
  const staff = useLive(staffSource, companyUid);
  // Holds a single id, so opening one row closes the one that was open before.
  const [openId, setOpenId] = useState('');
  const [isAdding, setAdding] = useState(false);
  /** One change at a time. */
  const [pending, setPending] = useState<{ id: string; module?: CompanyModule }>();
  usePreload(StaffForm);

  // Failures end in an alert and are not thrown on, so callers may drop the promise.
  const work = async (now: typeof pending, task: () => Promise<unknown>) => {
    if (pending) return;
    setPending(now);
    try {
      await task();
    } catch (error) {
      // Not awaited: the lock is released while the alert may still be open.
      void showAlert({ type: 'error', title: tx('Hata'), message: failureText(error) });
    } finally {
      // Runs after a failure too; otherwise every row would stay locked.
      setPending(undefined);
    }
  };
  const toggleStaffPermission = (member: StaffMember, module: CompanyModule) =>
    work({ id: member.id, module }, async () => {
      const { setPermission } = await import('@/services/company/staff/staffStore');
      // A module that is missing from the permissions counts as not granted: undefined sends true,
      // true sends false.
      await setPermission(companyUid, member, module, member.permissions?.[module] !== true);
    });
  const deleteStaffAccount = (member: StaffMember) => {
    const name = member.name ?? '';
    // Asked before `work` starts, so a refusal leaves nothing pending.
    if (!askInBox(tx('"{name}" kullanıcısını silmek istediğinize emin misiniz?', { name }))) return;
    // An entry without a module is how the row tells a deletion from a permission change.
    void work({ id: member.id }, async () => {
      const { deleteStaff } = await import('@/services/company/staff/staffStore');
      await deleteStaff(companyUid, member);
      // Reached only once the deletion has gone through; a rejected call skips to the error alert
      // in `work`.
      const message = tx('{name} başarıyla silindi.', { name });
      void showAlert({ type: 'success', title: tx('Silindi'), message });
    });
  };

  return (
    <Panel
      icon={ShieldCheck}
      title={tx('Alt Kullanıcılar')}
      end={
        <Button size="sm" tone="plain" icon={Plus} onClick={() => setAdding(true)}>
          {tx('Ekle')}
        </Button>
      }
    >
      <LoadState
        list={staff}
        skeleton={<ListSkeleton rows={2} />}
        empty={<EmptyState icon={Users} title={tx('Alt kullanıcı yok')} />}
      >
        <ul className="divide-y divide-line">
          {staff.items.map((member) => (
            <StaffRow
              key={member.id}
              member={member}
              isOpen={member.id === openId}
              onOpen={() => setOpenId(member.id === openId ? '' : member.id)}
              pending={pending}
              onToggle={toggleStaffPermission}
              onRemove={deleteStaffAccount}
            />
          ))}
        </ul>
      </LoadState>
      <StaffForm open={isAdding} onClose={() => setAdding(false)} />
    </Panel>
  );
}
