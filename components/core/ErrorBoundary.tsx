import { Component, type ReactNode } from 'react';
import { WHOLE_WINDOW } from '@/components/ui/overlays/layers';

type Props = {
  children: ReactNode;
  userId?: string;
  /** Stands in for a part that cannot be drawn, so that all around it stays; without it the whole window tells. */
  instead?: ReactNode;
};
type State = { hasError: boolean; error: Error | null };

/** A fault in drawing anything leaves a message instead of a blank window. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { hasError: false, error: null };

  static getDerivedStateFromError(error: Error): State {
    return { hasError: true, error };
  }

  override componentDidCatch(error: Error) {
    import('@/services/logging/logger')
      .then(({ logFatal }) => logFatal(error, 'ERROR_BOUNDARY', this.props.userId))
      .catch(() => {});
  }

  override render() {
    const { children, instead } = this.props;
    if (!this.state.hasError) return children;
    if (instead !== undefined) return instead;
    return (
      <div
        role="alert"
        className={`${WHOLE_WINDOW} grid place-content-center justify-items-center bg-slate-900 p-8 text-center text-white`}
      >
        <span className="text-[56px] leading-none" aria-hidden>
          {'⚠️'}
        </span>
        <h1 className="mt-6 text-h3">Beklenmedik Bir Hata Oluştu</h1>
        <p className="mt-2 max-w-80 text-body text-slate-300">
          Uygulamamız bir sorunla karşılaştı. Hata otomatik olarak raporlandı.
        </p>
        <button
          type="button"
          className="press mt-8 min-h-13 rounded-2xl bg-[#ea580c] px-8 font-semibold text-body"
          onClick={() => this.setState({ hasError: false, error: null })}
        >
          Tekrar Dene
        </button>
      </div>
    );
  }
}
