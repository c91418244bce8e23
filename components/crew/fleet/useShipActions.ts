import { useRef, useState } from 'react';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { tx } from '@/i18n/tx';
import { failureText } from '@/services/logging/failureText';
import { askInBox, tellInBox } from '@/services/messageBox';
import type { Ship } from '@/services/ships/ship';

const services = () =>
  Promise.all([
    import('@/services/ships/shipPhoto'),
    import('@/services/ships/shipStore'),
    import('@/services/ships/propagateShipPhotoToJobs'),
  ]);

/** What the small buttons of a ship's card do. */
export function useShipActions() {
  const companyUid = useCompanyUid();
  const [refreshingId, setRefreshingId] = useState<string>();
  const isRefreshing = useRef(false);
  const [deletingId, setDeletingId] = useState<string>();

  async function findPhoto({ id, imo = '', name }: Ship): Promise<string> {
    const [{ fetchShipPhoto }, { setShipPhoto }, { propagateShipPhotoToJobs }] = await services();
    const { photoUrl, error } = await fetchShipPhoto(imo, name);
    if (!photoUrl) return error || tx('Bu gemiye ait fotoğraf bulunamadı.');
    await setShipPhoto(id, photoUrl);
    await propagateShipPhotoToJobs(companyUid, id, name, photoUrl);
    return tx('Fotoğraf güncellendi ✅');
  }

  /** One card at a time. */
  async function refreshShipPhoto(ship: Ship) {
    if (isRefreshing.current) return;
    isRefreshing.current = true;
    setRefreshingId(ship.id);
    const outcome = await findPhoto(ship).catch((error) => failureText(error, tx('Fotoğraf çekilemedi.')));
    isRefreshing.current = false;
    setRefreshingId(undefined);
    tellInBox(outcome);
  }

  async function deleteShip({ id, name = '' }: Ship) {
    const question =
      '"{shipName}" gemisini silmek istediğinize emin misiniz? Gemideki personel izne çıkarılacaktır.';
    if (!askInBox(tx(question, { shipName: name }))) return;
    setDeletingId(id);
    try {
      const service = await import('@/services/ships/deleteShip');
      await service.deleteShip(companyUid, { id, name });
    } catch (error) {
      return tellInBox(tx('Silme işlemi sırasında hata: {hata}', { hata: failureText(error) }));
    } finally {
      setDeletingId(undefined);
    }
    tellInBox(
      tx('"{shipName}" silindi, personeli izne çıkarıldı ve ilgili ilanlar kaldırıldı.', { shipName: name }),
    );
  }

  return { refreshingId, deletingId, refreshShipPhoto, deleteShip };
}
