export { StandAloneExam as default } from '@/components/exams/StandAloneExam';
