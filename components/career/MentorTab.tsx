import { type ReactNode, useEffect, useState } from 'react';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { onDemand } from '@/components/ui/onDemand';
import { type OverlayProps, useOverlay } from '@/components/ui/overlays/useOverlay';
import type { JobCard } from '@/services/career/answerCards';
import { hasVisibleContent, liveStatusOf } from '@/services/career/liveStatus';
import { COLUMN } from './column';
import type { ChatAttachSheetProps } from './composer/ChatAttachSheet';
import { ChatComposer } from './composer/ChatComposer';
import type { ModelPickerSheetProps } from './composer/ModelPickerSheet';
import { Greeting } from './thread/Greeting';
import type { MentorThreadProps } from './thread/MentorThread';
import { ThinkingIndicator } from './thread/ThinkingIndicator';
import type { Mentor } from './useMentor';

const CameraWindow = onDemand<
  Parameters<typeof import('@/components/profile/photo/CameraWindow').CameraWindow>[0]
>(async () => ({ default: (await import('@/components/profile/photo/CameraWindow')).CameraWindow }));
const ModelPickerSheet = onDemand<ModelPickerSheetProps>(() => import('./composer/ModelPickerSheet'));
const ChatAttachSheet = onDemand<ChatAttachSheetProps>(() => import('./composer/ChatAttachSheet'));
const AgentTeamExplainer = onDemand<OverlayProps>(() => import('./composer/AgentTeamExplainer'));

/** Needed from the first question on. */
const MentorThread = onDemand<MentorThreadProps>(() => import('./thread/MentorThread'));

type MentorTabProps = {
  mentor: Mentor;
  uid?: string;
  position?: string | null;
  /** Above an empty conversation. */
  start: ReactNode;
  onJobPress: (card: JobCard) => void;
};

type Window = 'models' | 'attach' | 'team';

export function MentorTab({ mentor, uid, position, start, onJobPress }: MentorTabProps) {
  const { chat, attachments, model, setModel, agentTeam, setAgentTeam, showReasoning } = mentor;
  const { messages, isGenerating, send } = chat;
  useEffect(() => void MentorThread.preload().catch(() => {}), []);
  const [window, setWindow] = useState<Window | null>(null);
  const overlay = (name: Window) => ({ open: window === name, onClose: () => setWindow(null) });
  const explainer = overlay('team');
  const isExplainerDrawn = useOverlay(explainer);

  const switchTeam = (isOn: boolean) => {
    setAgentTeam(isOn);
    if (isOn) setWindow('team');
  };
  const last = messages.at(-1);
  const isThinking = isGenerating && !hasVisibleContent(last);
  return (
    <>
      <div
        // What is fixed within it keeps to the list, clear of the composer.
        className={`relative flex min-h-0 flex-1 flex-col contain-layout ${isThinking ? '[--to-newest:70px]' : '[--to-newest:16px]'}`}
      >
        {messages.length > 0 ? (
          <MentorThread
            key={chat.sessionId}
            messages={messages}
            isCovered={isThinking}
            showReasoning={showReasoning}
            onJobPress={onJobPress}
            onRetry={chat.retry}
          />
        ) : (
          <div className="h-full overflow-y-auto [scrollbar-width:none]">
            <div className={`${COLUMN} space-y-6 pt-1 ${isThinking ? 'pb-[90px]' : 'pb-5'}`}>
              {start}
              <Greeting />
            </div>
          </div>
        )}
        {isThinking && (
          <div className="pointer-events-none absolute inset-x-0 bottom-0 bg-linear-to-t from-60% from-canvas to-transparent pt-8 pb-2">
            <div className={COLUMN}>
              <ThinkingIndicator {...liveStatusOf(last)} />
            </div>
          </div>
        )}
        <PageFeedbackWidget uid={uid} page="career" />
      </div>
      <ChatComposer
        onSend={(text) => attachments.sendWith(text, send)}
        onStop={chat.stop}
        isGenerating={isGenerating}
        showSuggestions={messages.length === 0 && !isGenerating}
        position={position}
        model={model}
        onModelPress={() => setWindow('models')}
        onUploadPress={() => setWindow('attach')}
        pendingAttachments={attachments.files}
        onRemoveAttachment={attachments.remove}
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
            attachments.attach([photo]);
          }}
        />
      )}
    </>
  );
}
