export { TournamentScreen as default } from '@/components/chess/tournament/TournamentScreen';
