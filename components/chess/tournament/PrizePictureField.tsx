/*
 * Lets the user pick a prize picture and previews it. The file goes up through onChange and comes
 * back as picture, from which the preview's address is made.
 */
import { ImagePlus } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { useFileAddress } from '@/components/ui/useFileAddress';
import { tellInBox } from '@/services/messageBox';
import { pickFile } from '@/services/pickFile';
import { toWideJpeg } from '@/services/pictures/toWideJpeg';
import { PrizeImage } from './PrizeImage';

type PrizePictureFieldProps = { picture: Blob | null; onChange: (picture: Blob) => void };

export function PrizePictureField({ picture, onChange }: PrizePictureFieldProps) {
  const address = useFileAddress(picture);
  const choose = async () => {
    try {
      const file = await pickFile('image/*');
      // If the conversion to JPEG fails, the file is passed on as picked, so that failure never
      // reaches the message below. Picking nothing keeps the present picture.
      if (file) onChange(await toWideJpeg(file).catch(() => file));
    } catch {
      tellInBox('Hata', 'Görsel seçilemedi.');
    }
  };
  return (
    <div>
      <Button tone="plain" icon={ImagePlus} className="min-h-12 w-full" onClick={choose}>
        {picture ? 'Görseli Değiştir' : 'Ödül Görseli Ekle (opsiyonel)'}
      </Button>
      {address && <PrizeImage uri={address} />}
    </div>
  );
}
