/*
 * Edits one ship draft and saves it, either as a new ship or over the one that the draft names.
 * The draft belongs to the caller: typing, a picked photo and a found photo all go up through
 * onChange and come back as props. Saving passes three gates in order: required fields, the
 * question about a shared name, then the write itself. Only a write that succeeds closes the form;
 * at each earlier stop the draft stays as it was.
 */
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCompanyShips } from '@/components/core/CompanyDataProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import type { useBusy } from '@/components/core/useBusy';
import { useForm } from '@/components/core/useForm';
import { FormFoot } from '@/components/ui/fields/FormFoot';
import { tx } from '@/i18n/tx';
import { failureText } from '@/services/logging/failureText';
import { ShipFormFields } from '../form/ShipFormFields';
import { SHIP_FORM_SECTIONS } from '../form/shipFormSections';
import { ShipPhotoField } from './ShipPhotoField';
import { saveShip } from './saveShip';
import type { ShipDraft } from './shipDraft';
import type { DraftChange } from './useShipSheet';

type ManualFormProps = {
  open: boolean;
  draft: ShipDraft;
  onChange: (change: DraftChange) => void;
  onClose: () => void;
  /**
   * Owned by the sheet, which also uses it to hold itself open while a save is running.
   */
  saving: ReturnType<typeof useBusy>;
};

/**
 * The fields without which save refuses. `as const` keeps them as exact names, so they can index
 * the form.
 */
const REQUIRED = ['name', 'imo'] as const;
/**
 * The footer lies outside the form element, so its buttons need this id to belong to it.
 */
const FORM_ID = 'ship-form';

/** All of a ship's particulars and its photo. Fills a `flush` sheet. */
export function ManualForm({ open, draft, onChange, onClose, saving }: ManualFormProps) {
  const companyUid = useCompanyUid();
  const { items: ships } = useCompanyShips();
  const { showAlert } = useAlert();
  const { form, ship } = draft;
  const { field, refuse, submit } = useForm(form, (part) => onChange({ form: part }));

  /** Crew know their ship by its name: those of two ships with one name can't be told apart any more. */
  const isNameMeant = async () => {
    // The ship being edited is skipped, or its own name would count as taken. For a new ship the
    // id is undefined and no ship is skipped.
    const isTaken = ships.some(({ id, name }) => id !== ship?.id && name === form.name);
    // Asks only when an existing ship is renamed to a name that another one has. Saving with the
    // name unchanged passes, even if a namesake is already there.
    if (!ship || ship.name === form.name || !isTaken) return true;
    const answer = await showAlert({
      type: 'warning',
      title: tx('Aynı Adlı Gemi'),
      message: tx(
        'Filonuzda "{shipName}" adlı bir gemi daha var. İki geminin personeli birleşir ve sonradan ayrılamaz.',
        { shipName: form.name },
      ),
      confirmText: tx('Yine de Kaydet'),
    });
    // Anything but an explicit yes stops the save.
    return answer === true;
  };

  const save = submit(async () => {
    // An empty string counts as missing: the name 'M/V ADA' with an empty imo gives ['imo'], and
    // that field alone is marked.
    const missing = REQUIRED.filter((name) => !form[name]);
    if (missing.length) {
      const note = tx('Gemi Adı ve IMO zorunludur.');
      return refuse({ box: `${tx('Hata')}\n${note}`, note, fields: missing });
    }
    // Asked before saving.run, so the form is not shown as busy while the question waits for an
    // answer.
    if (!(await isNameMeant())) return;
    await saving.run(async () => {
      try {
        await saveShip(companyUid, draft, ships);
      } catch (error) {
        // If the edited ship is not in the list this render was given, the message says that it
        // was deleted rather than giving the raw failure. A new ship has nothing to look up and
        // gets the failure's own text.
        const isGone = ship && !ships.some(({ id }) => id === ship.id);
        const message = isGone
          ? tx('"{shipName}" bu sırada filodan silindi.', { shipName: ship.name })
          : failureText(error);
        // Awaited, so the form counts as busy until the message has been answered.
        await showAlert({ type: 'error', title: tx('Hata'), message });
        return;
      }
      onClose();
      // Not awaited: the form is already closed, and the busy state should not last until somebody
      // dismisses the message.
      void showAlert({
        type: 'success',
        title: tx('Başarılı'),
        message: ship ? tx('Gemi bilgileri başarıyla güncellendi ✅') : tx('Gemi başarıyla kaydedildi 🚢'),
      });
    });
  });

  return (
    <>
      <form
        id={FORM_ID}
        noValidate
        onSubmit={save}
        className="min-h-0 flex-1 overflow-y-auto overscroll-contain px-inset pt-3 pb-6"
      >
        <p className="mb-5 text-ink-sub text-sm">
          {tx('Manuel moddasınız. Lütfen bilgileri eksiksiz doldurunuz.')}
        </p>
        <ShipFormFields
          sections={SHIP_FORM_SECTIONS}
          required={[...REQUIRED, 'type']}
          field={field}
          before={
            <ShipPhotoField
              open={open}
              draft={draft}
              onPick={(photo) => onChange({ photo })}
              onFind={(photoUrl) => onChange({ photo: undefined, form: { photoUrl } })}
            />
          }
        />
      </form>
      <footer className="shrink-0 border-line border-t px-(--inset) py-5 pb-[max(16px,env(safe-area-inset-bottom))] md:pb-5">
        <FormFoot
          form={FORM_ID}
          onCancel={onClose}
          submitText={ship ? tx('GÜNCELLE') : tx('KAYDET')}
          busy={saving.busy}
        />
      </footer>
    </>
  );
}
