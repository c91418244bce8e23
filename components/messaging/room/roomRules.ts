import type { RoomLook } from '@/components/conversation/bubble/Stamp';
import { ROOM_RULE, type ScrollRule } from '@/components/conversation/thread/scrollRule';
import { fineBars, waveformBars } from '@/components/conversation/voice/waveform';
import { txk } from '@/i18n/tx';
import type { ChatRoomOptions } from '@/services/messaging/ChatRoom';
import type { ChatKind } from '@/services/messaging/chatMessage';
import { MESSAGE_PREVIEWS } from '@/utils/messaging/messagePreview';

export type ShareKind = 'paper' | 'camera' | 'photo' | 'place';
/** Without a title it stands in the browser's own box. */
type Failure = { title?: string; text: string };

export type FileRules = {
  /** Files are kept for a while only; the sender agrees to that once. */
  asksConsent: boolean;
  /** What the file chooser offers as documents. */
  papers: string;
  /** Megabytes. */
  largest?: { photo: number; paper: number };
  shrinksPhotos: boolean;
  /** A document's own name is its text. */
  showsNames: boolean;
  /** Where the sender sees how far a file is: in the thread, above the field, or only that it is under way. */
  progress: 'bubble' | 'bar' | 'button';
  uploadFailed: Failure;
  photoFailed: Failure;
};

export type PlaceRules = {
  /** A place opens in the room, or on a map service's page. */
  opens: 'here' | 'outside';
  /** Leads to the reader's own position, and sends it at once where it has a text. */
  own: { label: string; text?: string };
  startsAtOwn: boolean;
  tellsFailure: boolean;
  send: { label: string; text: string };
  hasZoomButtons: boolean;
};

/** Who a message's writer is called where it is quoted; a kind without a word takes the name of the other side. */
export type OtherWords = Partial<Record<ChatKind, string>>;

/** What tells the rooms apart; the rest is the same everywhere. */
export type RoomRules = ChatRoomOptions & {
  look: RoomLook;
  icons: 80 | 24;
  scroll: ScrollRule;
  marksUnread: boolean;
  canUnfriend: boolean;
  /** In an application's chat all that was written for the company counts as its own. */
  ownsItsSide?: boolean;
  /** A file answers the chosen message, as a text does. */
  answersWithFiles: boolean;
  recordsVoice: boolean;
  voiceBars: (id: string) => readonly number[];
  longest: number;
  /** A photo is only looked at, without coming nearer. */
  hasPlainPhotos?: boolean;
  shares: readonly ShareKind[];
  /** Where papers of the own profile can be shared. */
  sharesProfileIn: readonly ChatKind[];
  field: string;
  /** None: by the writer's side. */
  quoted?: OtherWords;
  answered?: OtherWords;
  files: FileRules;
  places: PlaceRules;
  /** What has to be confirmed before a message is taken from everybody. */
  deletion?: 'dialog' | 'box';
};

const WORD_PAPERS =
  'application/pdf,application/msword,application/vnd.openxmlformats-officedocument.wordprocessingml.document';
const OWN_PLACE = { label: txk('Anlık Konumum'), text: txk('Güncel Konum') };
const CHOSEN_PLACE = { label: txk('Bu Konumu Gönder'), text: txk('Seçili Konum') };

const full: RoomRules = {
  ...{ look: 'room', icons: 80, scroll: ROOM_RULE, marksUnread: true },
  ...{ preview: MESSAGE_PREVIEWS.full, typingDelay: 300, field: txk('Mesaj yazın...'), longest: 20_000 },
  ...{ canUnfriend: true, answersWithFiles: true },
  ...{ recordsVoice: true, voiceBars: waveformBars },
  shares: ['paper', 'camera', 'photo', 'place'],
  sharesProfileIn: ['application'],
  files: {
    ...{ asksConsent: true, papers: WORD_PAPERS, largest: { photo: 25, paper: 15 } },
    ...{ shrinksPhotos: true, showsNames: false, progress: 'bubble' },
    uploadFailed: { title: txk('Yükleme Hatası'), text: txk('Dosya yüklenemedi. Lütfen tekrar deneyin.') },
    photoFailed: { title: txk('Görsel Hatası'), text: txk('Görsel işlenemedi.') },
  },
  places: {
    ...{ opens: 'here', own: OWN_PLACE, send: CHOSEN_PLACE },
    ...{ startsAtOwn: true, tellsFailure: true, hasZoomButtons: false },
  },
  deletion: 'dialog',
};

/** The rooms beside the two inboxes. */
const company: RoomRules = {
  ...full,
  ...{ look: 'inbox', icons: 24, marksUnread: false },
  ...{ preview: MESSAGE_PREVIEWS.company, typingDelay: 0, field: txk('Mesajınızı yazın...'), longest: 1000 },
  ...{ canUnfriend: false, ownsItsSide: true, sharesProfileIn: [] },
  quoted: { application: txk('Aday'), direct: txk('Aday') },
  answered: { application: txk('Aday'), direct: txk('Aday') },
  files: {
    ...{ ...full.files, asksConsent: false, progress: 'button' },
    uploadFailed: { title: txk('Hata'), text: txk('Dosya yüklenemedi.') },
    photoFailed: { title: txk('Hata'), text: txk('Görsel işlenemedi.') },
  },
  places: { ...full.places, opens: 'outside', tellsFailure: false },
  deletion: 'box',
};

/** Seafarers read Turkish only: what no other room says has no translation. */
const UPLOAD_FAILED = { text: 'Yükleme başarısız oldu.' };

const seafarer: RoomRules = {
  ...company,
  icons: 80,
  scroll: { atEnd: 80, follows: 0, holds: 2, counts: false },
  ...{ preview: MESSAGE_PREVIEWS.seafarer, field: 'Mesaj yaz...' },
  ...{ canUnfriend: true, ownsItsSide: false, answersWithFiles: false },
  ...{ recordsVoice: false, voiceBars: fineBars, hasPlainPhotos: true },
  shares: ['photo', 'paper', 'place'],
  sharesProfileIn: ['application', 'direct', 'support'],
  quoted: { application: 'Şirket' },
  answered: {},
  files: {
    ...{ asksConsent: false, papers: '.pdf,.doc,.docx,.xls,.xlsx,.ppt,.pptx,.txt' },
    ...{ shrinksPhotos: false, showsNames: true, progress: 'bar' },
    ...{ uploadFailed: UPLOAD_FAILED, photoFailed: UPLOAD_FAILED },
  },
  places: {
    ...{ opens: 'outside', own: { label: 'Anlık Konum' }, startsAtOwn: false, tellsFailure: false },
    ...{ send: { label: 'Gönder', text: 'Konum paylaşıldı' }, hasZoomButtons: true },
  },
  deletion: undefined,
};

export const ROOM_RULES = { full, company, seafarer };
