import { SendHorizontal, X } from 'lucide-react';
import type { RefObject } from 'react';
import { IconButton } from '@/components/ui/IconButton';
import { Pressable } from '@/components/ui/Pressable';
import { Spinner } from '@/components/ui/Spinner';
import type { Commenter, ReplyTarget } from '@/services/news/writeComments';
import { CommenterPhoto } from './CommenterPhoto';

type CommentInputProps = {
  ref: RefObject<HTMLTextAreaElement | null>;
  reader: Commenter;
  text: string;
  setText: (text: string) => void;
  target: ReplyTarget | null;
  setTarget: (target: null) => void;
  isSending: boolean;
  send: () => void;
};

const LONGEST = 300;

export const CommentInput = ({
  ref,
  reader,
  text,
  setText,
  target,
  setTarget,
  isSending,
  send,
}: CommentInputProps) => (
  <div className="mt-7 rounded-card border border-line bg-card p-3 shadow-card focus-within:border-blue-500">
    {target && (
      <p className="mb-2 flex items-center gap-2 rounded-xl bg-blue-50 py-1 pr-1 pl-3.5 text-[13px]/5 dark:bg-blue-500/12">
        <span className="min-w-0 flex-1">
          <b>@{target.name}</b> kişisine yanıt veriyorsunuz...
        </span>
        <IconButton icon={X} label="Yanıtı bırak" size="sm" round onClick={() => setTarget(null)} />
      </p>
    )}
    <div className="flex items-end gap-2.5">
      <span className="mb-1">
        <CommenterPhoto {...reader} size={36} />
      </span>
      <textarea
        ref={ref}
        aria-label="Yorum"
        rows={1}
        maxLength={LONGEST}
        value={text}
        readOnly={isSending} // what came now would go with the sent text
        onChange={(event) => setText(event.target.value)}
        placeholder="Fikrini paylaş, tartışmaya katıl..."
        className="field-sizing-content max-h-40 min-h-11 min-w-0 flex-1 resize-none bg-transparent py-2.5 text-body outline-none placeholder:truncate max-md:placeholder:text-[13px] placeholder:text-ink-hint"
      />
      <Pressable
        aria-label="Gönder"
        disabled={!text.trim()}
        busy={isSending}
        onClick={send}
        className="press grid size-11 shrink-0 place-items-center rounded-full bg-blue-600 text-white disabled:bg-surface-hover disabled:text-ink-muted"
      >
        {isSending ? <Spinner /> : <SendHorizontal aria-hidden className="size-5" />}
      </Pressable>
    </div>
  </div>
);
