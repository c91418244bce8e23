/*
 * Draws the card that both install banners share, fixed to the foot of narrow windows. It keeps no
 * state: the caller mounts it, moves it with `inView` and hears of a press on the close button
 * through `onClose`.
 */
import type { ReactNode } from 'react';
import { LAYERS } from '@/components/ui/overlays/layers';
import { WindowMark } from '@/components/ui/overlays/WindowMark';

type InstallCardProps = {
  label: string;
  icon: string;
  title: string;
  line: ReactNode;
  /**
   * When false, the card is mounted but inert and pushed down by 130% of its height. A card 100px
   * tall, 10px above the edge, has its top at 110px, so a shift of 130px hides it where 100px
   * would not.
   */
  inView: boolean;
  onClose: () => void;
  /** The way to the app, where a press can lead there. */
  children?: ReactNode;
};

/** Invites phone visitors to keep Keldo as an app; wider windows do not show it. */
export const InstallCard = ({ label, icon, title, line, inView, onClose, children }: InstallCardProps) => (
  <aside
    lang="tr"
    aria-label={label}
    inert={!inView}
    data-install-card
    className={`fixed inset-x-2.5 bottom-2.5 flex items-center gap-3 rounded-[18px] border border-white/10 bg-[#0f172a] p-3.5 shadow-[0_16px_48px_rgba(2,6,23,.55)] transition-transform duration-400 ease-settle min-[769px]:hidden ${inView ? '' : 'translate-y-[130%]'}`}
    style={{ zIndex: LAYERS.installCard }}
  >
    <WindowMark name={children ? 'install-card-high' : 'install-card-low'} />
    <img src={icon} alt="" width={46} height={46} className="size-11.5 shrink-0 rounded-xl" />
    <div className="min-w-0 flex-1">
      <p className="font-bold text-[13px] text-white leading-[18px]">{title}</p>
      <p className="text-pretty text-[12px] text-slate-400 leading-4">{line}</p>
      {children}
    </div>
    <button
      type="button"
      aria-label="Kapat"
      onClick={onClose}
      className="press touch absolute! -top-2 -right-2 grid size-6.5 place-items-center rounded-full border border-white/15 bg-slate-700 text-[16px] text-white leading-none"
    >
      ×
    </button>
  </aside>
);
