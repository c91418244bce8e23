export { FleetAnalyticsScreen as default } from '@/components/crew/analytics/FleetAnalyticsScreen';
