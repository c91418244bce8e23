/*
 * Offers images, the camera, documents and the team of experts as additions to a question. The
 * chosen model governs the sheet: if it takes no files, the three sources are disabled and a
 * button offers a model that does. Picking a source closes the sheet, while changing the model or
 * the team leaves it open.
 */
import { Camera, Image, Paperclip, Users } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { Switch } from '@/components/ui/fields/Switch';
import { IconTile } from '@/components/ui/IconTile';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { Pressable } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/theme/tones';
import { CAREER_AI_MODELS, type CareerModel } from '@/services/career/careerModels';

export type ChatAttachSheetProps = OverlayProps & {
  model: CareerModel;
  onModel: (model: CareerModel) => void;
  onImages: () => void;
  onCamera: () => void;
  onDocuments: () => void;
  agentTeam: boolean;
  onAgentTeam: (isOn: boolean) => void;
};

/**
 * The first model in the list that takes files, used as the way out when the chosen one does not.
 * The list has to contain at least one such model; the exclamation mark only tells the compiler
 * so.
 */
const READER = CAREER_AI_MODELS.find(({ takesFiles }) => takesFiles)!;

/** What can go with a question besides its words. */
export default function ChatAttachSheet({
  model,
  onModel,
  agentTeam,
  onAgentTeam,
  ...props
}: ChatAttachSheetProps) {
  // The three pick callbacks stay in props and are read from there below.
  const { open, onClose } = props;
  // After a switch to the reader the parent passes the new model down, takesFiles turns true, and
  // the sources can be pressed in the sheet that is still open.
  const { takesFiles, name } = model;
  // The picker opens only during the press.
  const start = (pick: () => void) => () => {
    // Has to run first and without an await before it, since browsers open a file picker only in
    // direct answer to a press. start itself picks nothing: it returns the handler, so
    // start(props.onImages) can be called while drawing.
    pick();
    onClose();
  };
  return (
    <Sheet
      open={open}
      onClose={onClose}
      title="Sohbete Ekle"
      detail={
        takesFiles
          ? "Görsel, belge ekle ya da Agent Team'i devreye alarak Mentor'un daha güçlü çalışmasını sağla."
          : `“${name}” model dosya yüklemeyi desteklemiyor. Aşağıdaki düğmeyle “${READER.name}” modeline geçip görsel ve belge ekleyebilirsin — Agent Team her modelde açılabilir.`
      }
    >
      {!takesFiles && (
        <Button tone="done" className="mb-3 w-full whitespace-normal" onClick={() => onModel(READER)}>
          “{READER.name}” modeline geç ve dosya ekle
        </Button>
      )}
      <div className={`grid grid-cols-3 gap-2.5 ${takesFiles ? '' : 'opacity-35'}`}>
        <Source icon={Image} label="Görsel" disabled={!takesFiles} onClick={start(props.onImages)} />
        <Source icon={Camera} label="Kamera" disabled={!takesFiles} onClick={start(props.onCamera)} />
        <Source icon={Paperclip} label="Dosya" disabled={!takesFiles} onClick={start(props.onDocuments)} />
      </div>
      <div className="mt-5 flex items-center gap-3 border-line border-t pt-4">
        <IconTile icon={Users} tone="ok" />
        <Switch
          checked={agentTeam}
          onChange={onAgentTeam}
          detail="Birden fazla AI uzmanı görevi paylaşarak birlikte çalışsın"
          className="flex-1"
        >
          Agent Team
        </Switch>
      </div>
    </Sheet>
  );
}

type SourceProps = { icon: Icon; label: string; disabled: boolean; onClick: () => void };

/**
 * The remaining props, disabled and onClick, go straight to the button, so a disabled source does
 * not answer a press.
 */
const Source = ({ icon: Glyph, label, ...press }: SourceProps) => (
  <Pressable
    {...press}
    className="press flex min-h-22 flex-col items-center justify-center gap-2 rounded-2xl border border-line font-semibold text-[13.5px]/5 text-ink enabled:hover:bg-surface-hover"
  >
    <Glyph aria-hidden className="size-5.5 text-blue-700 dark:text-blue-300" />
    {label}
  </Pressable>
);
