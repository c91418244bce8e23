/*
 * Draws the company area as an `AreaFrame` with its defaults.
 */
import { AreaFrame } from './navigation/AreaFrame';

export function CompanyArea() {
  return <AreaFrame />;
}
