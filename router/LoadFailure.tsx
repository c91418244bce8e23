import { Component, type ContextType, createContext, type ReactNode, use, useEffect } from 'react';
import { tx } from '@/i18n/tx';
import { keepTrying } from '@/utils/keepTrying';
import { LoadError } from './modules';
import { useRouter } from './router';

/** Hears of every fault in drawing a screen. */
export const FaultReport = createContext<(error: Error) => void>(() => {});

/** What is drawn over a screen's fault, and over what the line has not brought. */
export const FailureDrawings = createContext<{ readonly fault?: ReactNode; readonly line?: ReactNode }>({});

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
        drawing="fault"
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
      drawing="line"
      title={tx('Bu sayfa için bağlantı gerekiyor')}
      text={tx('Bağlantı gelince kendiliğinden açılır.')}
      onRetry={() => load().catch(() => {})}
    />
  );
}

type FailureProps = {
  role: 'alert' | 'status';
  drawing: 'fault' | 'line';
  title: string;
  text: string;
  onRetry: () => void;
};

const BUTTON = 'press min-h-11 rounded-xl px-5 font-semibold text-sm';

function Failure({ role, drawing, title, text, onRetry }: FailureProps) {
  const router = useRouter();
  return (
    <main className="mx-(--bleed,0px) grid min-h-full bg-canvas px-5 pt-8 pb-(--foot,32px) text-center">
      <div role={role} className="grid place-content-center justify-items-center">
        {use(FailureDrawings)[drawing]}
        <h1 className="mt-6 text-balance text-h3 text-ink">{title}</h1>
        <p className="mt-2 max-w-70 text-balance text-body text-ink-sub">{text}</p>
        <div className="mt-6 flex flex-wrap justify-center gap-3">
          <button
            type="button"
            className={`${BUTTON} border border-line bg-card text-ink hover:bg-surface-hover`}
            onClick={() => (router.canGoBack() ? router.back() : router.replace('/'))}
          >
            {tx('Geri Dön')}
          </button>
          <button
            type="button"
            className={`${BUTTON} bg-blue-600 text-white hover:bg-blue-700`}
            onClick={onRetry}
          >
            {tx('Tekrar Dene')}
          </button>
        </div>
      </div>
    </main>
  );
}
