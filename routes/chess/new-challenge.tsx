export { NewChallengeScreen as default } from '@/components/chess/challenge/NewChallengeScreen';
