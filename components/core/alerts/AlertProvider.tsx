import { createContext, type ReactNode, useCallback, useContext, useMemo, useRef, useState } from 'react';
import { tx } from '@/i18n/tx';

export type AlertType = 'info' | 'warning' | 'error' | 'success' | 'confirm' | 'pending';
/**
 * true: main button, false: second button, null: closed without either. undefined: a later alert took its
 * place, perhaps before anybody read it.
 */
export type AlertAnswer = boolean | null | undefined;

export type AlertOptions = {
  title: string;
  message: string;
  type: AlertType;
  confirmText?: string;
  /** null: a warning that only tells something has nothing to cancel. */
  cancelText?: string | null;
  /** The second button does the harm, so the focus begins on the main one. */
  beginsOnConfirm?: boolean;
};
export type AlertState = Required<AlertOptions> & {
  isOpen: boolean;
  onConfirm: () => void;
  onCancel: () => void;
  onClose: () => void;
};
type Alert = {
  alertState: AlertState;
  showAlert: (options: AlertOptions) => Promise<AlertAnswer>;
  /** Hides the dialog and answers nobody; for the host only. */
  closeAlert: () => void;
};

const AlertContext = createContext<Alert | null>(null);

const nothing = () => {};
const closedAlert = (): AlertState => ({
  isOpen: false,
  title: '',
  message: '',
  type: 'info',
  confirmText: tx('Tamam'),
  cancelText: tx('İptal'),
  beginsOnConfirm: false,
  onConfirm: nothing,
  onCancel: nothing,
  onClose: nothing,
});

export function AlertProvider({ children }: { children: ReactNode }) {
  const [alertState, setAlertState] = useState(closedAlert);
  const answerLast = useRef<(answer: AlertAnswer) => void>(nothing);

  const closeAlert = useCallback(() => setAlertState((state) => ({ ...state, isOpen: false })), []);
  const showAlert = useCallback(
    ({
      title,
      message,
      type,
      confirmText = tx('Tamam'),
      cancelText = tx('İptal'),
      beginsOnConfirm = false,
    }: AlertOptions) => {
      answerLast.current(undefined); // no effect on a request that has its answer
      return new Promise<AlertAnswer>((resolve) => {
        answerLast.current = resolve;
        const settle = (answer: AlertAnswer) => () => {
          closeAlert();
          resolve(answer);
        };
        setAlertState({
          isOpen: true,
          title,
          message,
          type,
          confirmText,
          cancelText,
          beginsOnConfirm,
          onConfirm: settle(true),
          onCancel: settle(false),
          onClose: settle(null),
        });
      });
    },
    [closeAlert],
  );

  const alert = useMemo(() => ({ alertState, showAlert, closeAlert }), [alertState, showAlert, closeAlert]);
  return <AlertContext value={alert}>{children}</AlertContext>;
}

export function useAlert(): Alert {
  const alert = useContext(AlertContext);
  if (!alert) throw new Error('useAlert must be used within an AlertProvider');
  return alert;
}

/** For what comes by itself and must not lie under an alert. */
export const useIsAlertOpen = () => useContext(AlertContext)?.alertState.isOpen ?? false;
