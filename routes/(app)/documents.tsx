export { DocumentsScreen as default } from '@/components/documents/wallet/DocumentsScreen';
