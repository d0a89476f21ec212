import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { openCarList } from '@/shell/openCarList';

import { CardFrame, type CardProps } from './CardFrame';
import { styles } from './cards.styles';

interface SystemMessageProps extends Omit<CardProps, 'index'> {
  /** Where else it leads. */
  links?: ReactNode;
}

/** Stands below the message that accepts a price; nobody has sent it. */
export const SystemMessage = ({ message, chat, links }: SystemMessageProps) => (
  <CardFrame
    message={message}
    chat={chat}
    fromSystem
    sender="vantrel System"
    title="Offer Accepted"
    icon="checkmark-circle"
  >
    <Text style={styles.strong}>Offer has been Accepted</Text>
    <View style={styles.buttons}>
      <UIButton text="View Similar Listing" size="small" onPress={() => openCarList({}, 'SearchScreen')} />
      {links}
    </View>
  </CardFrame>
);
