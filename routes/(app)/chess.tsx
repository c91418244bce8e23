export { ChessLobbyScreen as default } from '@/components/chess/lobby/ChessLobbyScreen';
