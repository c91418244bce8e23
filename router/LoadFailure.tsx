import { Component, type ReactNode } from 'react';
import { retryFailedModules } from './modules';

/** The code of a screen could not be fetched: offer another try and leave everything around it alive. */
export class LoadFailure extends Component<{ children: ReactNode }, { error: unknown }> {
  override state: { error: unknown } = { error: null };
  static getDerivedStateFromError(error: unknown) {
    return { error };
  }
  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    if (!isLoadError(error)) throw error;
    return (
      <div className="grid h-full place-content-center justify-items-center gap-5 p-8 text-center">
        <p className="text-h3 text-ink">Sayfa yüklenemedi</p>
        <p className="max-w-70 text-body text-ink-sub">Bağlantınızı kontrol edip yeniden deneyin.</p>
        <button
          type="button"
          className="press h-11 rounded-xl bg-blue-600 px-5 font-semibold text-sm text-white hover:bg-blue-700"
          onClick={() => {
            retryFailedModules();
            this.setState({ error: null });
          }}
        >
          Tekrar Dene
        </button>
      </div>
    );
  }
}

/** Browsers have no error type of their own for a module that did not arrive, only these texts. */
const isLoadError = (error: unknown) =>
  error instanceof TypeError &&
  /dynamically imported module|importing a module script|module script failed/i.test(error.message);
