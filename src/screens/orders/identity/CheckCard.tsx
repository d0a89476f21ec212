import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AADHAAR_CARD } from '@/assets';
import { UIButton } from '@/components/buttons/UIButton';
import { UIButtonStyles } from '@/components/buttons/UIButton.styles';
import { CustomInput } from '@/components/fields/CustomInput';
import { FieldError } from '@/components/fields/Field';
import { Image } from '@/components/media/Image';

import { styles } from './cards.styles';

interface CheckCardProps {
  /** The other cards are locked. */
  current: boolean;
  busy: boolean;
  /** What the button says. */
  action: string;
  /** False while there is nothing to send. */
  ready?: boolean;
  onPress: () => void;
  children: ReactNode;
}

export function CheckCard(props: CheckCardProps) {
  const { current, busy, action, ready = true, onPress, children } = props;
  return (
    <View style={[styles.card, current && styles.current]}>
      {children}
      <UIButton
        text={action}
        type="secondary"
        loading={current && busy}
        disabled={!current || !ready || busy}
        size="large"
        onPress={onPress}
      />
    </View>
  );
}

interface FieldCardProps extends Omit<CheckCardProps, 'children' | 'ready'> {
  placeholder: string;
  maxLength: number;
  value: string;
  message: string;
  onChangeText: (text: string) => void;
}

/** Takes digits. What was typed and said of it shows on the current card only. */
export function FieldCard(props: FieldCardProps) {
  const { placeholder, maxLength, value, message, onChangeText, ...card } = props;
  const error = card.current ? message : '';
  return (
    <CheckCard {...card} ready={value !== ''}>
      <Image source={AADHAAR_CARD} style={UIButtonStyles.image} contentFit="contain" />
      <View>
        <CustomInput
          placeholder={placeholder}
          keyboardType="number-pad"
          maxLength={maxLength}
          value={card.current ? value : ''}
          error={error}
          disabled={!card.current}
          onChangeText={onChangeText}
        />
        <FieldError text={error} />
      </View>
    </CheckCard>
  );
}
