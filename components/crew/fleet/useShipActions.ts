import { useRef, useState } from 'react';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { tx } from '@/i18n/tx';
import { useIsShown } from '@/router';
import { failureText } from '@/services/logging/failureText';
import { askInBox, tellInBox } from '@/services/messageBox';
import type { Ship } from '@/services/ships/ship';

const services = () =>
  Promise.all([
    import('@/services/ships/shipPhoto'),
    import('@/services/ships/shipStore'),
    import('@/services/ships/propagateShipPhotoToJobs'),
  ]);

type WithShip = Awaited<ReturnType<typeof import('@/services/ships/deleteShip').countWithShip>>;

/** Names all that goes with the ship. The crew stays on board of another ship of the same name. */
function questionBefore(shipName: string, { hasNamesake, called, posts, applicants, interviews }: WithShip) {
  const lines = [
    hasNamesake
      ? tx(
          '"{shipName}" gemisini silmek istediğinize emin misiniz? Aynı adlı bir geminiz daha var; personel onda kalır.',
          { shipName },
        )
      : tx('"{shipName}" gemisini silmek istediğinize emin misiniz? Gemideki personel izne çıkarılacaktır.', {
          shipName,
        }),
  ];
  if (called) lines.push(tx('Göreve çağrılan {n} kişinin çağrısı geri alınır.', { n: called }));
  if (posts) lines.push('', tx('Geminin {posts} ilanı da silinecek.', { posts }));
  if (applicants) lines.push(tx('Bu ilanlara {applicants} kişi başvurdu.', { applicants }));
  if (interviews) lines.push(tx('Süren {n} görüşme "Teklifler" altında kalır.', { n: interviews }));
  return lines;
}

/** What the small buttons of a ship's card do. */
export function useShipActions() {
  const companyUid = useCompanyUid();
  const isShown = useIsShown();
  const [refreshingId, setRefreshingId] = useState<string>();
  const isRefreshing = useRef(false);
  const [deletingId, setDeletingId] = useState<string>();

  async function findPhoto({ id, imo = '', name }: Ship): Promise<string> {
    const [{ fetchShipPhoto }, { setShipPhoto }, { propagateShipPhotoToJobs }] = await services();
    const { photoUrl, error } = await fetchShipPhoto(imo, name);
    if (!photoUrl) return error || tx('Bu gemiye ait fotoğraf bulunamadı.');
    await setShipPhoto(id, photoUrl);
    await propagateShipPhotoToJobs(companyUid, id, photoUrl);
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
    if (deletingId) return;
    setDeletingId(id);
    try {
      const service = await import('@/services/ships/deleteShip');
      let found: WithShip;
      do {
        found = await service.countWithShip(companyUid, id);
        if (!isShown() || !askInBox(...questionBefore(name, found))) return;
      } while (!(await service.deleteShip(companyUid, id, found)));
      tellInBox(
        found.hasNamesake
          ? tx('"{shipName}" silindi.', { shipName: name })
          : tx('"{shipName}" silindi, personeli izne çıkarıldı ve ilgili ilanlar kaldırıldı.', {
              shipName: name,
            }),
      );
    } catch (error) {
      tellInBox(tx('Silme işlemi sırasında hata: {hata}', { hata: failureText(error) }));
    } finally {
      setDeletingId(undefined);
    }
  }

  return { refreshingId, deletingId, refreshShipPhoto, deleteShip };
}
