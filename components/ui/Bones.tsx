type BonesProps = {
  count: number;
  /** Of each: its height and, where they differ from the usual 8 px, its corners. */
  className?: string;
};

/** Equal blocks on their way; lay them out as what comes. */
export const Bones = ({ count, className = '' }: BonesProps) =>
  Array.from({ length: count }, (_, bone) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: equal blocks that never move
    <div key={bone} className={`shimmer ${className}`} />
  ));
