/*
 * Plays a mock interview in a drawer that fills the window. The outer component owns the run and
 * the drawer; the inner one reads the run's stage and shows the matching screen, whose buttons
 * call back into the run. Script, answers and stage all live in the run, so the screens hold no
 * progress of their own. The position in the list of questions is not stored either: it follows
 * from the number of answers.
 */
import { Drawer } from '@base-ui/react/drawer';
import type { CSSProperties } from 'react';
import { CloseButton } from '@/components/ui/CloseButton';
import { LAYERS, WHOLE_WINDOW } from '@/components/ui/overlays/layers';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { WindowMark } from '@/components/ui/overlays/WindowMark';
import { WaveFoot } from '@/components/ui/WaveFoot';
import { INTERVIEW_TEXTS, languageOf } from './interviewTexts';
import { FeedbackStage } from './stages/FeedbackStage';
import { FormatStage } from './stages/FormatStage';
import { IntroStage } from './stages/IntroStage';
import { LoadingStage } from './stages/LoadingStage';
import { QuestionStage } from './stages/QuestionStage';
import { ResultStage } from './stages/ResultStage';
import { ResumeStage } from './stages/ResumeStage';
import { SavingStage } from './stages/SavingStage';
import { type InterviewRun, type InterviewSetting, useInterviewRun } from './useInterviewRun';

/**
 * The setting is what the run needs; open and onClose belong to the drawer.
 */
export type InterviewWindowProps = OverlayProps & InterviewSetting;

/** Night at sea, in both schemes: the kit's colours, turned towards blue. */
const NIGHT = {
  '--card': '#0e2132',
  '--ground': '#071320',
  '--line': '#1b3449',
  '--line-strong': '#31506b',
  '--surface-hover': '#15293b',
  '--surface-selected': '#1d3850',
  '--ink': '#f0f7fd',
  '--ink-sub': '#a9c2d8',
  '--ink-muted': '#7f9bb4',
} as CSSProperties;

/**
 * The default export is what the modal's import on demand picks up.
 */
export default function InterviewWindow({ open, onClose, ...setting }: InterviewWindowProps) {
  // Called above the drawer, so the run does not depend on the drawer's content being mounted, and
  // an interview can be closed and taken up again.
  const run = useInterviewRun(setting, open);
  // The parent decides whether the drawer is open: a request to close only calls onClose. A press
  // outside is ruled out as a way to close, so a stray touch can't interrupt an answer.
  return (
    <Drawer.Root open={open} onOpenChange={(next) => !next && onClose()} disablePointerDismissal>
      <Drawer.VirtualKeyboardProvider>
        <Drawer.Portal>
          <Drawer.Viewport className={WHOLE_WINDOW} style={{ zIndex: LAYERS.sheet }}>
            <Drawer.Popup
              className="dark h-full bg-[#071320] text-ink outline-none transition-[translate] duration-320 ease-settle starting:translate-y-full data-ending-style:translate-y-full data-ending-style:duration-240"
              style={NIGHT}
            >
              <WindowMark name="foot-covered" />
              <Interview run={run} onClose={onClose} position={setting.position} />
            </Drawer.Popup>
          </Drawer.Viewport>
        </Drawer.Portal>
      </Drawer.VirtualKeyboardProvider>
    </Drawer.Root>
  );
}

type InterviewProps = Pick<InterviewSetting, 'position'> & { run: InterviewRun; onClose: () => void };

/**
 * Stages from the intro to the feedback read the script or the last answer with "!". They rely on
 * the run entering "intro" and "questions" only with a script, "questions" only while one is
 * unanswered, and "feedback" only after an answer has been added.
 */
function Interview({ run, position, onClose }: InterviewProps) {
  // Answers are in the order of the questions, so answered.length is the index of the next one:
  // after two answers, questions[2] is shown as number 3. In the "left" stage the number is
  // capped, so with five of five answered the counter says 5 and not 6.
  const { script, answered, stage } = run;
  // Before there is a script, languageOf gets undefined and settles the language by itself. The
  // same value sets the lang attribute, the texts and the question stage.
  const language = languageOf(script ?? undefined);
  const texts = INTERVIEW_TEXTS[language];
  return (
    <div
      lang={language}
      className="relative isolate flex h-full flex-col overflow-hidden bg-[radial-gradient(90%_60%_at_50%_-10%,#0d4a74,transparent)] pb-(--drawer-keyboard-inset,0px)"
      data-base-ui-swipe-ignore
    >
      <WaveFoot className="h-44 fill-sky-400!" />
      <header className="flex min-h-18 shrink-0 items-center gap-3 px-5 pt-[calc(env(safe-area-inset-top)+8px)] pb-2 lg:px-8">
        <div className="min-w-0 flex-1">
          <Drawer.Title className="font-bold text-body/5.5">{texts.title}</Drawer.Title>
          <p className="truncate text-[13px]/5 text-ink-sub">{script?.position || position || 'Pozisyon'}</p>
        </div>
        <Drawer.Close render={<CloseButton aria-label={texts.close} />} />
      </header>
      {stage === 'left' && (
        <ResumeStage
          texts={texts}
          state={
            run.isJudged
              ? texts.unsaved
              : texts.counter(
                  Math.min(answered.length + 1, script!.questions.length),
                  script!.questions.length,
                )
          }
          onResume={run.resume}
          onRestart={run.tryAgain}
        />
      )}
      {stage === 'format_select' && (
        <FormatStage position={position} startError={run.startError} onChoose={run.start} />
      )}
      {stage === 'loading' && <LoadingStage format={run.wanted} />}
      {stage === 'intro' && <IntroStage script={script!} texts={texts} onStart={run.goOn} />}
      {stage === 'questions' && (
        <QuestionStage
          question={script!.questions[answered.length]!}
          number={answered.length + 1}
          count={script!.questions.length}
          language={language}
          answer={run.answer}
          onAnswer={run.setAnswer}
          isEvaluating={run.isEvaluating}
          onSubmit={run.submit}
        />
      )}
      {stage === 'feedback' && (
        <FeedbackStage evaluation={answered.at(-1)!.evaluation} texts={texts} onNext={run.goOn} />
      )}
      {stage === 'results' && (
        <ResultStage
          run={run}
          texts={texts}
          onClose={() => {
            // Leaving from the results ends the run before the window closes. The close button in
            // the header calls only onClose, which leaves the run as it is.
            run.end();
            onClose();
          }}
        />
      )}
      {stage === 'saving' && <SavingStage texts={texts} onEnd={onClose} />}
    </div>
  );
}
