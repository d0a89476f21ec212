import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UserAccount } from '@/api/records';
import type { ListingKind } from '@/api/updateListing';
import type { StepBarHandle } from '@/components/page/StepBar';
import { StepTiles } from '@/components/page/StepTiles';
import { useStoreDispatch } from '@/store';
import { getUserRequest } from '@/store/user';

import { BarOnView } from './WizardBar';
import { isSubmitted, nextTab, type ListingActions, type Listings, type WizardTab } from './wizardTabs';

interface WizardProps<Kind extends ListingKind> extends ListingActions<Kind> {
  tabs: readonly WizardTab<Kind>[];
  /** The tab whose work is done before the wizard opens. */
  after?: number;
  listing: Listings[Kind];
  latest: () => Listings[Kind] | undefined;
  user: UserAccount;
}

/** The tabs in which a listing is put together. Only the current one exists. */
export function Wizard<Kind extends ListingKind>({
  tabs,
  after,
  listing,
  latest,
  user,
  ...actions
}: WizardProps<Kind>) {
  const [current, setCurrent] = useState(() => nextTab(tabs, listing, after));
  useUserReadOnLeaving(!user.userVerified && isSubmitted(tabs, listing));

  const Tab = tabs[current]?.Tab;
  // The user may have gone to another tab before the save was answered.
  const onNext = () =>
    setCurrent((shown) => (shown === current ? nextTab(tabs, latest() ?? listing, current) : shown));

  const bar = useRef<StepBarHandle>(null);
  const open = (index: number) => {
    const show = () => setCurrent(index);
    if (bar.current && index !== current) bar.current.leaveFor(show);
    else show();
  };

  const steps = tabs.map(({ title, icon, opens, done }) => ({
    title: typeof title === 'string' ? title : title(user),
    icon,
    done: done?.(listing),
    locked: !opens(listing),
  }));
  return (
    <>
      <StepTiles steps={steps} current={current} onPress={open} />
      <View style={styles.tab}>
        <BarOnView value={bar}>
          {Tab && <Tab key={current} listing={listing} user={user} onNext={onNext} {...actions} />}
        </BarOnView>
      </View>
    </>
  );
}

/** A listing under review asks its seller for a verification, which may have been given elsewhere meanwhile. */
function useUserReadOnLeaving(needed: boolean) {
  const navigation = useNavigation();
  const dispatch = useStoreDispatch();
  const left = useEffectEvent(() => {
    if (needed) dispatch(getUserRequest());
  });
  useEffect(() => navigation.addListener('beforeRemove', () => left()), [navigation]);
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
