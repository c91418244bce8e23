import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { tx } from '@/i18n/tx';
import { failureText } from '@/services/logging/failureText';
import type { Said } from '@/services/staffAssistant/assistantMessage';
import { iletisimUyarisi } from '@/utils/jobs/postWarnings';
import type { StaffAssistant } from '../assistant/useStaffAssistant';
import { useDashboard } from '../dashboard/dashboard';
import { useLatinQuestion } from '../dashboard/useLatinQuestion';

/** Makes posts of the drafts that a message shows. */
export function usePublication({ talk, keep }: StaffAssistant) {
  const { showAlert } = useAlert();
  const companyUid = useCompanyUid();
  const { company, runPublication } = useDashboard();
  const mayGoOut = useLatinQuestion();

  return async ({ id: messageId, jobCards: drafts = [] }: Said) => {
    const warning = iletisimUyarisi(drafts);
    if (warning) return void showAlert({ type: 'error', ...warning });
    if (!(await mayGoOut(drafts))) return;
    const publish = async () => {
      const said = talk.getSaid();
      const place = said.findIndex(({ id }) => id === messageId);
      // A second press may have waited for its answer while the first one published.
      if (said[place]?.isReadOnly) return;
      const requestId = said.slice(0, place).findLast(({ sender }) => sender === 'user')!.id;
      keep(); // by the request a page that is loaded anew meanwhile finds the posts
      try {
        const { publishDrafts, publishedMessage } = await import('@/services/staffAssistant/publishDrafts');
        const jobCards = await publishDrafts(drafts, { requestId, companyUid, ...company });
        talk.change(messageId, { isReadOnly: true, jobCards });
        talk.say(publishedMessage(drafts.length));
        keep(); // the drafts are not stored: without this line they would seem to be lost
      } catch (error) {
        const text = tx('İlanlar yayınlanamadı: {message}', { message: failureText(error) });
        talk.say({ sender: 'ai', type: 'text', text });
      }
    };
    await runPublication(() => talk.during(publish));
  };
}
