import Ionicons from '@expo/vector-icons/Ionicons';
import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { useRef, useState, type ComponentProps } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Logo } from '@/assets/drawings/Logo';
import { TAGLINE, WEB_APP_URL } from '@/config';
import { shareText } from '@/platform/share';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { useStore } from '@/store';
import { Colors } from '@/theme';

import { styles } from './CustomDrawer.styles';
import { drawerItems, resources, type DrawerItem } from './items';

const logDrawerEvent = (name: string, extra?: Record<string, string>) =>
  logEvent(`drawer_${name}_mobile_click`, ScreenNames.LEFT_DRAWER, extra);

async function shareFeedback() {
  const message = `Check out Vantrel, a platform to buy and sell vehicles. Download the app now: ${WEB_APP_URL}`;
  if (await shareText({ title: `vantrel | ${TAGLINE}`, message })) logDrawerEvent('share');
}

export function CustomDrawer({ navigation }: DrawerContentComponentProps) {
  const role = useStore((state) => state.user.user?.role);
  const [expanded, setExpanded] = useState(false);
  const list = useRef<ScrollView>(null);
  const { top, bottom } = useSafeAreaInsets();
  const { above, below } = drawerItems(role);

  const open = ({ title, open: go }: DrawerItem) => {
    navigation.closeDrawer();
    go();
    setExpanded(false);
    logDrawerEvent(title.toLowerCase(), { screen: title });
  };
  const openHelp = () => {
    navigation.closeDrawer();
    navigate('Help');
    logDrawerEvent('help', { screen: 'Help' });
  };
  const item = (entry: DrawerItem) => (
    <Item key={entry.title} title={entry.title} onPress={() => open(entry)} />
  );

  return (
    <View style={[styles.panel, { paddingTop: top + 20, paddingBottom: bottom + 12 }]}>
      <View style={styles.header}>
        <Logo width={150} />
        <Pressable
          role="button"
          aria-label={`${TAGLINE}, close the menu`}
          onPress={() => navigation.toggleDrawer()}
        >
          <Text style={styles.tagline}>{TAGLINE.toUpperCase()}</Text>
        </Pressable>
      </View>
      <ScrollView ref={list} style={styles.items}>
        {above.map(item)}
        <Item
          title="Resources"
          arrow={expanded ? 'chevron-up' : 'chevron-down'}
          onPress={() => setExpanded(!expanded)}
        />
        {expanded && (
          // They open below the screen's edge.
          <View style={styles.nested} onLayout={() => list.current?.scrollToEnd()}>
            {resources.map(item)}
          </View>
        )}
        {below.map(item)}
      </ScrollView>
      <View style={styles.foot}>
        <RoundButton
          icon="share-social-outline"
          caption="Share"
          onPress={() => shareFeedback().catch(console.warn)}
        />
        <RoundButton icon="help" caption="Help" onPress={openHelp} />
      </View>
    </View>
  );
}

type Icon = ComponentProps<typeof Ionicons>['name'];

function Item({ title, arrow, onPress }: { title: string; arrow?: Icon; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.item, pressed && styles.pressed]}
      onPress={onPress}
    >
      <Text style={styles.itemText}>{title}</Text>
      {arrow && <Ionicons name={arrow} size={18} color={Colors.labelColor} />}
    </Pressable>
  );
}

function RoundButton({ icon, caption, onPress }: { icon: Icon; caption: string; onPress: () => void }) {
  return (
    <Pressable role="button" aria-label={caption} style={styles.round} onPress={onPress}>
      <View style={styles.circle}>
        <Ionicons name={icon} size={22} color={Colors.white} />
      </View>
      <Text style={styles.caption}>{caption}</Text>
    </Pressable>
  );
}
