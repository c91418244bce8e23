export { CareerScreen as default } from '@/components/career/CareerScreen';
