import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { QuestionStage } from './QuestionStage';

const recognisers: Recogniser[] = [];
class Recogniser extends EventTarget {
  constructor() {
    super();
    recognisers.push(this);
  }
  start() {}
  stop() {}
  abort() {}
  /** All phrases so far: some browsers send the earlier ones again. */
  hear(...phrases: string[]) {
    const results = phrases.map((transcript) => Object.assign([{ transcript }], { isFinal: true }));
    act(() => void this.dispatchEvent(Object.assign(new Event('result'), { results })));
  }
}
afterEach(() => vi.unstubAllGlobals());

const submitted = vi.fn();
function Question() {
  const [answer, setAnswer] = useState('');
  return (
    <QuestionStage
      question={{ question: 'Yangın çıktı. Ne yaparsınız?', type: 'situational' }}
      {...{ number: 1, count: 5, language: 'tr', isEvaluating: false }}
      answer={answer}
      onAnswer={setAnswer}
      onSubmit={() => submitted(answer)}
    />
  );
}
const ask = () => render(<Question />);

test('what is said joins what is typed, until the answer is sent', async () => {
  vi.stubGlobal('SpeechRecognition', Recogniser);
  ask();
  const field = screen.getByRole<HTMLTextAreaElement>('textbox');
  await userEvent.type(field, ' Merhaba');
  await userEvent.click(screen.getByRole('button', { name: '🎤 Sesli Cevap' }));
  await screen.findByRole('button', { name: /Dinliyor/ });
  const [speech] = recognisers;
  expect(speech).toMatchObject({ lang: 'tr-TR', continuous: true, interimResults: false });
  speech!.hear('alarm veririm');
  speech!.hear('alarm veririm', '', ' sonra');
  await userEvent.type(field, ' koşarım');
  expect(field.value).toBe(' Merhaba alarm veririm sonra koşarım');

  await userEvent.click(screen.getByRole('button', { name: /Sonraki Soru/ }));
  expect(submitted).toHaveBeenCalledWith(' Merhaba alarm veririm sonra koşarım');
  speech!.hear('alarm veririm', '', ' sonra', 'geç kaldım');
  expect(field.value).not.toContain('geç kaldım');
  screen.getByRole('button', { name: '🎤 Sesli Cevap' });
});

test('where nothing can listen, the voice button does nothing', async () => {
  ask();
  await userEvent.click(screen.getByRole('button', { name: '🎤 Sesli Cevap' }));
  screen.getByRole('button', { name: '🎤 Sesli Cevap', pressed: false });
});
