/*
 * Greets the seafarer by rank and name, shows how far the profile is, and leads to `/activation`.
 * The percentage is written out and drawn as a bar from the same `percent`, which is taken as it
 * comes, without rounding or limits. The card holds no state of its own.
 */
import { Anchor, ShieldCheck } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { CloseButton } from '@/components/ui/CloseButton';
import { ProgressBar } from '@/components/ui/figures/ProgressBar';
import { IconTile } from '@/components/ui/IconTile';
import type { Profile } from '@/services/account/accountDocument';
import { hitapBul } from '@/utils/ranks/hitapBul';

export type ActivationCardProps = {
  /**
   * Only `position` and `name` are read, for the greeting that `hitapBul` makes.
   */
  account: Profile;
  /** Of the profile. */
  percent: number;
  /**
   * The close button does nothing but call this: the card does not hide itself, so the owner has
   * to stop rendering it.
   */
  onDismiss: () => void;
};

/** For who has put off the check against the state registry: until then no application can be sent. */
const ActivationCard = ({ account, percent, onDismiss }: ActivationCardProps) => (
  <Card as="section" size="lg" className="flex flex-col">
    <div className="flex gap-3.5 pr-10">
      <IconTile icon={Anchor} round />
      <div>
        <h2 className="font-bold text-body tracking-[-.2px]">
          {hitapBul(account.position, account.name)}, rütbeni henüz takmadık.
        </h2>
        <p className="mt-0.5 text-ink-sub text-sm">Profilini doğrula, iş başvurularını aktifleştir.</p>
      </div>
    </div>
    <CloseButton onClick={onDismiss} className="absolute! top-3 right-3" />
    <div className="mt-auto pt-4">
      <p className="mb-1.5 flex justify-between text-caption text-ink-sub">
        Profil Tamamlama <b className="text-ink">%{percent}</b>
      </p>
      <ProgressBar label="Profil Tamamlama" tone="warn" size="sm" value={percent} />
      <Button href="/activation" icon={ShieldCheck} className="mt-4 w-full">
        Üyeliğini Tamamla
      </Button>
    </div>
  </Card>
);
export default ActivationCard;
