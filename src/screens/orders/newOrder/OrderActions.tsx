/*
 * Offers the order's documents for download and two ways to get help. The downloads and their
 * loading flags come from useOrderDocuments, one flag for each document, so one button can be busy
 * while the other isn't. An auction's order has no bill of sale button.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { Section } from '@/components/page/Section';
import { openLiveChat, openWebPage } from '@/shell/navigation';
import { Colors } from '@/theme';

import { styles } from './NewOrder.styles';
import type { OrderSide } from './OrderDetails';
import { useOrderDocuments } from './useOrderDocuments';

/** The order's papers, and whom to ask. */
export function OrderActions(side: OrderSide) {
  const { downloadInvoice, downloadBos, invoiceLoading, bosLoading } = useOrderDocuments(side);
  return (
    <Section title="Order Actions" style={styles.card}>
      <ButtonPair>
        <Action text="Invoice" icon="receipt" loading={invoiceLoading} onPress={downloadInvoice} />
        {side.details.order.Item.type !== 'auction' && (
          <Action text="Bill of Sale" icon="document-text" loading={bosLoading} onPress={downloadBos} />
        )}
      </ButtonPair>
      <ButtonPair>
        <Action text="Chat" icon="chatbubbles" onPress={openLiveChat} />
        <Action text="Help" icon="help-circle" onPress={() => openWebPage('faq', 'Help')} />
      </ButtonPair>
    </Section>
  );
}

/**
 * Text, loading and onPress keep the types of UIButton, and the icon takes only names that
 * Ionicons knows.
 */
interface ActionProps extends Pick<ComponentProps<typeof UIButton>, 'text' | 'loading' | 'onPress'> {
  icon: ComponentProps<typeof Ionicons>['name'];
}

/**
 * Size and icon come after the spread, so every action looks the same whatever is passed in.
 */
const Action = ({ icon, ...button }: ActionProps) => (
  <UIButton {...button} size="large" icon={<Ionicons name={icon} size={18} color={Colors.white} />} />
);
