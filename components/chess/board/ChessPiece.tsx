import { rem } from '@/components/ui/theme/rem';
import { PIECES, type PieceCode } from './pieces';

/** `size` in pixels. */
export const ChessPiece = ({ code, size }: { code: PieceCode; size: number }) => (
  <svg
    viewBox="0 0 45 45"
    aria-hidden="true"
    className="block"
    style={{ width: rem(size), height: rem(size) }}
  >
    {PIECES[code]}
  </svg>
);
