/*
 * Joins the conversation to the composer and to the windows that the composer opens. The mentor's
 * state comes from above and is changed through its setters; only which window is open is kept
 * here. A question passes from the composer through the attachments, which send it on with their
 * files, and the result returns to the composer so that it can restore a refused draft.
 */
import { type ReactNode, useState } from 'react';
import { onDemand } from '@/components/ui/onDemand';
import { type OverlayProps, useOverlay } from '@/components/ui/overlays/useOverlay';
import type { JobCard } from '@/services/career/answerCards';
import type { ChatAttachSheetProps } from './composer/ChatAttachSheet';
import { ChatComposer } from './composer/ChatComposer';
import type { ModelPickerSheetProps } from './composer/ModelPickerSheet';
import { MentorConversation } from './MentorConversation';
import type { Mentor } from './useMentor';

/**
 * The window is a named export, so it is wrapped as the default that the loader has to deliver.
 * The import inside the type is erased and loads nothing.
 */
const CameraWindow = onDemand<
  Parameters<typeof import('@/components/profile/photo/CameraWindow').CameraWindow>[0]
>(async () => ({ default: (await import('@/components/profile/photo/CameraWindow')).CameraWindow }));
const ModelPickerSheet = onDemand<ModelPickerSheetProps>(() => import('./composer/ModelPickerSheet'));
const ChatAttachSheet = onDemand<ChatAttachSheetProps>(() => import('./composer/ChatAttachSheet'));
const AgentTeamExplainer = onDemand<OverlayProps>(() => import('./composer/AgentTeamExplainer'));

type MentorTabProps = {
  mentor: Mentor;
  uid?: string;
  position?: string | null;
  /** Above an empty conversation. */
  start: ReactNode;
  onJobPress: (card: JobCard) => void;
};

/**
 * The explainer is not among these, since it has to be open together with one of them.
 */
type Window = 'models' | 'attach';

export function MentorTab({ mentor, uid, position, start, onJobPress }: MentorTabProps) {
  const { chat, attachments, model, setModel, agentTeam, setAgentTeam, showReasoning } = mentor;
  const { isEmpty, isGenerating, send } = chat;
  // One value for both sheets, so opening one closes the other. Within this component the name
  // hides the browser's global window.
  const [window, setWindow] = useState<Window | null>(null);
  // Builds the props that a sheet needs: with the state at 'attach', overlay('models') gives open
  // false and overlay('attach') gives open true.
  const overlay = (name: Window) => ({ open: window === name, onClose: () => setWindow(null) });
  // Over the window in which the team was called in, which stays.
  const [isExplained, setExplained] = useState(false);
  const explainer = { open: isExplained, onClose: () => setExplained(false) };
  // Decides whether the explainer is mounted; until then it is not rendered, and so not asked for.
  const isExplainerDrawn = useOverlay(explainer);

  // Shared by the chip in the composer and the switch in the attach sheet, so both lead to the
  // explanation.
  const switchTeam = (isOn: boolean) => {
    setAgentTeam(isOn);
    // Only switching on explains; switching off leaves the explainer as it is.
    if (isOn) setExplained(true);
  };
  return (
    <>
      <MentorConversation
        chat={chat}
        uid={uid}
        start={start}
        showReasoning={showReasoning}
        onJobPress={onJobPress}
      />
      <ChatComposer
        onSend={(text) => attachments.sendWith(text, send)}
        onStop={chat.stop}
        isGenerating={isGenerating}
        showSuggestions={isEmpty && !isGenerating}
        position={position}
        model={model}
        onModelPress={() => setWindow('models')}
        onUploadPress={() => setWindow('attach')}
        pendingAttachments={attachments.files}
        onRemoveAttachment={attachments.remove}
        onRetryAttachment={attachments.retry}
        showReasoning={showReasoning}
        onToggleReasoning={() => mentor.setShowReasoning(!showReasoning)}
        agentTeam={agentTeam}
        onToggleTeam={() => switchTeam(!agentTeam)}
      />
      <ModelPickerSheet
        {...overlay('models')}
        selected={model}
        onSelect={setModel}
        pendingCount={attachments.files.length}
        onDropAttachments={attachments.clear}
      />
      <ChatAttachSheet
        {...overlay('attach')}
        model={model}
        onModel={setModel}
        onImages={attachments.pickImages}
        onCamera={attachments.openCamera}
        onDocuments={attachments.pickDocuments}
        agentTeam={agentTeam}
        onAgentTeam={switchTeam}
      />
      {isExplainerDrawn && <AgentTeamExplainer {...explainer} />}
      {attachments.camera && (
        <CameraWindow
          stream={attachments.camera}
          onClose={attachments.closeCamera}
          quality={0.8}
          onPhoto={(photo) => {
            attachments.closeCamera();
            // The photo joins the pending files as a list of one, so it is sent or removed like a
            // picked image.
            attachments.attach([photo]);
          }}
        />
      )}
    </>
  );
}
