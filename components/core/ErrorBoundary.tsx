import { Component, type ReactNode } from 'react';
import { WHOLE_WINDOW } from '@/components/ui/overlays/layers';
import { tx } from '@/i18n/tx';
import { reportFault } from './reportFault';

type Props = {
  children: ReactNode;
  userId?: string;
  /**
   * Stands in for a part that cannot be drawn, so that all around it stays; a text gets a card. Without it the whole
   * window tells.
   */
  instead?: ReactNode;
  /** The data that are drawn. When one of them has changed, the part is tried again. */
  of?: readonly unknown[];
};
type State = Pick<Props, 'of'> & { error: Error | null };

/** A fault in drawing anything leaves a message instead of a blank window. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { error: null };

  static getDerivedStateFromError(error: Error) {
    return { error };
  }
  static getDerivedStateFromProps({ of }: Props, before: State) {
    return of?.some((one, at) => one !== before.of?.[at]) ? { of, error: null } : null;
  }

  override componentDidCatch(error: Error) {
    reportFault(error, this.props.userId);
  }

  override render() {
    const { children, instead } = this.props;
    if (!this.state.error) return children;
    if (typeof instead === 'string')
      return <p className="rounded-card border border-line bg-card p-5 text-ink-sub text-sm">{instead}</p>;
    if (instead !== undefined) return instead;
    return (
      <div
        role="alert"
        className={`${WHOLE_WINDOW} grid place-content-center justify-items-center bg-slate-900 p-8 text-center text-white`}
      >
        <span className="text-[56px] leading-none" aria-hidden>
          {'⚠️'}
        </span>
        <h1 className="mt-6 text-h3">{tx('Beklenmedik Bir Hata Oluştu')}</h1>
        <p className="mt-2 max-w-80 text-body text-slate-300">
          {tx('Uygulamamız bir sorunla karşılaştı. Hata otomatik olarak raporlandı.')}
        </p>
        <button
          type="button"
          className="press mt-8 min-h-13 rounded-2xl bg-[#ea580c] px-8 font-semibold text-body text-slate-950"
          onClick={() => this.setState({ error: null })}
        >
          {tx('Tekrar Dene')}
        </button>
      </div>
    );
  }
}
