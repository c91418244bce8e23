/*
 * Shows the files and pictures of a message, either as one large picture or as a list of tiles.
 * Both forms get their opening and closing from useLightbox, so each picture keeps its own state.
 * A picture opens inside the app, while any other file is handed to openExternal.
 */
import { FileText, ImageOff } from 'lucide-react';
import { memo, useState } from 'react';
import { onDemand } from '@/components/ui/onDemand';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import { Picture } from '@/components/ui/Picture';
import { Pressable } from '@/components/ui/Pressable';
import { openExternal } from '@/services/openExternal';
import { attachmentName } from './attachmentName';
import type { MessageAttachment } from './extractMessageLinks';

const ImageLightbox = onDemand<{ url: string; onClose: () => void }>(() => import('./ImageLightbox'));

/** One picture alone is shown large; everything else as tiles, two a row where there is room. */
export const MessageAttachments = memo(({ attachments }: { attachments: readonly MessageAttachment[] }) => {
  const images = attachments.filter(({ isImage }) => isImage);
  const files = attachments.filter(({ isImage }) => !isImage);
  if (attachments.length === 0) return null;
  if (images.length === 1 && files.length === 0) return <MessageImage {...images[0]!} />;
  // Pictures come first and each group keeps its order: a.pdf, b.jpg, c.jpg is shown as b, c, a.
  // The wider limit fits exactly two tiles: 236 + 6 for the gap + 236 = 478 px.
  return (
    <ul className="mt-2 flex max-w-[236px] flex-wrap gap-1.5 min-[700px]:max-w-[478px]">
      {[...images, ...files].map((attachment, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one file may be named twice
        <AttachmentTile key={index} attachment={attachment} />
      ))}
    </ul>
  );
});

/**
 * The lightbox is mounted only while open, which is what ImageLightbox relies on to close. Calling
 * close twice does no harm, since it sets false both times.
 */
function useLightbox(url: string) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useOverlay({ open: isOpen, onClose: close });
  return { open: () => setOpen(true), lightbox: isOpen && <ImageLightbox url={url} onClose={close} /> };
}

/**
 * The lightbox is a sibling of the button and not its child. React passes events from a portal up
 * to the component's parents, so inside the button the closing click would also reach onClick and
 * open it again.
 */
function MessageImage(image: MessageAttachment) {
  const { open, lightbox } = useLightbox(image.url);
  return (
    <>
      <Pressable
        aria-label={attachmentName(image).name}
        onClick={open}
        className="press mt-2 grid size-[236px] place-items-center overflow-hidden rounded-[14px] bg-slate-900 text-slate-300"
      >
        <Picture
          src={image.url}
          className="size-full object-cover"
          fallback={<ImageOff aria-hidden className="size-7" />}
        />
      </Pressable>
      {lightbox}
    </>
  );
}

function AttachmentTile({ attachment }: { attachment: MessageAttachment }) {
  const { url, isImage } = attachment;
  const { name, kind } = attachmentName(attachment);
  // Called for files as well, because hooks may not depend on a condition; a file's press never
  // uses open.
  const { open, lightbox } = useLightbox(url);
  // For a picture this is the fallback handed to Picture. A file passes no src, so its glyph is
  // all there is to show.
  const Glyph = isImage ? ImageOff : FileText;
  return (
    <li>
      <Pressable
        onClick={isImage ? open : () => openExternal(url)}
        className="press flex w-[236px] items-center gap-2.5 rounded-xl border border-line bg-card p-2 text-left text-ink hover:bg-surface-hover"
      >
        <span className="grid size-9.5 shrink-0 place-items-center overflow-hidden rounded-lg bg-blue-100/80 text-blue-700 dark:bg-blue-500/15 dark:text-blue-300">
          <Picture
            src={isImage ? url : undefined}
            className="size-full object-cover"
            fallback={<Glyph aria-hidden className="size-5" />}
          />
        </span>
        <span className="min-w-0 flex-1">
          <span className="block truncate font-medium text-[13.5px]/5">{name}</span>
          <span className="block text-[11.5px]/4 text-ink-sub">{kind}</span>
        </span>
      </Pressable>
      {lightbox}
    </li>
  );
}
