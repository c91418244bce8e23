export { CompanyTournamentsScreen as default } from '@/components/chess/tournament/CompanyTournamentsScreen';
