export { TalentPoolScreen as default } from '@/components/recruiting/talent/TalentPoolScreen';
