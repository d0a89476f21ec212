import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';

import { Colors } from '@/theme';

import { UIFABButton } from './UIFABButton';

interface FloatingButtonsProps {
  /** From the top. */
  buttons: {
    icon: ComponentProps<typeof Ionicons>['name'];
    /** For screen readers. */
    label: string;
    loading?: boolean;
    onPress: () => void;
  }[];
}

/** Round buttons one above the other, over the live chat's bubble. The page's end needs `endSpaceWith` that many. */
export const FloatingButtons = ({ buttons }: FloatingButtonsProps) =>
  buttons.map(({ icon, label, ...button }, index) => (
    <UIFABButton
      key={label}
      {...button}
      aria-label={label}
      icon={<Ionicons name={icon} size={26} color={Colors.white} />}
      others={buttons.length - 1 - index}
    />
  ));
