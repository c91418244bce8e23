export { CertificatesPage as default } from '@/components/website/certificates/CertificatesPage';
