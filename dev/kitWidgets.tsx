import { Bell, Plus, SendHorizontal } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { Onboarding } from '@/components/account/onboarding/Onboarding';
import { OnboardingSlides } from '@/components/account/onboarding/OnboardingSlides';
import { CopyableValue } from '@/components/core/CopyableValue';
import { FeedbackButton } from '@/components/core/feedback/FeedbackButton';
import FeedbackSheet from '@/components/core/feedback/FeedbackSheet';
import { PAGE_TOURS } from '@/components/core/pageTours/pageTours';
import { SpotlightTooltip } from '@/components/core/pageTours/SpotlightTooltip';
import { CustomSplashScreen } from '@/components/frame/splash/CustomSplashScreen';
import { SurveyCard } from '@/components/frame/survey/SurveyCard';
import { Avatar } from '@/components/ui/Avatar';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconButton } from '@/components/ui/IconButton';
import { Skeleton } from '@/components/ui/Skeleton';
import { WhatsAppIcon } from '@/components/ui/WhatsAppIcon';
import type { FeedbackNote } from '@/services/feedback/feedbackNote';
import { type Survey, withVote } from '@/services/survey/survey';
import selin from './pictures/selin.svg';
import { Sample } from './Sample';

/** Tours, feedback, survey, placeholders and what covers the whole window. */
export function KitWidgets() {
  return (
    <div className="space-y-8">
      <div className="grid gap-8 lg:grid-cols-2">
        <Spotlights />
        <Sample title="Tam pencere">
          <WholeWindow title="Açılış">{() => <Splash />}</WholeWindow>
          <WholeWindow title="Karşılama">{(close) => <Onboarding onDone={close} />}</WholeWindow>
          <WholeWindow title="Slaytlar">{(close) => <OnboardingSlides onDone={close} />}</WholeWindow>
        </Sample>
        <Sample title="Kopyalanabilir değer" className="space-y-2">
          <CopyableValue value="HTTPS://meet.example/denizci-gorusmesi-4812" />
          <CopyableValue value="Rıhtım Caddesi 14, Karaköy, İstanbul" />
        </Sample>
        <Sample title="Kişi ve paylaşım">
          <Avatar name="Selin" photoURL={selin} />
          <Avatar name=" ada" />
          <Avatar />
          <span className="grid size-9 place-items-center rounded-full bg-[#25d366]">
            <WhatsAppIcon />
          </span>
        </Sample>
        <Sample title="Yüklenirken" className="flex max-w-80 items-center gap-3">
          <Skeleton width={40} height={40} circle />
          <div className="flex-1 space-y-2">
            <Skeleton width="60%" />
            <Skeleton height={12} />
          </div>
        </Sample>
        <EmptyState
          icon={Bell}
          title="Henüz bildirim yok"
          description="Yeni başvurular, mesajlar ve güncellemeler burada görünecek."
        />
      </div>
      <Poll />
      <Feedback />
    </div>
  );
}

function Spotlights() {
  const [shown, setShown] = useState<keyof typeof PAGE_TOURS>();
  const skip = () => setShown(undefined);
  return (
    <Sample title="Sayfa turu">
      <SpotlightTooltip
        visible={shown === 'company-jobs'}
        onSkip={skip}
        description={PAGE_TOURS['company-jobs'].text}
      >
        <Button tone="orange" icon={Plus} onClick={() => setShown('company-jobs')}>
          Yeni İlan
        </Button>
      </SpotlightTooltip>
      <SpotlightTooltip
        visible={shown === 'index'}
        onSkip={skip}
        description={PAGE_TOURS.index.text}
        placement="top"
      >
        <IconButton icon={SendHorizontal} label="Gönder" tone="soft" onClick={() => setShown('index')} />
      </SpotlightTooltip>
    </Sample>
  );
}

function WholeWindow({ title, children }: { title: string; children: (close: () => void) => ReactNode }) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Button tone="plain" onClick={() => setOpen(true)}>
        {title}
      </Button>
      {open && <div className="fixed inset-0 z-[90]">{children(() => setOpen(false))}</div>}
    </>
  );
}

function Splash() {
  const [isReady, setIsReady] = useState(false);
  return (
    <div className="grid h-full place-items-center bg-canvas">
      <CustomSplashScreen isAppReady={isReady} />
      <button
        type="button"
        className="fixed bottom-4 left-4 z-[999999] text-white"
        onClick={() => setIsReady(true)}
      >
        Hazır
      </button>
    </div>
  );
}

const SURVEY: Survey = {
  id: 's',
  question: 'Bir sonraki kontratında hangi gemi tipini istersin?',
  options: [
    { id: 'a', text: 'Tanker', votes: 12 },
    { id: 'b', text: 'Kuru yük', votes: 7 },
    { id: 'c', text: 'Konteyner' },
  ],
  voters: [],
};

function Poll() {
  const [survey, setSurvey] = useState(SURVEY);
  const [visible, setVisible] = useState(true);
  return (
    <Sample title="Mini anket" className="relative isolate h-100 rounded-3xl bg-surface-hover">
      <Button size="sm" tone="plain" className="m-3" onClick={() => setVisible(!visible)}>
        Göster / gizle
      </Button>
      <SurveyCard
        survey={survey}
        hasVoted={survey.voters.length > 0}
        busy={false}
        visible={visible}
        onVote={(option) => setSurvey(withVote(survey, 'ada', option))}
        onClose={() => setVisible(false)}
      />
    </Sample>
  );
}

const READER = { name: 'Ada Kıyı' };
const storedTime = (time: number) => ({ seconds: time / 1000, nanoseconds: 0 });
const NOTES: FeedbackNote[] = [
  {
    id: '2',
    page: 'seafarer-home',
    text: 'Teşekkürler Ada! Hava durumu bu ay içinde ana sayfaya geliyor.',
    authorName: 'Keldo Destek',
    status: 'cozuldu',
    createdAt: storedTime(Date.parse('2026-12-28T09:12:00Z')),
  },
  {
    id: '1',
    page: 'seafarer-home',
    text: 'Hava durumu / deniz raporu eklenebilir',
    authorName: 'Ada Kıyı',
    status: 'inceleniyor',
    createdAt: storedTime(Date.parse('2026-12-27T15:40:00Z')),
  },
];

/** Stores nothing, but looks as if. */
function Feedback() {
  const [open, setOpen] = useState(false);
  const [notes, setNotes] = useState(NOTES);
  const send = async (text: string) => {
    await new Promise((done) => setTimeout(done, 800));
    const note = { id: String(notes.length + 1), text, authorName: READER.name };
    setNotes([{ ...note, status: 'beklemede', createdAt: storedTime(Date.now()) }, ...notes]);
  };
  return (
    <>
      <FeedbackButton count={notes.length} open={open} onPress={() => setOpen(true)} />
      <FeedbackSheet
        open={open}
        onClose={() => setOpen(false)}
        page="seafarer-home"
        notes={{ items: notes, status: 'ready' }}
        reader={READER}
        send={send}
      />
    </>
  );
}
