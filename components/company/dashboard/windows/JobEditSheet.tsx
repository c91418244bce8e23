/*
 * Edits the wording of a job post, either a draft card in the assistant's talk or a post that is
 * already stored. The form works on a copy, and saving lays that copy over the post and checks
 * title and contact warnings. A draft is then swapped inside its message and nothing is sent,
 * while a stored post goes through the question about Latin letters and updatePost. The talk hears
 * of success, and a failure raises an alert with the sheet left open.
 */
import { Save } from 'lucide-react';
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useForm } from '@/components/core/useForm';
import { CurrencyField } from '@/components/recruiting/editor/CurrencyField';
import { LatinScriptNotice } from '@/components/recruiting/editor/LatinScriptNotice';
import { ListingDays } from '@/components/recruiting/editor/ListingDays';
import { NAMELESS } from '@/components/recruiting/editor/postFaults';
import { Caption } from '@/components/ui/Caption';
import { FormSheet } from '@/components/ui/fields/FormSheet';
import { TextArea } from '@/components/ui/fields/TextArea';
import { TextField } from '@/components/ui/fields/TextField';
import { useSavingCode } from '@/components/ui/onDemand';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { Segments } from '@/components/ui/Segments';
import { tx } from '@/i18n/tx';
import type { JobPost } from '@/services/jobs/jobPost';
import { failureText } from '@/services/logging/failureText';
import type { StaffTalk } from '@/services/staffAssistant/StaffTalk';
import { clampListingDays } from '@/utils/jobs/listingDays';
import { iletisimUyarisi } from '@/utils/jobs/postWarnings';
import type { DraftPlace } from '../dashboard';
import { useLatinQuestion } from '../useLatinQuestion';

/**
 * Turns a partial post into values that the fields can hold: duration 6 becomes '6' and a missing
 * one ''. Region and currency use ||, so an empty string gets the default as well, whereas title,
 * description and salary keep theirs.
 */
const wordingOf = (post: Partial<JobPost>) => ({
  title: post.title ?? '',
  description: post.description ?? '',
  voyageRegion: post.voyageRegion || ('uzakyol' as const),
  salary: post.salary ?? '',
  currency: post.currency || ('USD' as const),
  duration: String(post.duration ?? ''),
  listingDays: clampListingDays(post.listingDays, post.isEmergency),
});
/**
 * Derived from wordingOf, so a field added there joins the form, the comparison copy and the
 * update at once.
 */
type Wording = ReturnType<typeof wordingOf>;

/**
 * Loaded on demand. The same loader serves useSavingCode and the save itself, and a repeated
 * import() of a loaded module gives that module again.
 */
const loadSaving = () => import('@/services/jobs/savePost');

type JobEditSheetProps = OverlayProps & {
  post: Partial<JobPost>;
  /** Without it the post is a stored one. */
  draft?: DraftPlace;
  /** Hears of a stored post that has changed. */
  talk: StaffTalk;
};

