import { uuid } from 'expo-modules-core';

/** A text that nobody can guess and that never comes again. */
export const randomId = () => uuid.v4();
