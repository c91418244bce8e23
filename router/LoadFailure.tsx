import { CircleAlert, type LucideIcon, WifiOff } from 'lucide-react';
import { Component, type ContextType, createContext, type ReactNode, useEffect } from 'react';
import { tx } from '@/i18n/tx';
import { keepTrying } from '@/utils/keepTrying';
import { LoadError } from './modules';
import { useRouter } from './router';

/** Hears of every fault in drawing a screen. */
export const FaultReport = createContext<(error: Error) => void>(() => {});

type State = { error: Error | null };

/** A screen that cannot be drawn, or whose code could not be fetched, says so in its place: all around it stays alive. */
export class LoadFailure extends Component<{ children: ReactNode }, State> {
  static override contextType = FaultReport;
  declare context: ContextType<typeof FaultReport>;
  override state: State = { error: null };
  static getDerivedStateFromError(error: Error) {
    return { error };
  }
  override componentDidCatch(error: Error) {
    if (!(error instanceof LoadError)) this.context(error);
  }
  override render() {
    const { error } = this.state;
    const drawAgain = () => this.setState({ error: null });
    if (!error) return this.props.children;
    if (error instanceof LoadError) return <NotLoaded load={() => error.tryAgain().then(drawAgain)} />;
    return (
      <Failure
        role="alert"
        icon={CircleAlert}
        title={tx('Bu sayfa gösterilemedi')}
        text={tx('Hata bize bildirildi.')}
        onRetry={drawAgain}
      />
    );
  }
}

function NotLoaded({ load }: { load: () => Promise<void> }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: one series of attempts until it is loaded
  useEffect(() => keepTrying(load), []);
  return (
    <Failure
      role="status"
      icon={WifiOff}
      title={tx('Bu sayfa için bağlantı gerekiyor')}
      text={tx('Bağlantı gelince kendiliğinden açılır.')}
      onRetry={() => load().catch(() => {})}
    />
  );
}

type FailureProps = {
  role: 'alert' | 'status';
  icon: LucideIcon;
  title: string;
  text: string;
  onRetry: () => void;
};

function Failure({ role, icon: Icon, title, text, onRetry }: FailureProps) {
  const router = useRouter();
  return (
    <div
      role={role}
      className="grid h-full place-content-center justify-items-center gap-2 bg-canvas p-8 text-center"
    >
      <span className="mb-4 grid size-16 place-items-center rounded-full bg-surface-hover text-ink-sub">
        <Icon aria-hidden size={28} strokeWidth={1.5} />
      </span>
      <p className="text-h3 text-ink">{title}</p>
      <p className="mb-4 max-w-70 text-balance text-body text-ink-sub">{text}</p>
      <button
        type="button"
        className="press min-h-11 rounded-xl bg-blue-600 px-5 font-semibold text-sm text-white hover:bg-blue-700"
        onClick={onRetry}
      >
        {tx('Tekrar Dene')}
      </button>
      {router.canGoBack() && (
        <button
          type="button"
          className="press min-h-11 px-5 font-semibold text-ink-sub text-sm hover:text-ink"
          onClick={router.back}
        >
          {tx('Geri Dön')}
        </button>
      )}
    </div>
  );
}