/** The wording of a draft, or of a post that seafarers can read already. */
export const JobEditSheet = eachOpening(({ post, draft, talk, ...overlay }: JobEditSheetProps) => {
  useSavingCode(loadSaving);
  // The initialiser runs once per mount, so this stays the wording as it was at the start, even if
  // post changes meanwhile. It goes to updatePost beside the new wording.
  const [before] = useState(() => wordingOf(post));
  const [wording, setWording] = useState(before);
  // Merges into the latest state rather than the rendered one, so two changes before a render do
  // not undo each other.
  const change = (part: Partial<Wording>) => setWording((last) => ({ ...last, ...part }));
  const form = useForm(wording, change);
  const { showAlert } = useAlert();
  const mayStay = useLatinQuestion();

  const saveEditedJob = async () => {
    // Wording comes last and wins; fields that the form does not show, such as the id, are kept
    // from post.
    const edited = { ...post, ...wording };
    // A title of spaces alone is refused too, as '   '.trim() is empty.
    if (!wording.title.trim()) return form.refuse({ box: NAMELESS(), fields: ['title'] });
    const warning = iletisimUyarisi([edited]);
    // Unlike the question about letters, this warning cannot be confirmed away: saving ends here
    // for drafts and stored posts alike.
    if (warning) return void showAlert({ type: 'error', ...warning });
    if (draft) {
      changeDraft(draft, edited);
      return overlay.onClose();
    }
    // Held in a const so that the check below still narrows its type inside the callback.
    const { id } = post;
    // A post without an id ends here before the question is asked. A refused question leaves the
    // sheet open with the wording as typed.
    if (!id || !(await mayStay([edited]))) return;
    await form.run(async () => {
      try {
        // Inside the try, so that a failed load of the saving code is told in the same alert as a
        // failed update.
        const { updatePost } = await loadSaving();
        await updatePost(id, wording, before);
        // Reached once updatePost has succeeded; after an error the sheet stays open and what was
        // typed is still there.
        overlay.onClose();
        talk.say({
          sender: 'ai',
          text: tx('✅ "{title}" ilanı başarıyla güncellendi.', { title: wording.title }),
        });
      } catch (error) {
        const message = tx('İlan güncellenirken bir sorun oluştu: {hata}', { hata: failureText(error) });
        void showAlert({ type: 'error', title: tx('Hata'), message });
      }
    });
  };

  return (
    <FormSheet
      {...overlay}
      width={480}
      title={tx('İlanı Düzenle')}
      onSubmit={form.submit(saveEditedJob)}
      submitIcon={Save}
      submitText={tx('Değişiklikleri Kaydet')}
      busy={form.busy}
      cancelDisabled={form.busy}
    >
      <div className="space-y-5">
        <LatinScriptNotice ilan={{ ...post, ...wording }} />
        <TextField
          label={<Caption>{tx('İlan Başlığı')}</Caption>}
          placeholder={tx('İlan Başlığı')}
          {...form.field('title')}
        />
        <Segments
          label={<Caption>{tx('Sefer Bölgesi')}</Caption>}
          options={[
            { value: 'uzakyol', label: tx('Uzak Yol') },
            { value: 'yakinyol', label: tx('Yakın Yol') },
            { value: 'kabotaj', label: tx('Kabotaj') },
          ]}
          {...form.field('voyageRegion')}
        />
        <TextArea
          rows={5}
          label={<Caption>{tx('İlan Açıklaması (Yapay Zeka)')}</Caption>}
          placeholder={tx('İlan açıklaması')}
          {...form.field('description')}
        />
        <div className="grid cramped:grid-cols-1 grid-cols-2 gap-4">
          <TextField
            label={<Caption>{tx('Maaş')}</Caption>}
            placeholder={tx('Maaş')}
            inputMode="numeric"
            {...form.field('salary')}
          />
          <CurrencyField label={tx('Para Birimi')} {...form.field('currency')} />
        </div>
        <TextField
          label={<Caption>{tx('Kontrat Süresi (Ay)')}</Caption>}
          placeholder="6"
          inputMode="numeric"
          {...form.field('duration')}
        />
        <ListingDays
          post={{ ...post, ...wording }}
          help={tx('Süre dolunca ilan otomatik yayından kalkar.')}
          onChange={(listingDays) => change({ listingDays })}
        />
      </div>
    </FormSheet>
  );
});

function changeDraft({ talk, messageId, index }: DraftPlace, edited: Partial<JobPost>) {
  // Read from the talk at the moment of saving, so changes made to the other cards since the sheet
  // opened are kept.
  const drafts = talk.getSaid().find(({ id }) => id === messageId)?.jobCards;
  // with() copies the array and swaps one place: for three cards and index 1, the first and third
  // are carried over. The old array is left as it was, and an index beyond the end throws a
  // RangeError.
  talk.change(messageId, { jobCards: drafts?.with(index, edited) });
}
