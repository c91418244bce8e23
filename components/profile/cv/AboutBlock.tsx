import { Pencil, UserRound } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { TextArea } from '@/components/ui/fields/TextArea';
import { CvBlock } from './CvBlock';

const NO_SUMMARY =
  'Bu bölüm oluşturulamadı — profilinde yeterli bilgi yok. “Düzenle” ile kendin yazabilirsin.';

/** On a phone the field alone would fill what is left of the sheet. */
const showWhole = (buttons: HTMLElement | null) => buttons?.scrollIntoView({ block: 'nearest' });

type AboutBlockProps = {
  summary: string | undefined;
  /** What is being written; none while nobody writes. */
  draft: string | undefined;
  onDraft: (draft: string | undefined) => void;
  onSave: () => void;
};

/** The summary, which the seafarer may put into own words for this CV. */
export function AboutBlock({ summary, draft, onDraft, onSave }: AboutBlockProps) {
  const isEditing = draft !== undefined;
  const isUnsaved = isEditing && draft !== (summary ?? '');
  return (
    <CvBlock
      icon={UserRound}
      title="Hakkımda"
      action={
        !isEditing && (
          <Button tone="soft" size="sm" icon={Pencil} onClick={() => onDraft(summary ?? '')}>
            Düzenle
          </Button>
        )
      }
    >
      {isEditing ? (
        // The sheet asks before it closes over an unsaved text, not over one that was saved.
        <div data-filled={isUnsaved || undefined} onInput={(event) => event.stopPropagation()}>
          <TextArea
            autoFocus
            aria-label="Hakkımda"
            rows={5}
            value={draft}
            onChange={onDraft}
            placeholder="Kendi cümlelerinle yaz: hangi gemilerde çalıştın, hangi yeterliliklere sahipsin, hangi pozisyonu hedefliyorsun."
            help="Değişiklik indireceğin PDF'e de yansır."
          />
          <div ref={showWhole} className="mt-3 flex scroll-my-4 gap-2">
            <Button tone="soft" onClick={onSave}>
              Kaydet
            </Button>
            <Button tone="quiet" onClick={() => onDraft(undefined)}>
              Vazgeç
            </Button>
          </div>
        </div>
      ) : summary ? (
        <p className="wrap-break-word whitespace-pre-line text-body">{summary}</p>
      ) : (
        <p className="text-body text-ink-sub italic">{NO_SUMMARY}</p>
      )}
    </CvBlock>
  );
}
