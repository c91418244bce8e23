/*
 * Draws one written interview for either of its two readers. What useInterview returns decides
 * nearly everything: a failed load, a pending one and a missing application end early, and after
 * that isOpen makes the questions editable and brings the sending button. Each letter goes through
 * the hook's answer function and comes back as the answers drawn here. Sending first looks for an
 * unanswered question, then hands the hook's submit to useMove.
 */
import { CircleAlert, CircleCheck, Info, Send } from 'lucide-react';
import { useState } from 'react';
import { useMove } from '@/components/jobs/applications/useMove';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { IconTile } from '@/components/ui/IconTile';
import { LoadFailed } from '@/components/ui/lists/LoadFailed';
import { OfflineNote } from '@/components/ui/lists/OfflineNote';
import { Page } from '@/components/ui/Page';
import { Spinner } from '@/components/ui/Spinner';
import { tx, txk } from '@/i18n/tx';
import { useHead, useParams } from '@/router';
import { answerKey, isAnswered, questionsOf } from '@/services/applications/interviewQuestions';
import { tellInBox } from '@/services/messageBox';
import { CultureMatrix } from './CultureMatrix';
import { QuestionRow } from './QuestionRow';
import { isWaiting, useInterview } from './useInterview';

/**
 * HowItWorks splits this at the line breaks, so a translation has to keep them.
 */
const HOW_IT_WORKS = txk(
  '• Soruları müsait olduğunuz bir zamanda yanıtlayın\n• Her yanıt kalıcı kaydedilir, acele etmeyin\n• "Gönder" tuşuna bastığınızda şirkete bildirim gider\n• Şirket yanıtlarınızı inceleyip size teklif iletebilir',
);
/**
 * The line break shows because the paragraph is drawn with whitespace-pre-line.
 */
const WHAT_FOLLOWS = txk(
  'Şirket yanıtlarınızı inceleyecek.\nDöngüyü kapattınız — şirket sizinle iletişime geçene kadar beklemenize gerek yok.',
);
const notSaved = (message: string) => tx('Yanıtlar kaydedilemedi: {message}', { message });

