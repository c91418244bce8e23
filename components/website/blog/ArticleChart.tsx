/*
 * Draws a bar chart with plain elements and percentage widths, without a chart library.
 */
import type { ChartData } from './ArticleBlock';

/** Bars measured against the largest value. */
export function ArticleChart({ title, icon: { symbol: Icon, color }, labels, values }: ChartData) {
  // The largest value fills the track and the others scale to it: 20 and 50 give 40% and 100%.
  // Values must be above 0, since a largest value of 0 would divide by zero. Labels pair with
  // values by position and serve as keys, so they must be unique.
  const largest = Math.max(...values);
  return (
    <figure className="mt-4 rounded-2xl border border-white/10 p-5">
      <figcaption className="mb-5 flex items-start gap-3 font-bold text-[18px] leading-6">
        <Icon size={24} color={color} aria-hidden className="shrink-0" />
        {title}
      </figcaption>
      <ul className="space-y-4">
        {values.map((value, at) => (
          <li key={labels[at]} className="text-[14px] leading-5">
            <p className="mb-2 flex justify-between text-slate-400">
              {labels[at]} <b className="text-[#60a5fa] tabular-nums">{value}</b>
            </p>
            <div className="h-2 overflow-hidden rounded-full bg-white/8">
              <div
                className="h-full rounded-full bg-[#3b82f6]"
                style={{ width: `${(value / largest) * 100}%` }}
              />
            </div>
          </li>
        ))}
      </ul>
    </figure>
  );
}
