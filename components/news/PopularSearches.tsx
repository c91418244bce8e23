/*
 * Offers a few fixed search words as chips and hands the pressed one to onChoose; it keeps no
 * state of its own.
 */
import { Chip } from '@/components/ui/Chip';

/**
 * Each text is the React key too, so no two may be equal.
 */
const POPULAR = ['Gemi Kazası', 'Süveyş Kanalı', 'Navlun', 'Çevre'];

export const PopularSearches = ({ onChoose }: { onChoose: (text: string) => void }) => (
  <section className="mb-5">
    <h2 className="font-bold text-body">Popüler Aramalar</h2>
    <div className="mt-3 flex flex-wrap gap-2">
      {POPULAR.map((text) => (
        <Chip key={text} onClick={() => onChoose(text)}>
          {text}
        </Chip>
      ))}
    </div>
  </section>
);
