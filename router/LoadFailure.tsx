import { WifiOff } from 'lucide-react';
import { Component, type ReactNode, useEffect } from 'react';
import { keepTrying } from '@/utils/keepTrying';
import { LoadError } from './modules';
import { useRouter } from './router';

type State = { error: unknown };

/** The code of a screen could not be fetched: it comes as soon as there is a line, and all around it stays alive. */
export class LoadFailure extends Component<{ children: ReactNode }, State> {
  override state: State = { error: null };
  static getDerivedStateFromError(error: unknown) {
    return { error };
  }
  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    if (!(error instanceof LoadError)) throw error;
    return <NotLoaded load={() => error.tryAgain().then(() => this.setState({ error: null }))} />;
  }
}

function NotLoaded({ load }: { load: () => Promise<void> }) {
  const router = useRouter();
  // biome-ignore lint/correctness/useExhaustiveDependencies: one series of attempts until it is loaded
  useEffect(() => keepTrying(load), []);
  return (
    <div
      role="status"
      className="grid h-full place-content-center justify-items-center gap-2 bg-canvas p-8 text-center"
    >
      <span className="mb-4 grid size-16 place-items-center rounded-full bg-surface-hover text-ink-sub">
        <WifiOff aria-hidden size={28} strokeWidth={1.5} />
      </span>
      <p className="text-h3 text-ink">Bu sayfa için bağlantı gerekiyor</p>
      <p className="mb-4 max-w-70 text-balance text-body text-ink-sub">
        Bağlantı gelince kendiliğinden açılır.
      </p>
      <button
        type="button"
        className="press min-h-11 rounded-xl bg-blue-600 px-5 font-semibold text-sm text-white hover:bg-blue-700"
        onClick={() => load().catch(() => {})}
      >
        Tekrar Dene
      </button>
      {router.canGoBack() && (
        <button
          type="button"
          className="press min-h-11 px-5 font-semibold text-ink-sub text-sm hover:text-ink"
          onClick={router.back}
        >
          Geri Dön
        </button>
      )}
    </div>
  );
}
