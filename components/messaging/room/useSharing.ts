/*
 * Takes a photo, document or voice clip from choice to sent message. Each way in first passes
 * mayUpload, then goes through upload, which shows the item in `uploads`, stores the file and
 * sends a message pointing to it. Size limits, shrinking and the wording of failures come from the
 * room's FileRules. A failed upload can be repeated with the same file for as long as the user
 * agrees.
 */
import { useRef, useState } from 'react';
import type { VoiceClip } from '@/components/conversation/voice/useVoiceRecorder';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useAuthData } from '@/components/core/useAuth';
import { usePreload } from '@/components/ui/onDemand';
import { tx, txk } from '@/i18n/tx';
import { askInBox, tellInBox } from '@/services/messageBox';
import type { ChatRoom } from '@/services/messaging/ChatRoom';
import type { MessageContent } from '@/services/messaging/sendChatMessage';
import { giveUploadConsent } from '@/services/messaging/uploadConsent';
import { pickFile } from '@/services/pickFile';
import { nextStamp } from '@/utils/nextStamp';
import { quietly } from '@/utils/quietly';
import type { UploadingItem } from './attachment/UploadProgressBubble';
import type { FileRules } from './roomRules';

const MB = 1024 * 1024;
/** A photo that is sent as it is has to be one that browsers everywhere show. */
const SHOWN_EVERYWHERE = 'image/jpeg,image/png,image/webp,image/gif,image/avif,image/heic,image/heif';
const PHOTO = { maxWidth: 1200, quality: 0.78 };
/**
 * The hook below and pickPhoto share this one loader; a module already imported is not loaded
 * again.
 */
const PICTURES = { preload: () => import('@/services/pictures/toWebp') };

export type Send = (content: MessageContent) => void;

type FileKind = 'image' | 'document' | 'audio';
/** As they are stored; readers see them in their language. */
const TEXTS: Record<FileKind, string> = {
  image: txk('📷 Fotoğraf'),
  document: txk('📄 Belge'),
  audio: txk('🎵 Ses mesajı'),
};

const isGif = ({ name, type }: File) => type === 'image/gif' || /\.gif$/i.test(name);
/**
 * Goes by MIME type alone, so a file with an empty type has no kind. The pattern also matches
 * Office types containing 'officedocument', spreadsheets included; 'text/plain' gives undefined.
 * Audio is never returned.
 */
const kindOf = ({ type }: File): FileKind | undefined => {
  if (type.startsWith('image/')) return 'image';
  return type === 'application/pdf' || /word|document/.test(type) ? 'document' : undefined;
};

