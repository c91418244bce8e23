export { FleetScreen as default } from '@/components/crew/fleet/FleetScreen';
