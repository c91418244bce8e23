import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import type { InterviewTemplate } from '@/services/interviewTemplates/interviewTemplate';

/** Without a template it makes a new one. */
export type TemplateEditorProps = OverlayProps & { template?: InterviewTemplate };

export default function TemplateEditor({ template, ...overlay }: TemplateEditorProps) {
  return (
    <Sheet {...overlay} title={template ? tx('Şablonu Düzenle') : tx('Yeni Şablon Oluştur')}>
      {null}
    </Sheet>
  );
}
