import Ionicons from '@expo/vector-icons/Ionicons';
import { DrawerActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Image } from '@/components/media/Image';
import { S3_URL, WEB_ADDRESS } from '@/config';
import { useStore, useStoreDispatch } from '@/store';
import { toggleRightDrawer } from '@/store/ui';
import { Colors } from '@/theme';

import { useTabBarLeadsOn } from './firstScreens';
import { MIN_END, styles } from './SearchAndDrawerHeader.styles';
import { SearchBox, type SearchBoxProps } from './SearchBox';

interface Props extends Pick<SearchBoxProps, 'type' | 'screen' | 'handleSubmit'> {
  /** Stands right of the back arrow. */
  subTitle?: string;
  /** Takes the place of going back, and is called when the search field is touched. */
  onPress?: () => void;
  showSearch?: boolean;
  isShowLogo?: boolean;
  title?: string;
  showNotifications?: boolean;
  /** The bar lies over the home screen's banner. */
  fromHome?: boolean;
  searchRef?: SearchBoxProps['ref'];
}

export function SearchAndDrawerHeader({
  subTitle = '',
  onPress,
  showSearch = false,
  isShowLogo = false,
  title = '',
  showNotifications = true,
  fromHome = false,
  searchRef,
  ...search
}: Props) {
  const navigation = useNavigation();
  const showBack = !useTabBarLeadsOn();
  const { top } = useSafeAreaInsets();
  const { width, fontScale } = useWindowDimensions();
  const isNarrow = width / fontScale < 360;
  /** As wide as the way back, the other end keeps the title in the middle, while that has the room. */
  const [leftWidth, setLeftWidth] = useState(MIN_END);
  const right = [styles.right, title !== '' && { flexBasis: leftWidth }];
  const iconColor = fromHome ? Colors.black : Colors.gray;
  const openDrawer = () => navigation.dispatch(DrawerActions.openDrawer());
  const goBack = onPress ?? (() => navigation.canGoBack() && navigation.goBack());

  return (
    <View style={[styles.bar, fromHome && styles.overBanner, { paddingTop: top + 8 }]}>
      {showBack ? (
        <Pressable
          role="button"
          aria-label={subTitle || 'Back'}
          style={styles.left}
          onLayout={({ nativeEvent }) => setLeftWidth(nativeEvent.layout.width)}
          hitSlop={8}
          onPress={goBack}
        >
          <Ionicons name="chevron-back" size={26} color={iconColor} />
          {/* The narrowest phones have room for one of the two texts. */}
          {subTitle !== '' && (!isNarrow || title === '') && <Text style={styles.subTitle}>{subTitle}</Text>}
        </Pressable>
      ) : (
        <Pressable
          role="button"
          aria-label="Open the menu"
          style={styles.left}
          hitSlop={8}
          onPress={openDrawer}
        >
          <Ionicons name="menu" size={28} color={iconColor} />
        </Pressable>
      )}
      {showSearch && (
        <View style={styles.search}>
          <SearchBox
            {...search}
            ref={searchRef}
            placeholder={isNarrow ? 'Search' : `Search ${WEB_ADDRESS}`}
            leftSearchIconSize={17}
            containerStyle={[styles.searchField, fromHome && styles.searchOverBanner]}
            inputStyle={styles.searchText}
            editable={!onPress}
            tabIndex={onPress ? -1 : 0}
          />
          {/* A touched field would keep the keyboard up on the screen that opens. */}
          {onPress && (
            <Pressable role="button" aria-label="Search" style={StyleSheet.absoluteFill} onPress={onPress} />
          )}
        </View>
      )}
      {isShowLogo && !showSearch && (
        <Image
          source={`${S3_URL}assets/logos/Vantrel.png`}
          accessibilityLabel="vantrel"
          style={styles.logo}
          contentFit="contain"
        />
      )}
      {title !== '' && (
        <Text style={styles.title} role="heading" numberOfLines={1}>
          {title}
        </Text>
      )}
      <View style={right}>{showNotifications && <Bell color={iconColor} />}</View>
    </View>
  );
}

function Bell({ color }: { color: string }) {
  const unread = useStore((state) => (state.user.user ? state.notification.unreadCounts : 0));
  const dispatch = useStoreDispatch();
  const label = unread > 0 ? `Notifications, ${unread} unread` : 'Notifications';
  return (
    <Pressable
      role="button"
      aria-label={label}
      style={styles.bell}
      hitSlop={8}
      onPress={() => dispatch(toggleRightDrawer())}
    >
      <Ionicons name="notifications-outline" size={25} color={color} />
      {unread > 0 && (
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{unread}</Text>
        </View>
      )}
    </Pressable>
  );
}
