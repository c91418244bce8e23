/** A file or picture that came with a message, or that an answer names. */
export type MessageAttachment = {
  /** May be empty. */
  label: string;
  url: string;
  isImage: boolean;
};

const LINK = /(!?)\[([^\]]*)\]\((https?:\/\/[^\s)]+)\)/g;
const IMAGE_ADDRESS = /\.(?:jpe?g|png|gif|webp)(?:\?|$)/i;
const IMAGE_LABEL = /görsel|resim|image|picture/i;

/** Files travel within a message's text, as links in markdown. */
export function extractMessageLinks(text: string): { text: string; attachments: MessageAttachment[] } {
  const attachments: MessageAttachment[] = [];
  const rest = text.replace(LINK, (_link, mark: string, label: string, url: string) => {
    const isImage = mark !== '' || IMAGE_ADDRESS.test(url) || IMAGE_LABEL.test(label);
    attachments.push({ label, url, isImage });
    return '';
  });
  return { text: rest.replaceAll('📎', '').trim(), attachments };
}
