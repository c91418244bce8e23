/** An attempt runs in one tab: the one that has opened it last. Returns what lets it go. */
export function holdAttempt(uid: string, examId: string, onTaken: () => void): () => void {
  let letGo = () => {};
  const held = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  navigator.locks
    ?.request(`keldo_exam_${uid}_${examId}`, { steal: true }, () => held)
    .catch(({ name }: Error) => name === 'AbortError' && onTaken());
  return letGo;
}
