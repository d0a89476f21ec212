import type { ReactNode } from 'react';
import { Modal } from 'react-native';

export interface LayerProps {
  /** What screen readers call it. */
  'aria-label': string;
  /** How it opens. It always vanishes at once. */
  animationType?: 'none' | 'fade' | 'slide';
  /** Answers a phone's Back, the Escape key and VoiceOver's gesture for leaving. */
  onRequestClose?: () => void;
  /** By which a browser knows what a field has opened. */
  id?: string;
  testID?: string;
  children?: ReactNode;
}

/** Lies over the whole app for as long as it's mounted. */
export const Layer = (props: LayerProps) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent {...props} />
);
