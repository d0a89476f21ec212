import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { ActivityIndicator, Pressable, Text, View } from 'react-native';

import { Colors } from '@/theme';

import { ListingPicture } from '../media/ListingPicture';
import { styles } from './ActionCard.styles';

export interface CardAction {
  text: string;
  icon: ComponentProps<typeof Ionicons>['name'];
  color?: string;
  busy?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

interface ActionCardProps extends Pick<ComponentProps<typeof ListingPicture>, 'source' | 'bands'> {
  title: string;
  views?: number;
  /** A press anywhere beside the buttons. */
  onPress?: () => void;
  /** Badges over the picture. */
  badges?: ReactNode;
  /** Small round buttons along the picture's lower edge. */
  pictureButtons?: ReactNode;
  /** Beside the title, with a press of its own. */
  corner?: ReactNode;
  /** In the order to show; what isn't offered is left out. */
  actions: (CardAction | false | undefined)[];
  /** Lines of text. */
  children?: ReactNode;
}

/** The card of a listing for those who look after it: what it is on the picture's right, and what can be done. */
export function ActionCard(props: ActionCardProps) {
  const { title, views, source, bands, onPress, badges, corner, actions, children } = props;
  return (
    <View style={styles.card}>
      {/* Beneath the contents, so that the buttons aren't inside a button. */}
      {onPress && <Pressable role="button" aria-label={title} style={styles.whole} onPress={onPress} />}
      <View style={styles.pictureBox}>
        <View style={styles.picture}>
          <ListingPicture source={source} bands={bands} style={styles.picture} />
          {badges}
        </View>
        <View style={styles.pictureButtons}>{props.pictureButtons}</View>
      </View>
      <View style={styles.details}>
        <View style={styles.head}>
          <Text style={styles.title}>{title}</Text>
          {views !== undefined && (
            <View aria-label={`${views} views`} role="img" style={styles.views}>
              <Ionicons name="eye" size={13} color={Colors.lightText} />
              <Text style={styles.viewsText}>{views}</Text>
            </View>
          )}
          {corner}
        </View>
        <View style={styles.texts}>{children}</View>
        <View style={styles.actions}>
          {actions.map((action) => action && <ActionButton key={action.text} {...action} />)}
        </View>
      </View>
    </View>
  );
}

const ActionButton = ({
  text,
  icon,
  color = Colors.labelColor,
  busy = false,
  disabled = busy,
  onPress,
}: CardAction) => (
  <Pressable
    role="button"
    aria-label={text}
    aria-busy={busy}
    aria-disabled={disabled}
    hitSlop={4}
    style={[styles.action, disabled && !busy && styles.off]}
    onPress={() => !disabled && onPress()}
  >
    <View style={[styles.disc, { backgroundColor: color }]}>
      {busy ? (
        <ActivityIndicator size="small" color={Colors.white} />
      ) : (
        <Ionicons name={icon} size={15} color={Colors.white} />
      )}
    </View>
    <Text style={styles.caption}>{text}</Text>
  </Pressable>
);
