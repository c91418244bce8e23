export { CreateTournamentScreen as default } from '@/components/chess/tournament/CreateTournamentScreen';