/** Technical questions of a company, answered in writing and read by it on the same screen. */
export function InterviewScreen() {
  const { applicationId } = useParams<{ applicationId: string }>();
  // The hook's isAnswered speaks of the whole interview and is renamed here, as the imported
  // function of that name judges a single answer.
  const {
    status,
    reload,
    application,
    answers,
    isReview,
    isOpen,
    isAnswered: isDone,
    answer,
    submit,
  } = useInterview(applicationId);
  // The position of the one unfolded question, or null when all are folded. The first starts open.
  const [openQuestion, setOpenQuestion] = useState<number | null>(0);
  const { move, moving } = useMove(notSaved);
  // The company may have many interviews to read, so it sees whose this is. A missing name or
  // title is dropped together with its dash; for the seafarer the text stays empty and the page
  // title falls back to the general one.
  const whose = isReview
    ? [application?.candidateName, application?.jobTitle].filter(Boolean).join(' — ')
    : '';
  useHead({ title: `${whose || tx('Asenkron Mülakat')} - Keldo` });

  const home = isReview ? '/(company)/company-jobs' : '/(app)/applications';
  // Undefined means that nothing has been loaded, null that there is no such application. Failure
  // counts only while there is nothing to show: an application that is already here stays on the
  // screen whatever the status says.
  if (application === undefined && status === 'failed')
    return (
      <Page title={tx('Asenkron Mülakat')} back={home} width="text">
        <LoadFailed onRetry={reload} />
      </Page>
    );
  // Also covers the time in which the account is not known yet, as the hook loads nothing until
  // then.
  if (application === undefined)
    return (
      <main className="grid min-h-full place-items-center bg-canvas text-ink-sub">
        <Spinner label={tx('Yükleniyor...')} className="size-10" />
      </main>
    );
  // From here on the application is certain, which the code below relies on.
  if (application === null)
    return (
      <Page title={tx('Asenkron Mülakat')} back={home} width="text">
        <div className="grid justify-items-center gap-4 py-16 text-center">
          <IconTile icon={CircleAlert} size="lg" round />
          <p className="text-h4">{tx('Mülakat bulunamadı.')}</p>
        </div>
      </Page>
    );

  const questions = questionsOf(application);
  const position = application.interviewTemplate ?? '';
  // Derived from the status and not from the press of the button, so the confirmation is also
  // there on a later visit, for as long as the application stays at this step.
  const isJustSent = !isReview && application.status === 'interview_submitted';

  // Nothing is sent until every question has a valid answer. With the first two of five answered,
  // the search gives 2, the third question unfolds and the message explains the limits; with all
  // answered it gives -1 and the sending starts.
  function send() {
    const missing = questions.findIndex((_, index) => !isAnswered(answers[answerKey(index)]));
    if (missing < 0) return move('send', submit);
    setOpenQuestion(missing);
    // The limits are written out in the text, so they have to be changed along with the rule in
    // isAnswered.
    tellInBox(tx('Lütfen tüm soruları en az 10, en fazla 600 karakter ile yanıtlayın.'));
  }

  // An empty matrix counts as none, or a card without rows would be drawn.
  const hasMatrix = Object.keys(application.culturalMatrix ?? {}).length > 0;
  // Without instructions or matrix the left column is left out, and the page narrows to the width
  // of a text.
  const hasAside = isOpen || hasMatrix;

  // Two details matter below. The heading loses its trailing dash when there is no position:
  // "Teknik Sorular — " becomes "Teknik Sorular". And a row gets its onAnswer only while the
  // interview is open, which is what turns it from a text to read into a field.
  return (
    <Page
      title={tx('Asenkron Mülakat')}
      subtitle={
        <span className="flex flex-wrap items-center justify-between gap-x-3 gap-y-1.5 sm:justify-start">
          {whose && <b className="w-full text-ink">{whose}</b>}
          {[position, tx(isReview ? 'Yanıt İnceleme' : 'Soru Yanıtlama')].filter(Boolean).join(' — ')}
          {(isDone || isWaiting(application)) && (
            <Badge tone={isDone ? 'ok' : 'warn'}>{tx(isDone ? '✅ Tamamlandı' : '⏳ Bekliyor')}</Badge>
          )}
        </span>
      }
      back={home}
      width={hasAside ? 'full' : 'text'}
    >
      <div
        className={`grid grid-cols-1 gap-4 lg:gap-5 ${hasAside ? 'lg:grid-cols-[340px_minmax(0,1fr)]' : ''}`}
      >
        {hasAside && (
          <div className="space-y-4 lg:space-y-5">
            {isOpen && <HowItWorks />}
            {hasMatrix && (
              <CultureMatrix
                matrix={application.culturalMatrix!}
                isReview={isReview}
                isCurrent={isWaiting(application) || application.status === 'interview_submitted'}
              />
            )}
          </div>
        )}
        <div className="space-y-4 lg:space-y-5">
          <Card>
            <h2 className="text-h4">{tx('Teknik Sorular — {position}', { position }).replace(/ — $/, '')}</h2>
            <p className="mt-1 text-ink-sub text-sm">
              {tx('{questionsSayisi} soru • Saha mühendisliğinden süzülmüş standart sorular', {
                questionsSayisi: questions.length,
              })}
            </p>
            <ol className="mt-5 space-y-3">
              {questions.map((question, index) => (
                <QuestionRow
                  // biome-ignore lint/suspicious/noArrayIndexKey: an answer belongs to its question's position
                  key={index}
                  number={index + 1}
                  question={question}
                  answer={answers[answerKey(index)]}
                  isOpen={openQuestion === index}
                  onToggle={() => setOpenQuestion(openQuestion === index ? null : index)}
                  onAnswer={isOpen ? (text) => answer(index, text) : undefined}
                />
              ))}
            </ol>
          </Card>
          {isOpen && (
            <OfflineNote>
              {tx('Yanıtlarınız bu cihazda saklanır; göndermek için bağlantı gerekiyor.')}
            </OfflineNote>
          )}
          {isOpen && (
            <Button size="lg" icon={Send} busy={moving !== null} onClick={send} className="w-full">
              {tx(moving === null ? 'Yanıtları Gönder' : 'Gönderiliyor...')}
            </Button>
          )}
          {isJustSent && (
            <div role="status" className="rounded-card bg-ok-soft p-6 text-center text-ok">
              <CircleCheck aria-hidden className="mx-auto size-10" strokeWidth={1.5} />
              <h2 className="mt-3 text-h4">{tx('Yanıtlarınız Gönderildi!')}</h2>
              <p className="mt-1 whitespace-pre-line text-balance text-ink-sub text-sm">{tx(WHAT_FOLLOWS)}</p>
            </div>
          )}
        </div>
      </div>
    </Page>
  );
}

/**
 * Each line serves as its own key, so no two lines may be the same, in a translation either. The
 * negative indent lets wrapped lines start further in than the bullet.
 */
const HowItWorks = () => (
  <Card>
    <h2 className="flex items-center gap-2 font-bold text-body">
      <Info aria-hidden className="size-5 text-blue-600 dark:text-blue-300" />
      {tx('Nasıl Çalışır?')}
    </h2>
    <div className="mt-2 space-y-1 text-ink-sub text-sm">
      {tx(HOW_IT_WORKS)
        .split('\n')
        .map((line) => (
          <p key={line} className="pl-3 -indent-3">
            {line}
          </p>
        ))}
    </div>
  </Card>
);
