import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, Text, View, type ScrollView } from 'react-native';

import { FormScroll } from '@/components/fields/FormScroll';
import { usePhotoSource } from '@/components/media/usePhotoSource';
import { PhotoPickerSheet } from '@/components/overlays/PhotoPickerSheet';
import { Section } from '@/components/page/Section';
import { ForUser } from '@/components/states/ForUser';
import { Loaded } from '@/components/states/Loaded';
import { WizardBar } from '@/kits/listing/frame/WizardBar';
import type { PickedFile } from '@/platform/mediaPicker';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Texts } from '@/theme';
import { useStillHere } from '@/utils/useStillHere';

import { CategoryTab } from './CategoryTab';
import { categoriesOf, type Edit } from './checklist';
import { ChecklistTabs } from './ChecklistTabs';
import { Findings } from './Findings';
import { InspectedCar } from './InspectedCar';
import { readChecklist, type LoadedChecklist } from './readChecklist';
import { useChecklist } from './useChecklist';

/** Where a certifier inspects a car. Every step saves the whole report, and the last one certifies the car. */
export const AddCondtionsTab = ({ route }: ScreenProps<'AddCondtionsTab'>) => (
  <Page title="Car Certification" scrolls={false}>
    <ForUser>{() => <Inspection carId={route.params.carId} visit={route.key} />}</ForUser>
  </Page>
);

function Inspection({ carId, visit }: { carId: string; visit: string }) {
  const query = useQuery({
    // Each visit reads anew: it starts from the report, and then replaces it.
    queryKey: ['checklist', carId, visit],
    queryFn: () => readChecklist(carId),
    meta: { errorToast: "Couldn't get conditions" },
  });
  return <Loaded query={query}>{(loaded) => <ChecklistForm loaded={loaded} />}</Loaded>;
}

function ChecklistForm({ loaded }: { loaded: LoadedChecklist }) {
  const { car, seller, tabs } = loaded;
  const navigation = useNavigation();
  const isHere = useStillHere();
  const { checklist, edit, tab, ...form } = useChecklist(loaded);
  // Not at the end of the save: until the page is drawn with it, leaving would ask about unsaved answers.
  const leave = useEffectEvent(() => isHere() && navigation.goBack());
  useEffect(() => {
    if (form.finished) leave();
  }, [form.finished]);

  const page = useRef<ScrollView>(null);
  const tabsTop = useRef(0);
  // The save stands at the end of one tab, and the next one begins at its top.
  useEffect(() => page.current?.scrollTo({ y: tabsTop.current }), [tab]);

  const attach = useRef<(photo: PickedFile) => Edit>(undefined);
  const source = usePhotoSource(
    (photo, from) => {
      if (attach.current) edit(attach.current(photo));
      const picker = from === 'take' ? 'camera' : 'image';
      logEvent(`open_${picker}_picker_mobile_click`, ScreenNames.ADD_CONDITION);
    },
    { cropsChosen: false },
  );
  const answering = {
    edit,
    askPhoto: (attachTo: (photo: PickedFile) => Edit) => {
      attach.current = attachTo;
      source.open();
    },
  };

  return (
    <>
      <FormScroll ref={page} contentContainerStyle={styles.page}>
        <Section title="Vehicle Certifications" style={styles.card}>
          <InspectedCar car={car} seller={seller} />
          <Text style={styles.hint}>
            The following questions help the buyer better understand the state that your vehicle is in.
          </Text>
          <View onLayout={({ nativeEvent }) => (tabsTop.current = nativeEvent.layout.y)}>
            <ChecklistTabs tabs={tabs} value={tab} onChange={form.setTab} />
          </View>
          {tabs.length === 2 && <Text style={styles.hint}>No Data</Text>}
          {(tab === 'imperfections' || tab === 'repairs') && (
            <Findings key={tab} tab={tab} findings={checklist[tab]} {...answering} />
          )}
          {categoriesOf(checklist, tab).map((category) => (
            <CategoryTab key={category.id} category={category} {...answering} />
          ))}
        </Section>
      </FormScroll>
      <WizardBar
        action={form.isLast ? 'Submit' : 'Next'}
        ready={form.isReady}
        unsaved={form.unsaved}
        loading={form.saving}
        onAction={form.save}
      />
      <PhotoPickerSheet title="Upload Photo" description="Choose option for car media" {...source.sheet} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  card: { gap: 16 },
  hint: { ...Texts.text, color: Colors.lightText },
});
