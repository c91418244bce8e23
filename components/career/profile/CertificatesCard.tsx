import { Award, Upload } from 'lucide-react';
import type { FormEvent } from 'react';
import { OutsideLink } from '@/components/conversation/OutsideLink';
import { Button } from '@/components/ui/Button';
import { FormCard } from '@/components/ui/FormCard';
import { StoredRow } from '@/components/ui/StoredRow';
import { TextField } from '@/components/ui/TextField';
import type { CareerProfile } from '@/services/career/careerProfile';
import type { NewCertificate } from './useNewCertificate';
import type { StoreList } from './useProfileStoring';

type CertificatesCardProps = {
  certificates: CareerProfile['certificates'];
  store: StoreList;
  fresh: NewCertificate;
};

/** Certificates that the registry does not know, each with its file. */
export function CertificatesCard({ certificates, store, fresh }: CertificatesCardProps) {
  const add = (event: FormEvent) => {
    event.preventDefault();
    void fresh.add();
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
                onRemove={() => void store('certificates', certificates.toSpliced(at, 1))}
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
          value={fresh.name}
          onChange={fresh.setName}
        />
        <div className="mt-2.5 grid grid-cols-[minmax(0,1fr)_auto] gap-2.5">
          <Button tone="plain" icon={Upload} busy={fresh.isUploading} onClick={() => void fresh.upload()}>
            {fresh.isUploaded ? 'Belge Hazır ✅' : 'Belge Yükle'}
          </Button>
          <Button type="submit" tone="soft">
            Ekle
          </Button>
        </div>
      </form>
    </FormCard>
  );
}
