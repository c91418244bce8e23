export { DocumentTrackerScreen as default } from '@/components/documents/tracker/DocumentTrackerScreen';
