import { useEffect, useRef } from 'react';
import { aktifDil, dilGecerli } from '@/i18n/aktifDil';
import { dilDegistir, dilSunucuyaYaz } from '@/services/account/dilDegistir';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { quietly } from '@/utils/quietly';

/** Keeps seafarers in Turkish, and notes on company and staff accounts the language they work in. */
export function useDilBekcisi(uid: string | undefined, role: string | undefined, dil: unknown) {
  const hasWritten = useRef(false);
  useEffect(() => {
    if (!uid || !role) return;
    if (!isCompanyRole(role)) {
      if (aktifDil() !== 'tr') dilDegistir('tr').catch(quietly);
      return;
    }
    const noted = dilGecerli(dil) ? dil : 'tr';
    if (noted === aktifDil() || hasWritten.current) return;
    hasWritten.current = true;
    void dilSunucuyaYaz(uid, aktifDil());
  }, [uid, role, dil]);
}
