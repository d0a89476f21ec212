import { later } from '@/components/states/later';

/** Few visits get to hear a car, so the dialog and its waves are loaded when it first opens. */
export const ReadOut = later(() => import('./VoiceModal').then((m) => m.VoiceModal), null);
