export { initializeAchievements as initializeGamification } from './initializeAchievements';
