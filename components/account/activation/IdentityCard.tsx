import { CircleCheck } from 'lucide-react';
import { SignInCard } from '@/components/account/signIn/SignInCard';
import { Button } from '@/components/ui/Button';
import { takeFocus } from '@/components/ui/takeFocus';
import { WaveFoot } from '@/components/ui/WaveFoot';
import { buyukHarf } from '@/i18n/buyukHarf';
import type { GemiadamiData } from '@/utils/documents/gemiadami';
import { ShieldBadge } from './ShieldBadge';

type IdentityCardProps = { record: GemiadamiData; busy: boolean; onFinish: () => void };

/** What the registry says about the seafarer, before it becomes part of the account. */
export function IdentityCard({ record, busy, onFinish }: IdentityCardProps) {
  const { personalInfo, walletInfo, competences, trainingCertificates, educationRecords } = record;
  const fullName = `${personalInfo.name ?? ''} ${personalInfo.surname ?? ''}`.trim();
  const facts = [
    ['Sicil Limanı', personalInfo.harborName],
    ['Cüzdan No', walletInfo.number],
    ['Uyruk', personalInfo.nationality],
  ].filter(([, value]) => value);
  const counts = [
    ['Yetkinlik', competences.length],
    ['Belge', trainingCertificates.length],
    ['Eğitim', educationRecords.length],
  ] as const;
  const total = counts.reduce((sum, [, count]) => sum + count, 0);

  return (
    <section aria-label={fullName} className="m-auto w-full max-w-[440px] py-6 text-center">
      <div className="rise">
        <ShieldBadge />
      </div>
      <div className="rise mt-8 [--n:3]">
        <SignInCard>
          <header className="relative isolate -mx-5 -mt-5 flex items-center gap-4 overflow-hidden bg-linear-to-br from-sky-600 to-sky-800 p-5 text-left text-white md:-mx-7 md:-mt-7 md:p-7">
            <WaveFoot className="h-16" />
            <span
              aria-hidden
              className="grid size-14 shrink-0 place-items-center rounded-full bg-white text-h3 text-sky-800"
            >
              {buyukHarf([...fullName][0] ?? '?')}
            </span>
            <h1
              ref={takeFocus}
              tabIndex={-1}
              className="min-w-0 flex-1 wrap-break-word text-h3 font-extrabold outline-none"
            >
              {fullName}
            </h1>
            <CircleCheck aria-hidden className="size-7 shrink-0 text-emerald-300" />
          </header>
          <dl className="divide-y divide-line">
            {facts.map(([label, value]) => (
              <div key={label} className="flex justify-between gap-4 py-3 text-sm first:pt-0 last:pb-0">
                <dt className="text-ink-sub">{label}</dt>
                <dd className="text-right font-semibold">{value}</dd>
              </div>
            ))}
          </dl>
          <dl className="grid grid-cols-3 gap-2">
            {counts.map(([label, count]) => (
              <div key={label} className="flex flex-col-reverse rounded-2xl bg-surface-hover px-2 py-3">
                <dt className="text-caption text-ink-sub">{label}</dt>
                <dd className="text-h3 font-extrabold tabular-nums">{count}</dd>
              </div>
            ))}
          </dl>
          <p className="text-pretty text-body text-ink-sub">
            Hoş geldin {personalInfo.name}.
            <br />
            <b className="font-bold text-ok">{total} adet</b> sertifika ve ehliyetin profiline eklendi.
          </p>
          <Button size="lg" tone="ocean" busy={busy} onClick={onFinish} className="w-full">
            ⚓ Keldo'ya Başla
          </Button>
        </SignInCard>
      </div>
    </section>
  );
}
