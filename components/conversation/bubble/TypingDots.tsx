import '../conversation.css';

type TypingDotsProps = { color?: string; dotSize?: number; dotCount?: number };

export const TypingDots = ({ color = '#94a3b8', dotSize = 7, dotCount = 3 }: TypingDotsProps) => (
  <span aria-hidden className="flex gap-1 opacity-70">
    {Array.from({ length: dotCount }, (_, dot) => (
      <i
        // biome-ignore lint/suspicious/noArrayIndexKey: the dots are all the same
        key={dot}
        className="typing-dot rounded-full"
        style={{ width: dotSize, height: dotSize, backgroundColor: color, animationDelay: `${160 * dot}ms` }}
      />
    ))}
  </span>
);
