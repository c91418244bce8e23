export { AchievementsScreen as default } from '@/components/gamification/AchievementsScreen';
