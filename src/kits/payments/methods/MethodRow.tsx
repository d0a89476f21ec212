import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { Text, View } from 'react-native';

import { UICheckbox } from '@/components/fields/UICheckbox';
import { StatusTag } from '@/components/page/StatusTag';
import { Colors } from '@/theme';

import { styles } from './MethodRow.styles';

interface MethodRowProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  name: string;
  detail?: string;
  ticked?: boolean;
  /** Gives the row a tick box. */
  onTick?: () => void;
  /** Stands at the right end. */
  children?: ReactNode;
}

/** A bank account or a card that is ready to pay with. */
export const MethodRow = ({ icon, name, detail, ticked = false, onTick, children }: MethodRowProps) => (
  <View style={[styles.row, ticked && styles.chosen]}>
    {onTick && (
      <UICheckbox aria-label={name} checked={ticked} containerStyle={styles.tick} onPress={onTick} />
    )}
    <View style={styles.disc}>
      <Ionicons name={icon} size={22} color={Colors.primary_Color} />
    </View>
    <View style={styles.texts}>
      <Text style={styles.name}>{name}</Text>
      {detail !== undefined && <Text style={styles.detail}>{detail}</Text>}
      <StatusTag text="Connected" icon="checkmark" style={styles.tag} />
    </View>
    {children}
  </View>
);
