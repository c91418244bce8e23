import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Focus, FocusContext } from '@/router/focus';
import type { VoiceClip } from '../voice/useVoiceRecorder';
import { usePendingFiles } from './usePendingFiles';
import { VoiceComposer } from './VoiceComposer';

const onSend = vi.fn();
/**
 * Answers that the clip was sent, unless a test queues another answer for one call.
 */
const onClip = vi.fn(async (_: VoiceClip) => true);
const onRefused = vi.fn();
/**
 * One track for all recordings, so its stop count tells how often the microphone was let go.
 */
const track = { stop: vi.fn() };

/**
 * As much of MediaRecorder as the composer needs. It extends EventTarget so that listeners can be
 * added as to the real one.
 */
class Recorder extends EventTarget {
  static isTypeSupported = (type: string) => type.startsWith('audio/webm');
  state = 'inactive';
  constructor(
    readonly stream: unknown,
    readonly options: { mimeType: string },
  ) {
    super();
  }
  get mimeType() {
    return this.options.mimeType;
  }
  start() {
    this.state = 'recording';
  }
  /**
   * The data comes before the stop event, as in browsers; a listener that builds the file on
   * "stop" would otherwise find no data.
   */
  stop() {
    this.state = 'inactive';
    this.dispatchEvent(Object.assign(new Event('dataavailable'), { data: new Blob(['ses']) }));
    this.dispatchEvent(new Event('stop'));
  }
}
const microphone = vi.fn(async () => ({ getTracks: () => [track] }));

// Clearing forgets the calls but keeps the functions given to vi.fn, so the microphone still
// answers and counts begin at zero in each test.
beforeEach(() => {
  vi.clearAllMocks();
  vi.stubGlobal('MediaRecorder', Recorder);
  vi.stubGlobal('navigator', Object.assign(navigator, { mediaDevices: { getUserMedia: microphone } }));
  URL.createObjectURL = () => 'blob:clip';
  URL.revokeObjectURL = () => {};
});
afterEach(() => vi.useRealTimers());

function Room() {
  const [text, setText] = useState('');
  const [clips, onClips] = useState<readonly VoiceClip[]>([]);
  return (
    <VoiceComposer
      label="Mesaj"
      placeholder="Mesaj yazın..."
      text={text}
      onText={setText}
      onSend={() => {
        onSend(text);
        setText('');
      }}
      voice={{ clips, onClips, onSend: onClip, onRefused }}
    />
  );
}
/**
 * Fails when no button has exactly this name, so each press also checks what is on screen. The
 * async act lets promises started by the click settle first.
 */
const press = async (name: string) => act(async () => screen.getByRole('button', { name }).click());
/** By then a press is no second one any more. */
const wait = () => act(() => vi.advanceTimersByTime(400));

test('Enter sends, with Shift it begins a line, and blanks are no message', async () => {
  const user = userEvent.setup();
  render(<Room />);
  const field = screen.getByRole('textbox', { name: 'Mesaj' });
  await user.type(field, '  {Enter}');
  expect(onSend).not.toHaveBeenCalled();
  await user.clear(field);
  await user.type(field, 'a{Shift>}{Enter}{/Shift}b');
  // The field's key handler returns early here, so neither a message nor a line break comes of it.
  fireEvent.keyDown(field, { key: 'Enter', isComposing: true }); // chooses a word of an input method
  expect(onSend).not.toHaveBeenCalled();
  await user.keyboard('{Enter}');
  // Comparing all calls also proves that it was sent just once, with the line break of Shift and
  // Enter kept.
  expect(onSend.mock.calls).toEqual([['a\nb']]);
  expect(field).toHaveProperty('value', '');
});

