/** Fingers drag by themselves. */
export {};
