export type ChatKind = 'application' | 'support' | 'direct';
export type ChatSide = 'candidate' | 'company';
export type Coords = { lat: number; lng: number };
export type MessageKind = 'text' | 'image' | 'document' | 'audio' | 'location';

/** An attachment: a file of the chat, a paper of the sender's profile, or a link. */
export type StoredAttachment = {
  /** Of the stored file. */
  path?: string;
  docOwnerUid?: string;
  docId?: string;
  url?: string;
  name: string;
  type: string;
};

/** What a reply quotes, as it stood then. */
export type QuotedMessage = {
  messageId: string;
  text: string;
  type: MessageKind;
  senderType: ChatSide;
  senderId: string;
};

type People = Record<string, true>;

/** `chats/{kind}/{chat}/messages/{id}` in the realtime tree. */
export type ChatMessage = {
  text: string;
  /** Staff write under their company's id. */
  senderId: string;
  senderType?: ChatSide;
  /** A message without one is a text. */
  type?: MessageKind;
  coords?: Coords;
  documentData?: StoredAttachment;
  /** Seconds. */
  audioDuration?: number;
  replyTo?: QuotedMessage;
  /** Milliseconds; the server's time. */
  createdAt?: number;
  readBy?: People;
  /** Who has hidden it for themselves. */
  deletedFor?: People;
  deletedForEveryone?: true;
  reactions?: Record<string, People>;
  /** A picture's address, of older messages. */
  imageUrl?: string;
};

/** What a sender gives; the rest comes with time. */
export type NewMessage = Omit<
  ChatMessage,
  'createdAt' | 'readBy' | 'deletedFor' | 'deletedForEveryone' | 'reactions' | 'imageUrl'
>;
export type ReceivedMessage = ChatMessage & { id: string };