test('a voice message is recorded, kept to be heard, and sent as what it is', async () => {
  vi.useFakeTimers();
  render(<Room />);
  await press('Ses kaydet');
  act(() => vi.advanceTimersByTime(7_200));
  screen.getByText('0:07');
  const button = screen.getByRole('button', { name: 'Kaydı bitir' });
  // Focus is set by hand because click() does not move it; below it must have passed to the button
  // that sends.
  button.focus();
  await press('Kaydı bitir');
  expect(track.stop).toHaveBeenCalled();
  screen.getByRole('button', { name: 'Dinle' });
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Gönder' }));
  // No time has passed since the last press, so this one must not send the clip unheard.
  await press('Gönder'); // the second of a double press
  expect(onClip).not.toHaveBeenCalled();
  wait();
  // The clip leaves the list when it is sent and is put back on false, so the next press sends the
  // same one.
  onClip.mockResolvedValueOnce(false);
  await press('Gönder');
  screen.getByRole('button', { name: 'Dinle' }); // it could not be sent
  wait();
  await press('Gönder');
  // This is the refused attempt; the clip was made once and is not recorded anew for the second.
  const { file, seconds } = onClip.mock.calls[0]![0];
  expect(seconds).toBe(7);
  // The type must come out bare, though the recorder above also accepts longer ones that begin
  // with it.
  expect([file.type, file.name]).toEqual(['audio/webm', expect.stringMatching(/^ses_\d+\.webm$/)]);
  screen.getByRole('textbox');
});

test('a slip of the finger, a thrown away recording and a refused microphone leave nothing', async () => {
  vi.useFakeTimers();
  const { unmount } = render(<Room />);
  await press('Ses kaydet');
  // Under a second counts as a slip: no clip is made and the text field returns.
  act(() => vi.advanceTimersByTime(900));
  await press('Kaydı bitir');
  screen.getByRole('textbox');
  wait();
  await press('Ses kaydet');
  act(() => vi.advanceTimersByTime(2_000));
  await press('Kaydı sil');
  screen.getByRole('textbox');
  // Once for the slip and once for the thrown away recording.
  expect(track.stop).toHaveBeenCalledTimes(2);

  microphone.mockRejectedValueOnce(new DOMException('', 'NotAllowedError'));
  await press('Ses kaydet');
  expect(onRefused).toHaveBeenCalledOnce();
  wait();
  await press('Ses kaydet');
  unmount(); // leaving the room in the middle of a recording
  // Only one more than before, as the refused start never had a track to stop.
  expect(track.stop).toHaveBeenCalledTimes(3);
  expect(onClip).not.toHaveBeenCalled();
});

test('a recording ends when its screen is left, and is there on return', async () => {
  vi.useFakeTimers();
  const focus = new Focus();
  focus.isHere = true;
  render(<Room />, { wrapper: ({ children }) => <FocusContext value={focus}>{children}</FocusContext> });
  await press('Ses kaydet');
  // Long enough to be kept, unlike the 900 ms above.
  act(() => vi.advanceTimersByTime(3_000));
  focus.isHere = false;
  // The recording is ended by the telling, not by a press; its clip reaches the list through
  // onLeft.
  await act(async () => focus.tell());
  expect(track.stop).toHaveBeenCalledOnce();
  screen.getByRole('button', { name: 'Dinle' });
});

test('each file is uploaded by itself; a removed one does not come back, a failed one stays', async () => {
  // How to end each upload, by file name: called with an error it fails, without one it gives the
  // file's path.
  const ends: Record<string, (failure?: Error) => void> = {};
  const upload = (file: File, onProgress: (percent: number) => void) =>
    new Promise<string>((resolve, reject) => {
      // Reported before upload returns. It counts only because the hook adds its entries before it
      // begins uploading; otherwise no entry would have that id yet.
      onProgress(40);
      ends[file.name] = (failure) => (failure ? reject(failure) : resolve(`/${file.name}`));
    });
  const { result } = renderHook(() => usePendingFiles(upload));
  const shown = () => result.current.files.map(({ file, status, stored }) => [file.name, status, stored]);
  // Not awaited: the promise settles only when the uploads end, which happens further down.
  const add = (...names: string[]) => void result.current.add(names.map((name) => new File([], name)));
  act(() => add('a', 'b'));
  act(() => add('c'));
  expect(result.current.files[0]).toMatchObject({ status: 'uploading', progress: 40 });
  // This is "b", still uploading. Its later success finds no entry with its id and changes
  // nothing.
  act(() => result.current.remove(result.current.files[1]!.id));
  await act(async () => {
    ends.a!();
    ends.b!();
    ends.c!(new Error('refused'));
  });
  // "c" keeps its place after "a" and has nothing stored.
  expect(shown()).toEqual([
    ['a', 'ready', '/a'],
    ['c', 'error', undefined],
  ]);
});
