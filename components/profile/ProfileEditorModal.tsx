/*
 * Lets a person edit the own profile in a sheet and saves what was changed. The account gives the
 * stored values, useFormDraft lays the typed ones over them, and the fields show the result.
 * Submitting loads the saving code, compares typed with stored and writes to the account's uid.
 * Success forgets the draft and closes the sheet; failure shows an alert and leaves both in place.
 * The photo is no part of the draft and goes its own way through onPhoto.
 */
import { ChevronRight, MapPin, Save, TriangleAlert, Upload } from 'lucide-react';
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useForm } from '@/components/core/useForm';
import { useFormDraft } from '@/components/core/useFormDraft';
import { Button } from '@/components/ui/Button';
import { Field } from '@/components/ui/fields/Field';
import { FIELD_BUTTON, FieldBox } from '@/components/ui/fields/FieldBox';
import { TextArea } from '@/components/ui/fields/TextArea';
import { TextField } from '@/components/ui/fields/TextField';
import { Notice } from '@/components/ui/Notice';
import { useSavingCode } from '@/components/ui/onDemand';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import { PageSheet } from '@/components/ui/overlays/PageSheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { Picture } from '@/components/ui/Picture';
import { Pressable } from '@/components/ui/Pressable';
import { failureText } from '@/services/logging/failureText';
import { draftOf } from '@/services/profile/profileDraft';
import { changedFields } from '@/utils/changedFields';
import { CityPickerModal } from './city/CityPickerModal';
import { FixedValue } from './FixedValue';
import type { ProfileVisit } from './profileVisit';

export type ProfileEditorModalProps = OverlayProps &
  ProfileVisit & {
    /**
     * Asks for a new photo while the editor stays open. The picture is read from the account and
     * not from the draft, so a new one appears as soon as the account carries it.
     */
    onPhoto: () => void;
  };

/**
 * Shared by useSavingCode and the save itself. A module is evaluated once however often it is
 * imported, so the second call gets the same one. Standing outside the component, the function
 * also stays the same between renders.
 */
const loadSaving = () => import('@/services/profile/saveProfile');

/** What a person may change on the own profile. */
export default eachOpening(ProfileEditorModal);

function ProfileEditorModal({ open, onClose, account, busy, run, onPhoto }: ProfileEditorModalProps) {
  const { showAlert } = useAlert();
  // Worked out from the account at every render, so it follows changes that arrive while the sheet
  // is open. It is also what the typed values are compared with when saving.
  const stored = draftOf(account);
  // The draft is what the fields show, while typed is what goes into the comparison at saving.
  // isLeft marks the form with data-filled, and the attribute is absent when it is false.
  const { draft, typed, change, forget, isLeft } = useFormDraft('own profile', stored);
  // Dismissing the sheet and a successful save both end here, so in either case the draft is
  // forgotten before the owner hears of the closing.
  const close = () => {
    forget();
    onClose();
  };
  const { field, submit } = useForm(draft, change);
  // The city is picked in a window of its own and written by change, not through field as the text
  // inputs are. The button that opens it has type "button", since a plain button inside a form
  // would submit it.
  const [isCityOpen, setCityOpen] = useState(false);

  useSavingCode(loadSaving);
  // The work goes through run, which the profile screen shares with its other tasks; busy from the
  // same place shows on the save button.
  const save = submit(() =>
    run(async () => {
      try {
        // Loaded inside the try, so code that cannot be fetched ends in the same alert as a save
        // that fails.
        const { saveProfile } = await loadSaving();
        await saveProfile(account.uid, changedFields(typed, stored));
      } catch (error) {
        const message = failureText(error, 'Güncelleme başarısız.');
        // Returning here skips the closing below, so the typed text stays for another attempt. The
        // alert is not awaited, so the task ends without waiting for it to be dismissed.
        return void showAlert({ type: 'error', title: 'Hata', message });
      }
      close();
      void showAlert({ type: 'success', title: 'Başarılı', message: 'Profil bilgileriniz güncellendi.' });
    }),
  );

  // The save button sits in the sheet's footer, outside the form element. It submits through its
  // form attribute, which must stay equal to the form's id, "profile-editor".
  return (
    <PageSheet
      open={open}
      onClose={close}
      width={560}
      label="Profili Düzenle"
      head={<h2 className="text-h3">Profili Düzenle</h2>}
      footer={
        <Button type="submit" form="profile-editor" size="lg" icon={Save} busy={busy} className="w-full">
          Değişiklikleri Kaydet
        </Button>
      }
    >
      <form
        data-filled={isLeft || undefined}
        id="profile-editor"
        noValidate
        onSubmit={save}
        className="space-y-4"
      >
        <Pressable onClick={onPhoto} className="press flex items-center gap-4 rounded-2xl pr-4">
          <span className="grid size-20 place-items-center overflow-hidden rounded-full bg-surface-hover text-ink-sub">
            <Picture
              src={account.photoURL}
              className="size-full object-cover"
              fallback={<Upload aria-hidden className="size-8" strokeWidth={1.5} />}
            />
          </span>
          <span className="font-semibold text-blue-700 text-sm dark:text-blue-300">Fotoğrafı Değiştir</span>
        </Pressable>
        {account.role === 'company' ? (
          <TextField label="Şirket Adı" autoComplete="organization" {...field('companyName')} />
        ) : (
          <>
            <FixedValue label="Ad Soyad" value={draft.name} />
            <FixedValue label="Pozisyon" value={draft.position || 'Sistemde Kayıtlı'} />
            <Notice icon={TriangleAlert} tone="warn">
              Güvenlik prosedürleri gereği Ad Soyad ve Pozisyon bilgilerini kendiniz değiştiremezsiniz.
              Yanlışlık olduğunu düşünüyorsanız lütfen{' '}
              <a
                href="/iletisim"
                target="_blank"
                rel="noopener"
                className="font-semibold text-ink underline underline-offset-2"
              >
                iletişime geçin
              </a>
              .
            </Notice>
          </>
        )}
        <Field label="Konum">
          {(control) => (
            <FieldBox icon={MapPin}>
              <button
                type="button"
                {...control}
                aria-haspopup="dialog"
                onClick={() => setCityOpen(true)}
                className={`${FIELD_BUTTON} truncate pr-11 pl-12 ${draft.location ? '' : 'text-ink-hint'}`}
              >
                {draft.location || 'Şehir seçin'}
              </button>
              <ChevronRight
                aria-hidden
                className="pointer-events-none absolute right-4 size-5 text-ink-muted"
              />
            </FieldBox>
          )}
        </Field>
        <TextArea label="Hakkında" rows={4} placeholder="Kendinizden bahsedin..." {...field('bio')} />
      </form>
      <CityPickerModal
        visible={isCityOpen}
        onClose={() => setCityOpen(false)}
        value={draft.location}
        onSelect={(location) => change({ location })}
      />
    </PageSheet>
  );
}
