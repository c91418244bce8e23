type SkeletonProps = {
  /** Pixels, or a percentage as text. */
  width?: number | `${number}%`;
  height?: number;
  circle?: boolean;
};

const radiusOf = ({ width, height, circle }: Required<SkeletonProps>) =>
  circle ? (typeof width === 'number' ? width : height) / 2 : 8;

/** One block in the place of content that is still loading. */
export function Skeleton({ width = '100%', height = 16, circle = false }: SkeletonProps) {
  return (
    <div
      aria-busy="true"
      className="shimmer shrink-0 dark:bg-neutral-900"
      style={{ width, height, borderRadius: radiusOf({ width, height, circle }) }}
    />
  );
}
