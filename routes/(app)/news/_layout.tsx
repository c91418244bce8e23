export { Stack as default } from '@/router';
