import { useAlert } from '@/components/core/alerts/AlertProvider';
import { tx } from '@/i18n/tx';
import type { JobPost } from '@/services/jobs/jobPost';
import { latinUyarisi } from '@/utils/jobs/postWarnings';

/** Whether posts may go out in the letters that they are written in: asks when most seafarers could not read them. */
export function useLatinQuestion() {
  const { showAlert } = useAlert();
  return async (posts: readonly Partial<JobPost>[]) => {
    const warning = latinUyarisi(posts);
    if (!warning) return true;
    const buttons = { confirmText: tx('Yine de Yayınla'), cancelText: tx('Düzelt') };
    return (await showAlert({ type: 'confirm', ...warning, ...buttons })) === true;
  };
}
