/*
 * Draws the greeting and holds no state: the caller decides when it shows and what closing it
 * does.
 */
import { Building2 } from 'lucide-react';
import { CloseButton } from '@/components/ui/CloseButton';
import { IconTile } from '@/components/ui/IconTile';

/**
 * A companyName that is absent or only spaces falls back to 'Bir şirket' in the heading, because
 * it is trimmed before the test.
 */
type WelcomeBannerProps = { companyName?: string; onClose: () => void };

/** Greets a seafarer whose account a company has made. */
export const WelcomeBanner = ({ companyName, onClose }: WelcomeBannerProps) => (
  <section className="flex items-start gap-3.5 rounded-card bg-blue-50 p-4 dark:bg-blue-500/12">
    <IconTile icon={Building2} />
    <div className="min-w-0 flex-1">
      <CloseButton onClick={onClose} className="-mt-2 -mr-2 float-right ml-2 bg-transparent" />
      <h2 className="font-bold text-body/5.5">
        {`${companyName?.trim() || 'Bir şirket'} tarafından Keldo'ya eklendiniz!`}
      </h2>
      <p className="mt-1 text-ink-sub text-sm">
        Hoş geldiniz 👋 Lütfen aşağıdaki belgelerinizi kontrol edin ve güncel olmayan tarihleri kendi
        belgelerinizi yükleyerek onaylayın.
      </p>
    </div>
  </section>
);
