/*
 * Draws the foot of the mentor's tab: the model button and two toggles, suggestions while the
 * conversation is empty, and the input with its pending files. The text being written is kept here
 * as a draft, while everything else comes in through props and is changed by callbacks. On
 * sending, the draft is cleared at once and put back if the question was not taken. A suggestion
 * goes directly to onSend and leaves the draft alone.
 */
import { Brain, ChevronsUpDown, Plus, Users } from 'lucide-react';
import { memo } from 'react';
import { Composer } from '@/components/conversation/composer/Composer';
import type { PendingFilesProps } from '@/components/conversation/composer/PendingFiles';
import type { PendingFile } from '@/components/conversation/composer/usePendingFiles';
import { useDraft } from '@/components/core/useDraft';
import { useKeyboardHeight } from '@/components/core/useKeyboardHeight';
import { IconButton } from '@/components/ui/IconButton';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { Pressable } from '@/components/ui/Pressable';
import type { CareerModel } from '@/services/career/careerModels';
import { LONGEST_QUESTION } from '@/utils/mentorLimits';
import { COLUMN } from '../column';
import { ComposerToggleChip } from './ComposerToggleChip';
import { ModelBadge } from './ModelBadge';
import { SuggestionChips } from './SuggestionChips';

/**
 * Loaded apart, as it is drawn only when at least one file is pending.
 */
const PendingFiles = onDemand<PendingFilesProps>(
  () => import('@/components/conversation/composer/PendingFiles'),
);

type ChatComposerProps = {
  /** False when the question was not taken. */
  onSend: (text: string) => Promise<boolean>;
  onStop: () => void;
  /**
   * While true the input is given onStop; otherwise it gets undefined and has nothing to stop.
   */
  isGenerating: boolean;
  showSuggestions: boolean;
  position?: string | null;
  model: CareerModel;
  onModelPress: () => void;
  onUploadPress: () => void;
  /**
   * Their number also tells the input whether files go with the question.
   */
  pendingAttachments: readonly PendingFile[];
  onRemoveAttachment: (id: string) => void;
  onRetryAttachment: (id: string) => void;
  showReasoning: boolean;
  onToggleReasoning: () => void;
  agentTeam: boolean;
  onToggleTeam: () => void;
};

/**
 * Kept outside the component so that each drawing passes the same object as the empty draft.
 */
const NOTHING = { text: '' };

/** Who answers and how, ideas to begin with, and the line to write on. */
export const ChatComposer = memo(({ model, agentTeam, onSend, ...props }: ChatComposerProps) => {
  // Fetches the file list ahead of the first attachment, which then need not wait for it.
  usePreload(PendingFiles);
  const { draft, change, forget, putBack } = useDraft('question to the mentor', NOTHING, { lasting: true });
  // Zero without a keyboard, and the foot then keeps the room of --above-bar, or 24px where that
  // is not set. With a keyboard of 300px the padding is 310px.
  const keyboard = useKeyboardHeight();
  // Works on the draft of the drawing in which it was made. Clearing the state does not alter that
  // object, so the text can still be sent and restored after forget.
  const submit = async () => {
    // Before the await, so the line is empty at once. Clearing only after the answer could wipe
    // out what was typed in the meantime.
    forget();
    // Only the sent text is trimmed. For "  Maaşlar?  " the mentor gets "Maaşlar?", but a refusal
    // brings back the draft with its spaces.
    if (!(await onSend(draft.text.trim()))) putBack(draft);
  };
  return (
    <footer className="relative shrink-0 border-line border-t bg-surface">
      <div
        className={`${COLUMN} grid grid-cols-[minmax(0,1fr)] items-center gap-2.5 pt-2.5 transition-[padding] duration-150 sm:footless:grid-cols-[auto_minmax(0,1fr)]`}
        // Without the keyboard the raised button of the tab bar has to find its room.
        style={{
          paddingBottom: keyboard ? keyboard + 10 : 'var(--above-bar, 24px)',
        }}
      >
        <div className="flex flex-wrap items-center gap-2">
          <Pressable
            onClick={props.onModelPress}
            aria-haspopup="dialog"
            className="touch press mr-auto -ml-1 flex min-h-8 items-center gap-2 rounded-full pr-2 pl-1 font-semibold text-[13px]/4 text-ink hover:bg-surface-hover"
          >
            <ModelBadge model={model} />
            {model.name}
            <ChevronsUpDown aria-hidden className="size-3.5 text-ink-sub" />
          </Pressable>
          <ComposerToggleChip
            icon={Users}
            label="Team"
            accent="green"
            active={agentTeam}
            onPress={props.onToggleTeam}
          />
          <ComposerToggleChip
            icon={Brain}
            label="Düşünce"
            accent="blue"
            active={props.showReasoning}
            onPress={props.onToggleReasoning}
          />
        </div>
        {props.showSuggestions && (
          <div className="min-w-0 sm:footless:order-first sm:footless:col-span-2">
            <SuggestionChips position={props.position} showUploadButton onSelect={onSend} />
          </div>
        )}
        <Composer
          look="assistant"
          label="Mentor'a yaz"
          placeholder={agentTeam ? "Örn: 'Alt uzman ajana danışarak maaşları kıyasla...'" : "Mentor'a yaz..."}
          maxLength={LONGEST_QUESTION}
          text={draft.text}
          onText={(text) => change({ text })}
          onSend={submit}
          onStop={props.isGenerating ? props.onStop : undefined}
          hasFiles={props.pendingAttachments.length > 0}
          above={
            <>
              {props.pendingAttachments.length > 0 && (
                <PendingFiles
                  files={props.pendingAttachments}
                  onRemove={props.onRemoveAttachment}
                  onRetry={props.onRetryAttachment}
                />
              )}
              {agentTeam && <TeamHint />}
            </>
          }
          before={
            <IconButton
              icon={Plus}
              label="Sohbete ekle"
              tone="soft"
              size="lg"
              round
              aria-haspopup="dialog"
              onClick={props.onUploadPress}
            />
          }
        />
      </div>
    </footer>
  );
});

/**
 * Shown above the input for as long as the team is on, and so also after the explainer has been
 * closed.
 */
const TeamHint = () => (
  <p className="flex gap-2.5 rounded-xl bg-ok-soft px-3 py-2 text-[12.5px]/4.5 text-ok">
    <Users aria-hidden className="mt-px size-4 shrink-0" />
    <span>
      Ajan Ekibi Aktif — Mesajınızda <b className="font-bold underline">"Alt uzman ajana danışarak..."</b>{' '}
      yazarak ekibi tetikleyebilirsiniz.
    </span>
  </p>
);
