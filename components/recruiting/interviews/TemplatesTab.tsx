/*
 * Shows the company's question sets as cards and opens the editor for a new or an existing one.
 * The list comes in as a prop and is not altered here: saving and deleting go to the store, and
 * the cards change when the prop does. One state value drives the editor, holding both whether it
 * is open and which set it edits. Closing clears that value, which unmounts the editor, so the
 * next opening starts afresh.
 */
import { Plus } from 'lucide-react';
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { onDemand } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import type { InterviewTemplate } from '@/services/interviewTemplates/interviewTemplate';
import { isKnown, type LoadedList } from '@/utils/loading';
import { quietly } from '@/utils/quietly';
import { Emoji } from './Emoji';
import { TemplateCard } from './TemplateCard';
import type { TemplateEditorProps } from './TemplateEditor';

/**
 * Only the props type is imported statically from the editor, and types vanish at build time. A
 * plain import of the component would pull its code into this tab and undo the loading on demand.
 */
const TemplateEditor = onDemand<TemplateEditorProps>(() => import('./TemplateEditor'));

/**
 * The list carries its loading state along with its items. Until it is known, the header shows a
 * non-breaking space in place of the count, so the line keeps its height and nothing jumps.
 */
export type TemplatesTabProps = { templates: LoadedList<InterviewTemplate> };

/** The company's own questions, by position. */
export default function TemplatesTab({ templates }: TemplatesTabProps) {
  const companyUid = useCompanyUid();
  const { showAlert } = useAlert();
  /** None of its own in a new template; without an object the editor is closed. */
  const [edited, setEdited] = useState<{ template?: InterviewTemplate }>();

  // Takes the id alone, and the cards call it without awaiting it. No card is removed here, so
  // after a failed delete there is nothing to put back.
  const deleteTemplate = async ({ id }: InterviewTemplate) => {
    // The card's button asks nothing itself, so this question is what stands between a press and a
    // permanent deletion.
    const isSure = await showAlert({
      type: 'warning',
      title: tx('Şablonu Sil'),
      message: tx('Bu şablon kalıcı olarak silinecek.'),
      confirmText: tx('Sil'),
      cancelText: tx('İptal'),
    });
    if (!isSure) return;
    // Loaded after the confirmation, so somebody who cancels does not fetch the store code.
    const store = await import('@/services/interviewTemplates/interviewTemplateStore');
    await store.deleteInterviewTemplate(companyUid, id).catch(quietly); // the card stays
  };

  // The editor stands outside LoadState, so it does not depend on whether the list is loading,
  // empty or filled.
  return (
    <>
      <header className="mb-5 flex flex-wrap items-center justify-between gap-3">
        <div>
          <h2 className="text-h4">{tx('Mülakat Şablonları')}</h2>
          <p className="font-normal text-ink-sub text-section">
            {isKnown(templates)
              ? tx('{interviewTemplatesSayisi} şablon kaydedildi', {
                  interviewTemplatesSayisi: templates.items.length,
                })
              : '\u00a0'}
          </p>
        </div>
        <Button tone="accent" icon={Plus} onClick={() => setEdited({})}>
          {tx('Yeni Şablon')}
        </Button>
      </header>
      <LoadState
        list={templates}
        skeleton={<ListSkeleton rows={3} />}
        empty={
          <EmptyState
            drawing={<Emoji>🎯</Emoji>}
            title={tx('Henüz şablon yok')}
            description={tx(
              'Pozisyon bazında soru setleri oluşturun, mülakat başlatırken tek tıkla yükleyin.',
            )}
          />
        }
      >
        <div className="card-grid">
          {templates.items.map((template) => (
            <TemplateCard
              key={template.id}
              template={template}
              onEdit={() => setEdited({ template })}
              onDelete={() => void deleteTemplate(template)}
            />
          ))}
        </div>
      </LoadState>
      {edited && <TemplateEditor open {...edited} onClose={() => setEdited(undefined)} />}
    </>
  );
}
