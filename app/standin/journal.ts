/** What a person would have seen of the program outside its page, told to the test that started it. */
export interface Entry {
  kind: 'tooltip' | 'notification' | 'error-box' | 'save-dialog' | 'message-box' | 'open-external';
  [detail: string]: unknown;
}

export const note = (kind: Entry['kind'], details: object) =>
  void process.send?.({ event: { kind, ...details } satisfies Entry });

/** What a test answers to the next dialogs of each kind. */
export const answers: { save: Electron.SaveDialogReturnValue[]; message: number[] } = {
  save: [],
  message: [],
};
