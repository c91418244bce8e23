/*
 * Shows the fleet's health as a number and as a bar of that width, both coloured by the band that
 * healthLook picks. The bar is hidden from screen readers because the number already says the
 * same.
 */
import { tx } from '@/i18n/tx';
import { healthLook } from './healthLook';

/** Over the whole width: it sums up what follows. */
export function HealthCard({ health }: { health: number }) {
  // A health of 70 falls in the middle band, so the number gets amber ink and the bar is amber and
  // 70% wide. The value goes into the width unchanged, so it has to arrive between 0 and 100.
  const { color, ink } = healthLook(health);
  return (
    <section className="rounded-2xl border border-line bg-card p-4 shadow-card lg:grid lg:grid-cols-[auto_minmax(0,1fr)] lg:items-center lg:gap-x-8 lg:p-5">
      <h2 className="flex items-baseline justify-between gap-4 font-bold text-panel">
        {tx('Filo Sağlık Durumu')}
        <b className={`font-extrabold text-h3 tabular-nums ${ink}`}>{tx('%{n}', { n: health })}</b>
      </h2>
      <div className="max-lg:mt-3">
        <span aria-hidden className="block h-3 overflow-hidden rounded-full bg-surface-selected/60">
          <span
            className="block h-full rounded-full transition-[width] duration-[420ms] ease-settle"
            style={{ width: `${health}%`, backgroundColor: color }}
          />
        </span>
        <p className="mt-2 text-[12.5px]/[18px] text-ink-sub">
          {tx('Kritik personel sayısına göre hesaplanır. Her kritik personel sağlık puanını ~%10 düşürür.')}
        </p>
      </div>
    </section>
  );
}
