export { InterviewScreen as default } from '@/components/jobs/interview/InterviewScreen';
