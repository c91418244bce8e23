/*
 * Shows an assistant's answer in its finished form and can play it again as if it were streaming,
 * next to a typewriter text and a markdown article. Answer keeps a single progress number, from
 * which the visible steps, the visible part of the text and the streaming flag are all derived.
 * Sending a message clears the field and replays the same fixed answer; what was typed isn't used.
 */
import { useState } from 'react';
import { AgentTimeline } from '@/components/conversation/answer/AgentTimeline';
import { LiveToolChip } from '@/components/conversation/answer/LiveToolChip';
import { ReasoningPanel } from '@/components/conversation/answer/ReasoningPanel';
import { SourcesPanel } from '@/components/conversation/answer/SourcesPanel';
import { UsedToolsBadges } from '@/components/conversation/answer/UsedToolsBadges';
import { Composer } from '@/components/conversation/composer/Composer';
import { MarkdownView } from '@/components/conversation/markdown/MarkdownView';
import { TypewriterText } from '@/components/conversation/markdown/TypewriterText';
import { Button } from '@/components/ui/Button';
import { ANSWER, ARTICLE, REASONING, SOURCES, STEPS } from './answers';
import { Sample } from './Sample';

/** Conversations with an assistant, and texts in markdown. */
export const KitAssistant = () => (
  <div className="grid items-start gap-8 lg:grid-cols-2">
    <Sample title="Asistan yanıtı" className="">
      <Answer />
    </Sample>
    <Sample title="Harf harf" className="">
      <TypewriterText text="**Keldo** rotanı çiziyor: önce belgeler, sonra ilanlar." />
    </Sample>
    <Sample title="Haber metni" className="">
      <MarkdownView
        text={ARTICLE}
        size={17}
        className="[--quote:#475569] [&_:is(h2,h3)]:text-[#f97316] [&_blockquote]:pl-4"
      />
    </Sample>
  </div>
);

function Answer() {
  // Counts steps first, then characters. With three steps, 2 means two steps and no text, and 15
  // means all three steps and the first 12 characters. It starts at the full sum, so the answer is
  // complete on first sight.
  const [progress, setProgress] = useState(STEPS.length + ANSWER.length);
  const [text, setText] = useState('');
  const isStreaming = progress < STEPS.length + ANSWER.length;
  const steps = STEPS.slice(0, progress);
  // Math.max holds the end at zero while steps are still arriving; a negative end would make slice
  // count from the back and show nearly the whole answer.
  const answer = ANSWER.slice(0, Math.max(0, progress - STEPS.length));

  // Starts at 1, so the first step is visible at once, and each step stays alone for 900 ms before
  // the next.
  const play = async () => {
    for (let now = 1; now <= STEPS.length; now++) {
      setProgress(now);
      await new Promise((later) => setTimeout(later, 900));
    }
    // The round with zero characters keeps the text empty for 60 ms more, so the live tool chip
    // stays until the first 12 arrive.
    for (let now = 0; now <= ANSWER.length; now += 12) {
      setProgress(STEPS.length + now);
      await new Promise((later) => setTimeout(later, 60));
    }
    // Steps of 12 can stop short of the end: a text of 100 characters would halt at 96. Setting
    // the full sum shows the rest and ends the streaming state.
    setProgress(STEPS.length + ANSWER.length);
  };
  return (
    <div className="space-y-4">
      <UsedToolsBadges tools={STEPS.flatMap((step) => step.tools)} />
      <AgentTimeline steps={steps} isStreaming={isStreaming} trailingText={answer} />
      {isStreaming && !answer && <LiveToolChip type="search" name="web_search" />}
      <ReasoningPanel content={REASONING} show />
      <SourcesPanel sources={SOURCES} />
      <Composer
        look="assistant"
        label="Mentor'a yaz"
        placeholder="Mentor'a yaz..."
        text={text}
        onText={setText}
        onSend={() => {
          setText('');
          play();
        }}
        onStop={isStreaming ? () => setProgress(STEPS.length + ANSWER.length) : undefined}
      />
      <Button size="sm" tone="plain" onClick={play}>
        Yanıtı baştan yaz
      </Button>
    </div>
  );
}
