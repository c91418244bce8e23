import { SeaDrawing } from './SeaDrawing';

/** Two signal flags that talk to each other. */
export const ChatDrawing = () => (
  <SeaDrawing>
    <path fill="none" stroke="var(--sea-line)" strokeWidth={4} d="M120 30v88" />
    <path fill="#2563eb" d="M112 36H66q-12 0-12 12v30q0 12 12 12h6l-4 14 18-14h26z" />
    <path fill="#f97316" d="M128 50h38q11 0 11 11v24q0 11-11 11h-5l5 13-18-13h-20z" />
    <path fill="none" stroke="#fff" strokeWidth={7} d="M72 63zm14 0zm14 0z" />
    <path fill="none" stroke="#fff" strokeWidth={4.5} d="M140 73h26" />
    <path fill="none" stroke="#fff" strokeWidth={4.5} d="M140 84h16" opacity={0.8} />
    <path fill="#ea580c" d="m120 28 16 6-16 7z" />
    <path fill="var(--sea-paper)" d="M56 114h128c-5 17-14 28-24 36H80c-10-8-19-19-24-36" />
    <path fill="var(--sea-shade)" d="M56 114h128l-2 7H58z" />
  </SeaDrawing>
);
