/** What a visitor writes on the contact page, as typed. */
export type ContactMessage = {
  name: string;
  email: string;
  phone: string;
  subject: string;
  message: string;
  photo: File | null;
};

export const EMPTY_MESSAGE: ContactMessage = {
  name: '',
  email: '',
  phone: '',
  subject: '',
  message: '',
  photo: null,
};

const LARGEST_PHOTO = 10 * 1024 * 1024;
/** What the backend takes: nothing that a browser would run, as it would a drawing in SVG. */
const PHOTO = /^image\/(jpe?g|png|webp|gif|avif|hei[cf])$/;
const SHORTEST_TEXT = 10;

export const isFilledIn = ({ name, email, phone, message }: ContactMessage) =>
  Boolean(name && email && phone && message);

type MessageFault = {
  /** In the visitor's words. */
  box: string;
  fields: readonly (keyof ContactMessage)[];
};

/** What keeps a message from being sent. */
export function messageFault({ message, email }: ContactMessage): MessageFault | undefined {
  // Counted like the backend's rules do: an emoji is one character.
  if ([...message.trim()].length < SHORTEST_TEXT)
    return { box: 'Mesajınız en az 10 karakter olmalıdır.', fields: ['message'] };
  if (!(email.includes('@') && email.includes('.')))
    return { box: 'Geçerli bir e-posta adresi giriniz.', fields: ['email'] };
}

export function photoFault({ type, size }: File): string | undefined {
  if (!PHOTO.test(type)) return 'Bu dosya türü desteklenmiyor.';
  if (size > LARGEST_PHOTO) return 'Seçilen fotoğraf 10 MB boyutundan büyük olamaz.';
}
