/**
 * A port for a server that a test starts again. The system gives ports from 32768 up to anybody who asks, so one of
 * those might be taken by the time of the restart.
 */
export const restartablePort = () => 22_000 + Math.floor(Math.random() * 10_000);
