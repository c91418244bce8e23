import { Award, Upload } from 'lucide-react';
import type { FormEvent } from 'react';
import { OutsideLink } from '@/components/conversation/OutsideLink';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useEntryRemoval } from '@/components/core/useEntryRemoval';
import { Button } from '@/components/ui/Button';
import { FormCard } from '@/components/ui/fields/FormCard';
import { TextField } from '@/components/ui/fields/TextField';
import { StoredRow } from '@/components/ui/StoredRow';
import type { CareerProfile } from '@/services/profile/careerProfile';
import type { CertificateUpload } from './useCertificateUpload';
import { useNewCertificate } from './useNewEntries';
import type { StoreList } from './useProfileStoring';

type CertificatesCardProps = {
  certificates: CareerProfile['certificates'];
  store: StoreList;
  file: CertificateUpload;
};

/** Certificates that the registry does not know, each with its file. */
export function CertificatesCard({ certificates, store, file }: CertificatesCardProps) {
  const { showAlert } = useAlert();
  const { draft, change, forget, putBack } = useNewCertificate();
  const remove = useEntryRemoval(certificates, (left) => store('certificates', left));
  const add = async (event: FormEvent) => {
    event.preventDefault();
    if (!draft.name.trim() || !draft.url)
      return void showAlert({
        type: 'info',
        title: 'Eksik Bilgi',
        message: 'Lütfen sertifika adını girin ve belgesini yükleyin.',
      });
    forget();
    const failure = 'Sertifika kaydedilirken bir sorun oluştu.';
    if (!(await store('certificates', [...certificates, draft], failure))) putBack(draft);
  };
  return (
    <FormCard icon={Award} title="Ek Sertifikalar">
      {certificates.length > 0 && (
        <ul className="mb-3 space-y-2">
          {certificates.map((certificate, at) => {
            // Older accounts hold names alone.
            const { name = '', url } = typeof certificate === 'string' ? { name: certificate } : certificate;
            return (
              <StoredRow
                // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id and may be equal
                key={at}
                name={name}
                onRemove={() => remove(certificate, name)}
              >
                <p className="font-semibold">{name}</p>
                {url && (
                  <OutsideLink
                    href={url}
                    className="touch font-medium text-[13px]/5 text-blue-700 dark:text-blue-400"
                  >
                    Belgeyi Gör
                  </OutsideLink>
                )}
              </StoredRow>
            );
          })}
        </ul>
      )}
      <form noValidate onSubmit={add}>
        <TextField
          size="sm"
          aria-label="Sertifika Adı"
          placeholder="Sertifika Adı (Örn: STCW İleri Yangın)"
          value={draft.name}
          onChange={(name) => change({ name })}
        />
        <div className="mt-2.5 grid grid-cols-[minmax(0,1fr)_auto] gap-2.5">
          <Button tone="plain" icon={Upload} busy={file.isUploading} onClick={file.upload}>
            {draft.url ? 'Belge Hazır ✅' : 'Belge Yükle'}
          </Button>
          <Button type="submit" tone="soft">
            Ekle
          </Button>
        </div>
      </form>
    </FormCard>
  );
}
