export { ChessGameScreen as default } from '@/components/chess/game/ChessGameScreen';
