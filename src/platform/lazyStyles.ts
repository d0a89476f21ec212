/** Phones take styles as they are: only browsers have anything to put off. */
export {};
