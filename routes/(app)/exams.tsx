export { ExamsScreen as default } from '@/components/exams/ExamsScreen';
