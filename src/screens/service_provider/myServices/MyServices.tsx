import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PillTabs } from '@/components/buttons/PillTabs';
import { SwipeTabs } from '@/components/lists/SwipeTabs';
import { PartOnView } from '@/components/overlays/Overlay';
import { ForUser } from '@/components/states/ForUser';
import { inertWhile } from '@/platform/inert';
import type { ScreenProps } from '@/shell/routeParams';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';
import { useStore } from '@/store';
import { Colors, myVehiclesStyles } from '@/theme';

import { tabsFor } from './tabs';

/** Where a provider of car services finds listings, talks and appointments. */
export function MyServices({ route: { params } }: ScreenProps<'MyServices'>) {
  const tabs = tabsFor(useStore((state) => state.user.user?.role));
  const [index, setIndex] = useState(params.index ?? 0);
  // The side drawer names a tab each time that it opens the hub, be it the same one again.
  const [opening, setOpening] = useState(params);
  if (opening !== params) {
    setOpening(params);
    setIndex(params.index ?? index);
  }

  const options = tabs.map(({ title }, value) => ({ value, text: title }));
  return (
    <View style={styles.page}>
      <SearchAndDrawerHeader isShowLogo />
      <PillTabs scrolls options={options} value={index} onChange={setIndex} style={styles.tabs} />
      <SwipeTabs options={options} value={index} onChange={setIndex} disabled={tabs[index]?.takesSwipes}>
        <ForUser>
          {(user) =>
            tabs.map(({ title, Contents }, place) => (
              <Kept key={title} shown={place === index}>
                <Contents user={user} />
              </Kept>
            ))
          }
        </ForUser>
      </SwipeTabs>
    </View>
  );
}

/** Made when it's first shown; from then on it stays as it was left. */
function Kept({ shown, children }: { shown: boolean; children: ReactNode }) {
  const [exists, setExists] = useState(shown);
  if (shown && !exists) setExists(true);
  return (
    exists && (
      <View ref={inertWhile(!shown)} style={shown ? styles.shown : styles.hidden}>
        <PartOnView value={shown}>{children}</PartOnView>
      </View>
    )
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  tabs: { ...myVehiclesStyles.tabBarContainer, marginBottom: 4 },
  shown: { flex: 1 },
  hidden: { display: 'none' },
});
