import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { Section } from '@/components/page/Section';
import { openLiveChat, openWebPage } from '@/shell/navigation';
import { Colors } from '@/theme';

import { styles } from './NewOrder.styles';
import type { OrderSide } from './OrderDetails';

export function OrderActions({ details, isSeller }: OrderSide) {
  return (
    <Section title="Order Actions" style={styles.card}>
      <ButtonPair>
        <Action text="Chat" icon="chatbubbles" onPress={openLiveChat} />
        <Action text="Help" icon="help-circle" onPress={() => openWebPage('faq', 'Help')} />
      </ButtonPair>
    </Section>
  );
}

interface ActionProps extends Pick<ComponentProps<typeof UIButton>, 'text' | 'loading' | 'onPress'> {
  icon: ComponentProps<typeof Ionicons>['name'];
}

const Action = ({ icon, ...button }: ActionProps) => (
  <UIButton {...button} size="large" icon={<Ionicons name={icon} size={18} color={Colors.white} />} />
);
