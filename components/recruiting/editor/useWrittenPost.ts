/*
 * Has a backend function write a job post's texts from what the form already holds and passes them
 * back through onChange. The returned writePost first checks that there is something to write
 * about, then runs the request under useBusy, whose flag comes out as isWriting. The request
 * yields a title, a description and requirements; titleFor may replace the title before the texts
 * reach the form. An answer or a failure that comes after the editor has closed is dropped.
 */
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { useCompanyIdentity } from '@/components/core/useCompanyIdentity';
import { useSavingCode } from '@/components/ui/onDemand';
import { useIsOpen } from '@/components/ui/overlays/useIsOpen';
import { tx } from '@/i18n/tx';
import { tellInBox } from '@/services/messageBox';
import type { JobForm } from './jobForm';

const loadCall = () => import('@/services/backend/callFunction');

type WrittenText = { title?: string; description?: string; requirements?: string };

/**
 * A ship's name outranks the written title: vesselName "Deniz" with position "Kaptan" gives "Deniz
 * Gemisine Kaptan Aranıyor", whatever was written.
 */
function titleFor({ vesselName, position }: JobForm, written: WrittenText) {
  if (!vesselName) return written.title;
  return position
    ? `${vesselName} Gemisine ${position} Aranıyor`
    : `${vesselName} Gemisi İçin Personel Aranıyor`;
}

async function askForText(post: JobForm, companyName: string): Promise<WrittenText> {
  const { position, vesselName, vesselType, description, requirements } = post;
  const { callFunction } = await loadCall();
  const written = await callFunction<WrittenText | null>('generateJobPosting', {
    ...{ position, vesselName, vesselType, companyName, description, requirements },
  });
  // One text of the three is enough. A null answer or three empty texts throw, so that writePost's
  // catch tells of them like a failed call.
  if (!written?.title && !written?.description && !written?.requirements) throw new Error('nothing written');
  return written;
}

type Draft = { post: JobForm; onChange: (part: Partial<JobForm>) => void; isOpen: boolean };

/** Has title, description and requirements written. */
export function useWrittenPost({ post, onChange, isOpen }: Draft) {
  const { companyName } = useCompanyIdentity();
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();
  const isWanted = useIsOpen(isOpen);
  useSavingCode(loadCall);

  const writePost = () => {
    if (!post.position && !post.vesselType && !post.vesselName)
      return tellInBox(
        tx('Yapay zekanın ilan üretebilmesi için en az pozisyon, gemi adı veya gemi tipi seçilmelidir.'),
      );
    void run(async () => {
      try {
        const written = await askForText(post, companyName);
        if (!isWanted()) return;
        const texts = { ...written, title: titleFor(post, written) };
        // Empty texts are left out, so a part that was not written cannot blank what the form
        // already has.
        onChange(Object.fromEntries(Object.entries(texts).filter(([, text]) => text)));
        void showAlert({
          type: 'success',
          title: tx('✨ Hazır!'),
          message: tx('İlan metni yapay zeka tarafından oluşturuldu. İstediğiniz gibi düzenleyebilirsiniz.'),
        });
      } catch {
        if (isWanted()) tellInBox(tx('İlan oluşturulamadı. Lütfen tekrar deneyin.'));
      }
    });
  };
  return { writePost, isWriting: busy };
}
