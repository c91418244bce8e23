import { tx } from '@/i18n/tx';
import { playTime } from '@/utils/text/playTime';
import { COMPOSER_LOOKS, type ComposerLook } from './looks';

type RecordingBoxProps = { look: ComposerLook; seconds: number };

/** In the field's place while the microphone runs: as high as that, so that nothing jumps. */
export const RecordingBox = ({ look, seconds }: RecordingBoxProps) => (
  <div className={`flex min-w-0 flex-1 items-center gap-3 px-5 ${COMPOSER_LOOKS[look].box}`}>
    <i className="size-2.5 shrink-0 animate-pulse rounded-full bg-red-600" />
    <b className="text-[15px] text-red-700 tabular-nums dark:text-red-400">{playTime(seconds)}</b>
    <span role="status" className="truncate text-ink-sub text-sm">
      {tx('Kayıt yapılıyor...')}
    </span>
  </div>
);
