/*
 * Shows a file being uploaded as a blue bubble on the right, where it reports progress in words
 * and with a bar. It holds no state: each new `progress` in the item redraws it. A photo also gets
 * its local preview with the percentage on top, a document is named by its file name, and other
 * kinds by the words `lineOf` has for them.
 */
import { tx } from '@/i18n/tx';
import type { MessageKind } from '@/services/messaging/chatMessage';
import { lineOf } from '../quoteWords';

export type UploadingItem = {
  id: string;
  /**
   * 'image' adds the preview and 'document' shows `name`; the bubble does not print `name` for
   * other kinds.
   */
  type: MessageKind;
  name: string;
  /** 0 to 100. */
  progress: number;
  /** Of a photo. */
  localUri?: string;
};

/** A file on its way: the veil lifts at the end. */
export function UploadProgressBubble({ item: { type, name, progress, localUri } }: { item: UploadingItem }) {
  // At 40 the photo reads %40 and the bar is 40% wide. At 100 the number turns into a tick and the
  // status says that the message is being sent, as the upload's end is not yet the end of the
  // sending.
  const isUnderWay = progress < 100;
  return (
    <div className="flex justify-end px-4 pt-4">
      <div className="max-w-[75%] overflow-hidden rounded-[18px] bg-blue-600 p-1 text-white">
        {type === 'image' && (
          <span className="relative grid size-50 max-w-full place-items-center overflow-hidden rounded-[14px]">
            <img src={localUri} alt="" className="absolute inset-0 size-full object-cover" />
            <span className="absolute inset-0 bg-slate-950/55" />
            <b aria-hidden className="relative font-extrabold text-[26px] tabular-nums">
              {isUnderWay ? `%${progress}` : '✓'}
            </b>
          </span>
        )}
        <div className="min-w-44 px-2.5 pt-2 pb-1.5">
          <p className="wrap-break-word line-clamp-2 font-semibold text-[13px]/4.5">
            {type === 'document' ? `📄 ${name}` : lineOf({ type })}
          </p>
          <div className="mt-1.5 h-[3px] overflow-hidden rounded-full bg-white/30">
            <div
              className="h-full bg-white transition-[width] duration-150"
              style={{ width: `${progress}%` }}
            />
          </div>
          <p role="status" className="mt-1.5 text-[11.5px]/4 text-blue-50">
            {isUnderWay ? tx('Yükleniyor %{progress}', { progress }) : tx('Gönderiliyor...')}
          </p>
        </div>
      </div>
    </div>
  );
}
