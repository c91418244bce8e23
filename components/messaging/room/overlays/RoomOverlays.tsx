/*
 * Draws whichever overlay the room has on: the message menu, a photo, a place, or the picker for a
 * place to send. The parent owns `overlay` and clears it through onClose; this component keeps
 * only the last chosen place. Menu actions go straight to the ChatRoom, except replying, which is
 * handed back to the parent, and deleting for everyone, which may first ask for confirmation as
 * the room's rules say.
 */
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useLastGiven } from '@/components/core/useLastGiven';
import { onDemand } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import { askInBox } from '@/services/messageBox';
import type { ChatRoom, ShownMessage } from '@/services/messaging/ChatRoom';
import type { Coords } from '@/services/messaging/chatMessage';
import { quietly } from '@/utils/quietly';
import type { RoomRules } from '../roomRules';
import type { Send } from '../useSharing';
import type { ImageViewerProps } from './ImageViewer';
import type { LocationPickerProps } from './LocationPicker';
import type { LocationViewerProps } from './LocationViewer';
import { MessageMenu, usePreloadedMenu } from './MessageMenu';

export type Overlay =
  | { kind: 'menu'; message: ShownMessage }
  | { kind: 'photo'; address: string }
  | { kind: 'place'; coords: Coords }
  | { kind: 'choosePlace' };

/** İstanbul. */
const START: Coords = { lat: 41.0082, lng: 28.9784 };

/**
 * The import() calls sit inside functions, so evaluating this module loads none of the three; the
 * imports of their props above are types only.
 */
const ImageViewer = onDemand<ImageViewerProps>(() => import('./ImageViewer'));
const LocationViewer = onDemand<LocationViewerProps>(() => import('./LocationViewer'));
const LocationPicker = onDemand<LocationPickerProps>(() => import('./LocationPicker'));

type RoomOverlaysProps = {
  overlay: Overlay | null;
  onClose: () => void;
  room: ChatRoom;
  rules: RoomRules;
  isOwn: (message: ShownMessage) => boolean;
  onReply: (message: ShownMessage) => void;
  begin: () => Send;
};

/** What lies over a room: one at a time. */
export function RoomOverlays({ overlay, onClose, room, rules, isOwn, onReply, begin }: RoomOverlaysProps) {
  usePreloadedMenu();
  const { showAlert } = useAlert();
  // Kept here because the picker is unmounted whenever another overlay or none is on. The next
  // opening then starts from the last chosen place, and from START before any choice.
  const [place, setPlace] = useState(START);
  // The menu is rendered while there is a message, but its open flag follows overlay.kind. A
  // message that outlasts the overlay therefore keeps the menu mounted with open false.
  const message = useLastGiven(overlay?.kind === 'menu' ? overlay.message : null);
  const me = room.me.uid;

  // With 'box' the answer comes from askInBox, with no rule nothing is asked and the result is
  // true, and what is left, 'dialog', goes through showAlert. Only an answer of exactly true
  // counts as consent there.
  const mayDelete = async () => {
    const message = tx('Bu mesaj herkesten silinecek. Devam edilsin mi?');
    if (rules.deletion === 'box') return askInBox(message);
    if (!rules.deletion) return true;
    const title = tx('Herkesten Sil');
    const words = { title, message, confirmText: tx('Sil'), cancelText: tx('Vazgeç') };
    return (await showAlert({ type: 'confirm', ...words })) === true;
  };
  const deleteForEveryone = async (id: string) => {
    if (await mayDelete()) await room.deleteForEveryone(id);
  };
  return (
    <>
      {message && (
        <MessageMenu
          open={overlay?.kind === 'menu'}
          onClose={onClose}
          given={Object.entries(message.reactions ?? {}).flatMap(([emoji, people]) =>
            people[me] ? emoji : [],
          )}
          onReact={(emoji) => void room.react(message.id, emoji)}
          onReply={() => onReply(message)}
          onCopy={
            (message.type ?? 'text') === 'text'
              ? () => void navigator.clipboard.writeText(message.text).catch(quietly)
              : undefined
          }
          onHide={() => void room.hide(message.id)}
          onDelete={isOwn(message) ? () => void deleteForEveryone(message.id) : undefined}
        />
      )}
      {overlay?.kind === 'photo' && (
        <ImageViewer open onClose={onClose} address={overlay.address} isPlain={rules.hasPlainPhotos} />
      )}
      {overlay?.kind === 'place' && <LocationViewer open onClose={onClose} coords={overlay.coords} />}
      {overlay?.kind === 'choosePlace' && (
        <LocationPicker
          open
          onClose={onClose}
          rules={rules.places}
          start={place}
          onChoose={setPlace}
          begin={begin}
        />
      )}
    </>
  );
}
