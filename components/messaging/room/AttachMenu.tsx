import { Camera, FileText, Image, MapPin } from 'lucide-react';
import { Pressable } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/theme/tones';
import { tx } from '@/i18n/tx';
import type { ProfilePaper } from './profilePapers';

type AttachMenuProps = {
  onPaper: () => void;
  onPhoto: () => void;
  onPlace: () => void;
  /** Of one's own profile. */
  papers: readonly ProfilePaper[];
  onProfilePaper: (paper: ProfilePaper) => void;
};

const HEADING = 'px-1 font-bold text-[11px]/4 text-ink-sub tracking-[.08em]';

/** What can be sent besides words. */
export const AttachMenu = ({ onPaper, onPhoto, onPlace, papers, onProfilePaper }: AttachMenuProps) => (
  <section
    aria-label={tx('PAYLAŞ')}
    className="mb-3 rounded-3xl bg-card p-4 shadow-panel transition-[opacity,translate] duration-150 ease-settle starting:translate-y-2 starting:opacity-0"
  >
    <h2 className={`mb-3 ${HEADING}`}>{tx('PAYLAŞ')}</h2>
    <div className="grid auto-cols-fr grid-flow-col">
      <Choice icon={FileText} colour="bg-indigo-600" label={tx('Belge')} onClick={onPaper} />
      <Choice icon={Camera} colour="bg-rose-600" label={tx('Kamera')} onClick={onPhoto} />
      <Choice icon={Image} colour="bg-purple-600" label={tx('Galeri')} onClick={onPhoto} />
      <Choice icon={MapPin} colour="bg-green-700" label={tx('Konum')} onClick={onPlace} />
    </div>
    {papers.length > 0 && (
      <>
        <h3 className={`mt-3 mb-2.5 border-line border-t pt-3.5 ${HEADING}`}>
          {tx('PROFİLİMDEN BELGE PAYLAŞ')}
        </h3>
        <div className="scroll-x -mx-4 gap-2 px-4">
          {papers.map((paper) => (
            <Pressable
              key={paper.id}
              onClick={() => onProfilePaper(paper)}
              className="press flex h-20 w-25 shrink-0 flex-col justify-between rounded-xl bg-surface-hover p-2.5 text-left"
            >
              <FileText aria-hidden className="size-4.5 text-blue-600 dark:text-blue-400" />
              <span className="line-clamp-2 font-medium text-[11.5px]/[15px]">{paper.label}</span>
            </Pressable>
          ))}
        </div>
      </>
    )}
  </section>
);

type ChoiceProps = { icon: Icon; colour: string; label: string; onClick: () => void };

const Choice = ({ icon: Glyph, colour, label, onClick }: ChoiceProps) => (
  <Pressable onClick={onClick} className="press grid justify-items-center gap-1.5 rounded-2xl py-1">
    <span className={`grid size-13 place-items-center rounded-full text-white ${colour}`}>
      <Glyph aria-hidden className="size-5.5" />
    </span>
    <span className="font-medium text-[13px]/5">{label}</span>
  </Pressable>
);
