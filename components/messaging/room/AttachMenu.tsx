/*
 * Draws the panel for sharing things in a chat room. The rules decide which kinds of share are
 * offered and whether papers from the reader's profile appear. A kind only calls its handler from
 * `onChoose`, whereas a paper is turned into a message here and handed to `send`.
 */
import { Camera, FileText, Image, MapPin } from 'lucide-react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useAuthData } from '@/components/core/useAuth';
import { Pressable } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/theme/tones';
import { tx, txk } from '@/i18n/tx';
import type { ChatRoom } from '@/services/messaging/ChatRoom';
import type { MessageContent } from '@/services/messaging/sendChatMessage';
import { type ProfilePaper, paperMessage, profilePapers } from './profilePapers';
import type { RoomRules, ShareKind } from './roomRules';

type AttachMenuProps = {
  room: ChatRoom;
  rules: RoomRules;
  /**
   * Needs a handler for each kind, also for those that a room's rules do not offer.
   */
  onChoose: Record<ShareKind, () => void>;
  send: (content: MessageContent) => void;
};

/**
 * The table is built once, when the module loads, so it holds the words untranslated; `Choice`
 * translates them at each drawing.
 */
const CHOICES: Record<ShareKind, { icon: Icon; colour: string; label: string }> = {
  paper: { icon: FileText, colour: 'bg-indigo-600', label: txk('Belge') },
  camera: { icon: Camera, colour: 'bg-rose-600', label: txk('Kamera') },
  photo: { icon: Image, colour: 'bg-purple-600', label: txk('Galeri') },
  place: { icon: MapPin, colour: 'bg-green-700', label: txk('Konum') },
};
const HEADING = 'px-1 font-bold text-[11px]/4 text-ink-sub tracking-[.08em]';

/** What can be sent besides words: files, a place, papers of one's own profile. */
export function AttachMenu({ room, rules, onChoose, send }: AttachMenuProps) {
  const { userData } = useAuthData();
  const { showAlert } = useAlert();
  // Goes to the two paper helpers in opposite senses: with the inbox look, `profilePapers`
  // receives false and `paperMessage` true.
  const isBeside = rules.look === 'inbox';
  // A kind of thread that the rules do not list gives an empty list, which hides the heading along
  // with the papers.
  const papers = rules.sharesProfileIn.includes(room.thread.kind)
    ? profilePapers(userData?.documents, !isBeside)
    : [];
  // Whether a paper can be sent shows only when it is chosen: one that yields no content stays in
  // the list and leads to the alert, and nothing is sent.
  const share = (paper: ProfilePaper) => {
    // Made out under `uploaderUid`, which the room keeps for its own reader.
    const content = paperMessage(paper, room.me.uploaderUid, isBeside);
    if (content) return send(content);
    void showAlert({
      type: 'error',
      title: tx('Belge Hatası'),
      message: tx('Bu belgenin geçerli bir dosyası bulunamadı.'),
    });
  };
  return (
    <>
      <h2 className={`mb-3 ${HEADING}`}>{tx('PAYLAŞ')}</h2>
      <div className="grid auto-cols-fr grid-flow-col">
        {rules.shares.map((kind) => (
          <Choice key={kind} kind={kind} onClick={onChoose[kind]} />
        ))}
      </div>
      {papers.length > 0 && (
        <>
          <h3 className={`mt-3 mb-2.5 border-line border-t pt-3.5 ${HEADING}`}>
            {tx('PROFİLİMDEN BELGE PAYLAŞ')}
          </h3>
          <div className="scroll-x -mx-4 gap-2 px-4">
            {papers.map((paper) => (
              <Pressable
                key={paper.id}
                onClick={() => share(paper)}
                className="press flex h-20 w-25 shrink-0 flex-col justify-between rounded-xl bg-surface-hover p-2.5 text-left"
              >
                <FileText aria-hidden className="size-4.5 text-blue-600 dark:text-blue-400" />
                <span className="line-clamp-2 font-medium text-[11.5px]/[15px]">{paper.label}</span>
              </Pressable>
            ))}
          </div>
        </>
      )}
    </>
  );
}

function Choice({ kind, onClick }: { kind: ShareKind; onClick: () => void }) {
  // Renamed with a capital because JSX takes a lowercase tag for an HTML element, not a component.
  const { icon: Glyph, colour, label } = CHOICES[kind];
  return (
    <Pressable onClick={onClick} className="press grid justify-items-center gap-1.5 rounded-2xl py-1">
      <span className={`grid size-13 place-items-center rounded-full text-white ${colour}`}>
        <Glyph aria-hidden className="size-5.5" />
      </span>
      <span className="font-medium text-[13px]/5">{tx(label)}</span>
    </Pressable>
  );
}
