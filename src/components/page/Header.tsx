import Ionicons from '@expo/vector-icons/Ionicons';
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import {
  Pressable,
  Text,
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/theme';

import { styles } from './Header.styles';

interface HeaderProps {
  title?: string;
  /** Stands beside the back chevron. */
  backScreen?: string;
  /** In place of going back one screen. */
  onPress?: () => void;
  backSize?: number;
  /** True switches the back chevron off. */
  isBackEnabled?: boolean;
  rightIcon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** The plain bar of detail screens. */
export function Header({
  title = '',
  backScreen = '',
  onPress,
  backSize = 26,
  isBackEnabled = false,
  rightIcon,
  containerStyle,
  titleStyle,
}: HeaderProps) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  // The narrowest phones have room for one of the two texts.
  const isNarrow = useWindowDimensions().width < 360;
  const caption = isNarrow && title ? '' : backScreen;
  return (
    <View style={[styles.clear, { paddingTop: top }]}>
      <View style={[styles.bar, containerStyle]}>
        {title ? (
          <Text
            role="heading"
            numberOfLines={1}
            style={[
              styles.title,
              caption || (backScreen && rightIcon) ? styles.besideText : null,
              titleStyle,
            ]}
          >
            {title}
          </Text>
        ) : null}
        <Pressable
          role="button"
          aria-label={backScreen || 'Back'}
          disabled={isBackEnabled}
          hitSlop={10}
          style={styles.back}
          onPress={onPress ?? (() => navigation.goBack())}
        >
          <Ionicons name="chevron-back" size={backSize} color={Colors.gray} />
          {caption ? <Text style={styles.backText}>{caption}</Text> : null}
        </Pressable>
        {rightIcon ? <View style={styles.right}>{rightIcon}</View> : null}
      </View>
    </View>
  );
}
