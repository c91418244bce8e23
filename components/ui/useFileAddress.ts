import { useEffect, useState } from 'react';

/** An address under which a chosen file can be shown; that of a stored one is its own. */
export function useFileAddress(file: Blob | string | null | undefined): string | undefined {
  const [made, setMade] = useState<string>();
  useEffect(() => {
    if (!(file instanceof Blob)) return;
    const address = URL.createObjectURL(file);
    setMade(address);
    return () => {
      setMade(undefined);
      URL.revokeObjectURL(address);
    };
  }, [file]);
  return typeof file === 'string' ? file : made;
}
