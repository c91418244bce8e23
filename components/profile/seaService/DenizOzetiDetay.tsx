import { onDemand } from '@/components/ui/onDemand';
import type { SeaServiceAccount } from '@/utils/profile/denizOzetiHesapla';
import type { DenizBolumu } from './DenizOzetiSeridi';
import type { SeaServiceSheetProps } from './SeaServiceSheet';

const SeaServiceSheet = onDemand<SeaServiceSheetProps>(() => import('./SeaServiceSheet'));

type DenizOzetiDetayProps = {
  userData: SeaServiceAccount | null | undefined;
  /** Null closes it. Leave it mounted, so that it can also move out. */
  bolum: DenizBolumu | null;
  onClose: () => void;
};

/** The contracts or the certificates that companies see. */
export const DenizOzetiDetay = ({ bolum, ...rest }: DenizOzetiDetayProps) => (
  <SeaServiceSheet open={bolum !== null} bolum={bolum} {...rest} />
);
