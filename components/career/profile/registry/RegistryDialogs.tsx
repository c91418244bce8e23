/*
 * Connects the registry query's step to its two dialogs: first the correction of differing names,
 * where needed, then the preview for approval. A step of undefined closes both. Correcting the
 * names moves on to the preview of the same record without a new query.
 */
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { NameMismatchDialog } from '@/components/profile/registry/NameMismatchDialog';
import type { Profile } from '@/services/account/accountDocument';
import { NAMES_MISSING } from '@/services/registry/correctNames';
import { GemiadamiPreviewModal } from './GemiadamiPreviewModal';
import type { RegistryQuery } from './useRegistryQuery';

/** Over both tabs: an answer may come after the seafarer has gone back to the mentor. */
export function RegistryDialogs({ account, registry }: { account: Profile; registry: RegistryQuery }) {
  const { showAlert } = useAlert();
  const { found, step, close } = registry;
  // found is absent until an answer is shown. Closing clears the step and not found, so from then
  // on both dialogs stay mounted and just change their open flag.
  if (!found) return null;
  return (
    <>
      <NameMismatchDialog
        open={step === 'names'}
        onClose={close}
        account={account}
        record={found.record}
        onCorrected={registry.showPreview}
        onProblem={(message) =>
          void showAlert(
            message === NAMES_MISSING
              ? { type: 'info', title: 'Eksik Bilgi', message }
              : { type: 'error', title: 'Hata', message },
          )
        }
      />
      <GemiadamiPreviewModal
        open={step === 'preview'}
        onClose={close}
        record={found.record}
        busy={registry.isApproving}
        onApprove={registry.approve}
      />
    </>
  );
}
