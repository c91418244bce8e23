import { memo } from 'react';

/** How an assistant's plain text looks. */
export const BODY_TEXT = 'font-medium text-[14px]/5 text-[#171717] dark:text-[#e2e8f0]';

const BOLD_RUN = /\*\*(.*?)\*\*/g;
const BRAND = /(keldo)/i;

type FormattedTextProps = { text: string; className?: string };

/** Plain text that knows bold runs only; the brand's name stands out in it. */
export const FormattedText = memo(
  ({ text, className = '' }: FormattedTextProps) =>
    text && (
      <p className={`select-text whitespace-pre-wrap break-words ${className}`}>
        {text.split(BOLD_RUN).map((piece, index) =>
          index % 2 ? (
            // biome-ignore lint/suspicious/noArrayIndexKey: pieces of one text
            <b key={index} className="font-bold">
              {highlightBrand(piece)}
            </b>
          ) : (
            highlightBrand(piece)
          ),
        )}
      </p>
    ),
);

const highlightBrand = (text: string) =>
  text.split(BRAND).map((piece, index) =>
    index % 2 ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: pieces of one text
      <b key={index} className="font-bold text-[#f97316]">
        {piece}
      </b>
    ) : (
      piece
    ),
  );
