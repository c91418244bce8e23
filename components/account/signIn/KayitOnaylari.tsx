/*
 * Shows two check boxes with a paragraph of legal links between them. Nothing is stored here: both
 * values come from the caller, and each change goes straight back through its setter. The
 * sentences carry names in braces, such as `{kvkk}`, and the object beside them supplies the link
 * for each name. A click on a link ends in `metniAc`, not in a page load.
 */
import type { ReactNode } from 'react';
import { CheckBox } from '@/components/ui/fields/CheckBox';
import { tx } from '@/i18n/tx';
import { txj } from '@/i18n/txj';

/**
 * Each value comes with its own setter, so the two consents can change independently of each
 * other.
 */
type KayitOnaylariProps = {
  sartlarKabul: boolean;
  setSartlarKabul: (kabul: boolean) => void;
  analitikIzni: boolean;
  setAnalitikIzni: (izin: boolean) => void;
  /** Opens a legal page by its path. */
  metniAc: (path: string) => void;
  /** Smaller boxes. */
  kompakt?: boolean;
};

/** The terms, which must be accepted, and the analytics, which need not be. */
export function KayitOnaylari({
  sartlarKabul,
  setSartlarKabul,
  analitikIzni,
  setAnalitikIzni,
  metniAc,
  kompakt = false,
}: KayitOnaylariProps) {
  // Binds every link to the same `metniAc`, so that a sentence has to name only the path and the
  // words.
  const link = (path: string, text: string) => (
    <LegalLink path={path} open={metniAc}>
      {text}
    </LegalLink>
  );
  return (
    <div className="space-y-3">
      <CheckBox
        name="acceptsTerms"
        tone="ocean"
        compact={kompakt}
        checked={sartlarKabul}
        onChange={setSartlarKabul}
      >
        {txj("{sartlar}'nı okudum ve kabul ediyorum.", {
          sartlar: link('/kullanim-sartlari', tx('Kullanım Şartları')),
        })}
      </CheckBox>
      <p className={`text-section font-normal text-ink-sub ${kompakt ? 'pl-8' : 'pl-[34px]'}`}>
        {txj("Kişisel verilerinizin nasıl işlendiği {kvkk}, {gizlilik} ve {cerez}'nda açıklanmıştır.", {
          kvkk: link('/kvkk', tx('KVKK Aydınlatma Metni')),
          gizlilik: link('/gizlilik', tx('Gizlilik Politikası')),
          cerez: link('/cerez-politikasi', tx('Çerez Politikası')),
        })}
      </p>
      <CheckBox tone="ocean" compact={kompakt} checked={analitikIzni} onChange={setAnalitikIzni}>
        {tx(
          'İsteğe bağlı: Uygulamayı geliştirebilmemiz için kullanım istatistiklerimin (Google Analytics) toplanmasına izin veriyorum.',
        )}
      </CheckBox>
    </div>
  );
}

type LegalLinkProps = { path: string; open: (path: string) => void; children: ReactNode };

const LegalLink = ({ path, open, children }: LegalLinkProps) => (
  <a
    href={path} // written at build time, when nobody knows where the page will be served
    onClick={(event) => {
      // Without this the browser would follow `href` and load another page, and what is typed in
      // the form around it, held in memory, would be lost.
      event.preventDefault();
      open(path);
    }}
    className="font-semibold text-sky-700 underline decoration-sky-700/30 underline-offset-2 dark:text-sky-400 dark:decoration-sky-400/40"
  >
    {children}
  </a>
);
