/*
 * Asks which piece a pawn becomes. A press on one of the four choices hands its letter to
 * onSelect, and closing the frame in another way calls onCancel. The panel does not hide itself:
 * it stays until the caller changes `visible`.
 */
import { Dialog } from '@base-ui/react/dialog';
import { ChessPiece } from '@/components/chess/board/ChessPiece';
import type { PieceCode } from '@/components/chess/board/pieces';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import { Pressable } from '@/components/ui/Pressable';
import { tx, txk } from '@/i18n/tx';
import type { Colour } from '@/utils/chess/chessRules';
import type { PromotionPiece } from '@/utils/chess/pressSquare';

/**
 * The letters are lower case, as onSelect expects them. For the picture the letter is raised and
 * put behind the colour: 'w' and 'n' make 'wN'. Labels are only marked for translation here and
 * translated when drawn.
 */
const CHOICES = [
  { piece: 'q', label: txk('Vezir') },
  { piece: 'r', label: txk('Kale') },
  { piece: 'b', label: txk('Fil') },
  { piece: 'n', label: txk('At') },
] as const;

export type PromotionDialogProps = {
  visible: boolean;
  color: Colour;
  onSelect: (piece: PromotionPiece) => void;
  onCancel: () => void;
};

/**
 * The default export is what the dynamic import in PromotionDialog picks up.
 */
export default function PromotionPanel({ visible, color, onSelect, onCancel }: PromotionDialogProps) {
  return (
    <DialogFrame open={visible} onClose={onCancel} className="max-w-[384px] rounded-3xl p-6 text-center">
      <Dialog.Title className="text-h3">{tx('Piyon Terfisi')}</Dialog.Title>
      <div className="mt-5 grid grid-cols-4 gap-2 cramped:grid-cols-2">
        {CHOICES.map(({ piece, label }) => (
          <Pressable
            key={piece}
            onClick={() => onSelect(piece)}
            className="press flex flex-col items-center gap-2 rounded-2xl border border-line py-3 font-semibold text-[13px] hover:bg-surface-hover"
          >
            <span className="forced-color-adjust-none grid size-14 place-items-center rounded-xl bg-[#b58863]">
              <ChessPiece code={`${color}${piece.toUpperCase()}` as PieceCode} size={48} />
            </span>
            {tx(label)}
          </Pressable>
        ))}
      </div>
    </DialogFrame>
  );
}
