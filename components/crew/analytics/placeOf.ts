import { tx } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';

/** Rank and ship in one line. */
export const placeOf = ({ rank, vessel }: CrewMember) => `${tx(rank) || '-'} • ${vessel || tx('İzinde')}`;
