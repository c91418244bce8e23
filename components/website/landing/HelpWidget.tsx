/*
 * Shows a round button in the corner that opens a small question-and-answer window. A click on a
 * question passes its pair of text keys to `ask`, which translates both and appends them to the
 * conversation, and the log draws that list from top to bottom. No request is sent: the answers
 * are texts of the page itself. The open state and the conversation are separate, so closing the
 * window hides the exchanges but keeps them for the next opening.
 */
import { MessageCircle, X } from 'lucide-react';
import { useState } from 'react';
import { useText } from './useText';

/**
 * These are text keys, not sentences. `as const` keeps them as literal types, so `text` can check
 * them, and the element type serves as the parameter type of `ask`.
 */
const QUESTIONS = [
  { question: 'faq2_q', answer: 'faq2_a' },
  { question: 'faq3_q', answer: 'faq3_a' },
  { question: 'faq4_q', answer: 'faq4_a' },
  { question: 'faq5_q', answer: 'faq5_a' },
] as const;

/**
 * Holds finished sentences, unlike QUESTIONS, which holds keys of the same field names.
 */
type Exchange = { question: string; answer: string };

/**
 * Shared by the cross in the window's header and by the round button while the window is open, so
 * two buttons carry this name at once. It stays Turkish in both languages.
 */
const CLOSE = 'Yardım penceresini kapat';

/** Four questions with one answer each. What was asked stays as it was, also after a change of language. */
export function HelpWidget() {
  const text = useText();
  const [isOpen, setIsOpen] = useState(false);
  // Lives in HelpWidget and not in the window, because the window is unmounted on closing and
  // would take its state with it.
  const [conversation, setConversation] = useState<Exchange[]>([]);
  // Translates at the moment of the click. Asked in Turkish and, after a switch, again in English,
  // one question leaves two entries with different wording. Repeats are kept as well. Storing the
  // keys instead would make old entries change language with the page.
  const ask = ({ question, answer }: (typeof QUESTIONS)[number]) =>
    setConversation([...conversation, { question: text(question), answer: text(answer) }]);
  // New entries go to the end and none is removed or moved, which is what makes the array index a
  // stable key in the log. The question buttons are translated on each render, so they follow a
  // switch while the log above them does not.
  return (
    <div className="landing-corner fixed right-6 z-20 flex flex-col items-end gap-4">
      {isOpen && (
        <section
          aria-label={text('chat_title')}
          className="landing-help flex w-80 max-w-[calc(100vw-48px)] flex-col overflow-y-auto rounded-3xl border border-white/14 bg-[#0a1623] shadow-panel"
        >
          <header className="flex shrink-0 items-center gap-3 bg-blue-600 p-4">
            <MessageCircle aria-hidden className="size-6" />
            <p className="flex-1">
              <b className="block">{text('chat_title')}</b>
              <span className="flex items-center gap-1.5 text-blue-50 text-caption">
                <span className="size-2 rounded-full bg-emerald-300" />
                Online
              </span>
            </p>
            <button
              type="button"
              aria-label={CLOSE}
              onClick={() => setIsOpen(false)}
              className="press touch grid size-9 place-items-center rounded-full hover:bg-white/15"
            >
              <X aria-hidden className="size-5" />
            </button>
          </header>
          <div
            role="log"
            className="grid max-h-72 min-h-20 gap-2.5 overflow-y-auto overscroll-contain p-4 text-sm"
          >
            <p className="mr-6 w-fit rounded-2xl rounded-tl-md bg-white/10 px-3.5 py-2.5">
              {text('chat_welcome')}
            </p>
            {conversation.map(({ question, answer }, at) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the conversation only grows
              <div key={at} className="grid gap-2.5">
                <p className="ml-6 w-fit justify-self-end rounded-2xl rounded-tr-md bg-blue-600 px-3.5 py-2.5">
                  {question}
                </p>
                <p className="mr-6 w-fit rounded-2xl rounded-tl-md bg-white/10 px-3.5 py-2.5">{answer}</p>
              </div>
            ))}
          </div>
          <div className="grid shrink-0 gap-1.5 border-white/10 border-t p-3">
            {QUESTIONS.map((entry) => (
              <button
                key={entry.question}
                type="button"
                onClick={() => ask(entry)}
                className="press min-h-11 rounded-xl border border-white/12 px-3.5 py-2 text-left font-medium text-section text-sky-100 hover:bg-white/8"
              >
                {text(entry.question)}
              </button>
            ))}
          </div>
        </section>
      )}
      <button
        type="button"
        aria-label={isOpen ? CLOSE : 'Yardım penceresini aç'}
        aria-expanded={isOpen}
        onClick={() => setIsOpen(!isOpen)}
        className="landing-help-toggle relative grid size-14 place-items-center rounded-full bg-blue-600 text-white"
      >
        {isOpen ? <X aria-hidden className="size-6" /> : <MessageCircle aria-hidden className="size-6" />}
      </button>
    </div>
  );
}
