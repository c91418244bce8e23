import { useState } from 'react';

/** The last value that was one: what a sheet goes on to show while it moves out. */
export function useLastGiven<Value>(value: Value | null | undefined): Value | null | undefined {
  const [last, setLast] = useState(value);
  if (value != null && value !== last) setLast(value);
  return value ?? last;
}
