/*
 * Shows a finished CV in a sheet, lets the user reword its summary, and hands the result on for
 * printing. The text being written lives in useDraft, apart from the CV; AboutBlock shows and
 * changes it, and takeDraft merges it into a copy of the CV when the user saves or prints. The
 * parent owns the CV and gets the new one through onChange. Closing the sheet forgets a draft that
 * was not saved.
 */
import { Drawer } from '@base-ui/react/drawer';
import { Anchor, Download, type LucideIcon, Mail, MapPin, Phone } from 'lucide-react';
import { useDraft } from '@/components/core/useDraft';
import { Button } from '@/components/ui/Button';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import { PageSheet } from '@/components/ui/overlays/PageSheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { Picture } from '@/components/ui/Picture';
import { WaveFoot } from '@/components/ui/WaveFoot';
import type { Profile } from '@/services/account/accountDocument';
import type { Cv } from '@/services/cv/cv';
import { contentOf } from '@/utils/contentOf';
import { largePhoto } from '@/utils/profile/profilePhoto';
import { initialsOf } from '@/utils/text/initials';
import { AboutBlock } from './AboutBlock';
import { CvBlocks } from './CvBlocks';
import { CvPapers } from './CvPapers';
import { SITE } from './cvTexts';
import { MissingFields } from './MissingFields';

export type CvPreviewModalProps = OverlayProps & {
  cv: Cv;
  account: Profile;
  /** The screen is busy, perhaps with this very print. */
  busy: boolean;
  /**
   * Receives the CV with the unsaved summary already in it, so print this argument and not an
   * earlier cv.
   */
  onPrint: (cv: Cv) => void;
  onChange: (cv: Cv) => void;
  onEditProfile: () => void;
};

/** The finished CV, to read, to put into own words and to take along. */
export default eachOpening(CvPreviewModal);

/**
 * Has to stay a function declaration: eachOpening is called with it above this line, which works
 * because declarations are hoisted. A const would throw there.
 */
function CvPreviewModal({
  cv,
  account,
  busy,
  onPrint,
  onChange,
  onEditProfile,
  open,
  onClose,
}: CvPreviewModalProps) {
  // It belongs to the CV in which it was begun.
  const about = contentOf(cv);
  // Where a draft starts: the summary as it stands, tied to the CV it belongs to.
  const own = { about, text: cv.personalInfo?.summary ?? '' };
  const { draft: written, isKept, change, forget } = useDraft('cv summary', own, { lasting: true });
  // undefined means that nobody is writing. A kept draft whose about differs from that of the
  // present CV is ignored, so text begun for one CV does not end up in another.
  const draft = isKept && written.about === about ? written.text : undefined;
  const close = () => {
    forget();
    onClose();
  };
  // Returns the CV to go on with: the same one when nothing is being written, else a copy with the
  // trimmed draft as its summary. Printing needs the returned value, since the cv prop holds the
  // old summary until the parent renders again.
  const takeDraft = () => {
    if (draft === undefined) return cv;
    const next = { ...cv, personalInfo: { ...cv.personalInfo, summary: draft.trim() } };
    onChange(next);
    forget();
    return next;
  };
  return (
    <PageSheet
      open={open}
      onClose={close}
      width={860}
      label="Profesyonel Özgeçmiş"
      band="bg-linear-to-br from-blue-700 to-violet-700"
      head={<Head cv={cv} photo={largePhoto(account.photoURL)} />}
      footer={
        <div className="grid grid-cols-[1fr_1.6fr] gap-3 md:flex md:justify-end">
          <Drawer.Close
            render={
              <Button tone="plain" size="lg">
                Kapat
              </Button>
            }
          />
          <Button size="lg" icon={Download} busy={busy} onClick={() => onPrint(takeDraft())}>
            PDF İndir
          </Button>
        </div>
      }
    >
      <div className="space-y-8">
        <MissingFields names={cv.missingFields} onFill={onEditProfile} />
        <CvPapers cv={cv} />
        <AboutBlock
          summary={cv.personalInfo?.summary}
          draft={draft}
          onDraft={(text) => (text === undefined ? forget() : change({ about, text }))}
          onSave={takeDraft}
        />
        <CvBlocks cv={cv} />
        <p className="flex items-center justify-center gap-1.5 font-normal text-caption text-ink-sub">
          <Anchor aria-hidden className="size-3.5" /> {SITE}
        </p>
      </div>
    </PageSheet>
  );
}

function Head({ cv, photo }: { cv: Cv; photo: string }) {
  // Without personalInfo the empty object leaves name and contact undefined, which gives the
  // heading 'CV Önizleme' and no contact list.
  const { name, contact } = cv.personalInfo ?? {};
  const target = cv.targetPosition || cv.cvTitle;
  return (
    <>
      <WaveFoot className="h-20" />
      <p className="whitespace-pre-wrap pr-12 font-medium text-blue-100 text-section">
        {'⚓ Keldo AI  —  Profesyonel Özgeçmiş'}
      </p>
      <div className="mt-6 flex items-center justify-between gap-4">
        <div className="min-w-0">
          <h2 className="wrap-break-word font-extrabold text-h2">{name || 'CV Önizleme'}</h2>
          {target && <p className="wrap-break-word mt-1 text-blue-50 text-body">{target}</p>}
        </div>
        <span
          aria-hidden
          className="grid size-[62px] shrink-0 place-items-center overflow-hidden rounded-full bg-white/20 font-bold text-h4 ring-2 ring-white/80"
        >
          <Picture src={photo} className="size-full object-cover" fallback={initialsOf(name)} />
        </span>
      </div>
      {contact && (
        <ul className="mt-4 flex flex-wrap gap-2">
          <Contact icon={Mail} text={contact.email} />
          <Contact icon={Phone} text={contact.phone} />
          <Contact icon={MapPin} text={contact.location} />
        </ul>
      )}
    </>
  );
}

/**
 * Renders nothing without text, so a CV with just an email shows one pill.
 */
const Contact = ({ icon: Glyph, text }: { icon: LucideIcon; text: string | undefined }) =>
  text && (
    <li className="flex min-h-8 min-w-0 items-center gap-1.5 rounded-full bg-black/20 px-3 py-1 font-medium text-section text-white">
      <Glyph aria-hidden className="size-3.5 shrink-0" />
      <span className="wrap-anywhere">{text}</span>
    </li>
  );
