/*
 * Collects a certificate's name and uploaded file, then adds both to the profile's list. upload
 * must succeed before add can, since add demands an address. The new list goes into the form first
 * and to the account second. Name and address are local state here and are lost on unmount.
 */
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import type { Profile } from '@/services/account/accountDocument';
import { uploadCertificate } from '@/services/career/uploadCertificate';
import { pickFile } from '@/services/pickFile';
import { storeProfileList } from '@/services/profile/storeProfileList';
import type { CareerProfileState } from './useCareerProfile';

/** A certificate on its way into the list: its file is uploaded first. */
export function useNewCertificate({ uid }: Profile, { form, edit }: CareerProfileState) {
  const { showAlert } = useAlert();
  const { busy: isUploading, run } = useBusy();
  const [name, setName] = useState('');
  const [url, setUrl] = useState('');

  const upload = async () => {
    const file = await pickFile('application/pdf,image/*');
    if (!file) return;
    await run(async () => {
      try {
        // Replaces the address of an earlier upload; if this one fails, the earlier address stays
        // usable.
        setUrl(await uploadCertificate(uid, file));
        void showAlert({ type: 'success', title: 'Başarılı', message: 'Belge yüklendi.' });
      } catch {
        void showAlert({ type: 'error', title: 'Hata', message: 'Dosya yüklenemedi.' });
      }
    });
  };

  const add = async () => {
    if (!name || !url)
      return void showAlert({
        type: 'info',
        title: 'Eksik Bilgi',
        message: 'Lütfen sertifika adını girin ve belgesini yükleyin.',
      });
    // storeProfileList is given the whole list, not just the addition: with A and B present,
    // adding C sends A, B and C.
    const certificates = [...form.certificates, { name, url }];
    edit({ certificates }); // stays on the screen, and goes into the account with the next save at the latest
    // Emptied before the write is awaited, so that a further press meets the check for missing
    // details and does not add the same certificate twice.
    setName('');
    setUrl('');
    try {
      await storeProfileList(uid, { certificates });
    } catch {
      const message = 'Sertifika kaydedilirken bir sorun oluştu.';
      void showAlert({ type: 'error', title: 'Hata', message });
    }
  };

  // The address itself stays inside; the outside learns just whether there is one.
  return { name, setName, isUploaded: url !== '', isUploading, upload, add };
}
export type NewCertificate = ReturnType<typeof useNewCertificate>;