/** Photos, documents and voice on their way into a chat. */
export function useSharing(
  room: ChatRoom,
  rules: FileRules,
  /** Called when a file is on its way; the result sends its message. */
  begin: () => Send,
) {
  usePreload(PICTURES);
  const { userData } = useAuthData();
  const { showAlert } = useAlert();
  // Remembers the consent at once, so a second file does not ask again before userData carries it.
  const hasAgreed = useRef(false);
  const [uploads, setUploads] = useState<readonly UploadingItem[]>([]);

  const tell = (title: string, message: string) => showAlert({ type: 'error', title, message });
  const fail = ({ title, text }: FileRules['uploadFailed']) =>
    title ? void tell(tx(title), tx(text)) : tellInBox(tx(text));
  /** After a failed upload. Whoever has to choose or record it again may have nothing to choose any more. */
  const goesOnTrying = async () => {
    const { title, text } = rules.uploadFailed;
    // A failure without a title belongs to the browser's box, here as in `fail`; one with a title
    // is asked in an alert.
    if (!title) return askInBox(tx(text), tx('Tekrar denensin mi?'));
    const words = {
      title: tx(title),
      message: tx(text),
      confirmText: tx('Tekrar Dene'),
      cancelText: tx('Vazgeç'),
    };
    return (await showAlert({ type: 'warning', ...words })) === true;
  };

  async function mayUpload(): Promise<boolean> {
    if (!rules.asksConsent || hasAgreed.current || userData?.chatUploadConsentAt) return true;
    const answer = await showAlert({
      type: 'confirm',
      title: tx('Dosya Paylaşımı Hakkında'),
      message: tx(
        'Sohbet üzerinden paylaştığınız fotoğraf ve belgeler güvenli sunucularda şifreli olarak saklanır ve 3 ay sonra otomatik silinir. Devam ederek bu uygulamayı kabul etmiş sayılırsınız.',
      ),
      confirmText: tx('Anladım, Devam Et'),
      cancelText: tx('Vazgeç'),
    });
    if (answer !== true) return false;
    hasAgreed.current = true;
    // Not awaited: the upload does not wait for the consent to be stored.
    void giveUploadConsent(room.me.uploaderUid);
    return true;
  }

  /** Whether it is on its way to the other side. */
  async function upload(
    type: FileKind,
    file: File,
    audioDuration?: number,
    send = begin(),
  ): Promise<boolean> {
    // By now `send` is fixed: its default calls begin() as the upload starts, not when it ends. A
    // retry passes the same `send` on, so begin() runs once per file.
    const id = `upload_${nextStamp()}`;
    // Only photos get a local preview. The URL holds the file in memory until it is revoked in the
    // finally block, and a retry makes a new one.
    const localUri = type === 'image' ? URL.createObjectURL(file) : undefined;
    setUploads((all) => [...all, { id, type, name: file.name, progress: 0, localUri }]);
    // Uses the updater form and matches by id, since several uploads can run side by side and must
    // not overwrite each other's progress.
    const onProgress = (progress: number) =>
      setUploads((all) => all.map((item) => (item.id === id ? { ...item, progress } : item)));
    try {
      // Loaded inside the try, so a module that fails to load is handled like a failed upload.
      const { ekYukle } = await import('@/services/messaging/ekYukle');
      const { uploaderUid } = room.me;
      const documentData = await ekYukle(room.thread, uploaderUid, file, file.name, file.type, onProgress);
      const text = type === 'document' && rules.showsNames ? file.name : TEXTS[type];
      // Compared with undefined, so a duration of 0 is still sent.
      send({ text, type, documentData, ...(audioDuration !== undefined && { audioDuration }) });
      return true;
    } catch (error) {
      // Asked below, when it no longer looks as if it were on its way.
      quietly(error);
    } finally {
      // Runs after success and failure alike, and before the question below, so the item is gone
      // while the user decides.
      setUploads((all) => all.filter((item) => item.id !== id));
      if (localUri) URL.revokeObjectURL(localUri);
    }
    // Calls itself until an attempt succeeds or the user declines, which gives false.
    return (await goesOnTrying()) && upload(type, file, audioDuration, send);
  }

  return {
    uploads,
    async pickPhoto() {
      if (!(await mayUpload())) return;
      const picked = await pickFile(rules.shrinksPhotos ? 'image/*' : SHOWN_EVERYWHERE);
      if (!picked) return;
      // Measured on the chosen file, before any shrinking. 25 allows up to 26,214,400 bytes, that
      // size included; rooms without `largest` skip the test.
      if (rules.largest && picked.size > rules.largest.photo * MB)
        return void tell(tx('Dosya Çok Büyük'), tx("Görsel 25 MB'dan büyük olamaz."));
      if (!rules.shrinksPhotos) return void upload('image', picked);
      // GIFs bypass toWebp. The file is wrapped anew because isGif also accepts one by its name
      // alone, and upload passes on file.type.
      if (isGif(picked)) return void upload('image', new File([picked], picked.name, { type: 'image/gif' }));
      // A failed import and a failed conversion both end as null, and so in photoFailed.
      const photo = await PICTURES.preload()
        .then(({ toWebp }) => toWebp(picked, PHOTO))
        .catch(() => null);
      if (!photo) return fail(rules.photoFailed);
      await upload('image', photo);
    },
    async pickPaper() {
      if (!(await mayUpload())) return;
      const paper = await pickFile(rules.papers);
      if (!paper) return;
      if (rules.largest && paper.size > rules.largest.paper * MB)
        return void tell(tx('Dosya Çok Büyük'), tx("Dosya 15 MB'dan büyük olamaz."));
      // A chosen file can have an empty type; it then counts as PDF, and the new File carries that
      // type into the upload.
      const type = paper.type || 'application/pdf';
      await upload('document', new File([paper], paper.name, { type }));
    },
    /** As it is, whatever its size. */
    async drop(file: File | undefined) {
      if (!(await mayUpload()) || !file) return;
      // A file of no known kind is dropped without a word.
      const kind = kindOf(file);
      if (kind) await upload(kind, file);
    },
    // Gives true only once the message has been handed to `send`; refused consent or a declined
    // retry gives false.
    sendClip: async ({ file, seconds }: VoiceClip) => (await mayUpload()) && upload('audio', file, seconds),
  };
}
