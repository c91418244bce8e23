/*
 * Sets a text between two lines, which share the width that it leaves over equally.
 */
import { buyukHarf } from '@/i18n/buyukHarf';

export const Divider = ({ children }: { children: string }) => (
  <div className="flex items-center gap-3 text-[11px] font-semibold tracking-[.08em] text-ink-sub">
    <i className="h-px flex-1 bg-line" />
    {buyukHarf(children)}
    <i className="h-px flex-1 bg-line" />
  </div>
);
