export { RootLayout as default } from '@/components/core/RootLayout';
