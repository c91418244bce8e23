/*
 * Fixed text that tells which paper the uploader expects and in what kinds of file; it takes no
 * props and keeps no state.
 */
import { tx } from '@/i18n/tx';

/**
 * Each text is itself the key for its translation, so even a small correction here needs the same
 * change there.
 */
export const ParticularsIntro = () => (
  <section className="rounded-2xl bg-surface-hover px-4 py-4 md:px-5">
    <h3 className="font-semibold text-[15px]/5">{tx('Ships Particulars Nedir?')}</h3>
    <p className="mt-1 max-w-[92ch] font-normal text-ink-sub text-section">
      {tx(
        'Ships Particulars (Gemi Özellikleri), bir geminin IMO numarası, boyutları, tonajı, makine gücü ve inşaat bilgilerini içeren resmi teknik belgedir. Bu belgeyi PDF veya fotoğraf olarak yükleyin; AI tüm alanları otomatik olarak dolduracaktır.',
      )}
    </p>
    <p className="mt-2.5 flex flex-wrap gap-x-5 gap-y-1 font-medium text-section">
      <span>{tx('📄 PDF')}</span>
      <span>{tx('🖼 Resim (JPG/PNG)')}</span>
      <span>{tx('🚢 Birden fazla gemi')}</span>
    </p>
  </section>
);
