import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { required } from '@/api/errors';
import { conditionQuestions } from '@/api/records/condition';
import { publicApi } from '@/api/request';
import { FormScroll } from '@/components/fields/FormScroll';
import { SwipeTabs } from '@/components/lists/SwipeTabs';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { Section } from '@/components/page/Section';
import { Loaded } from '@/components/states/Loaded';
import { isAnswered, savedAnswer } from '@/kits/listing/answers';
import { WizardBar } from '@/kits/listing/frame/WizardBar';
import { readCar } from '@/kits/listing/readCar';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Fonts } from '@/theme';

import { ChecklistTabs } from '../addCondtionsTab/ChecklistTabs';
import { SampleRows } from './SampleRows';
import { documents, exterior, tabs } from './samples';

async function readConditions(carId: string) {
  const car = await readCar(carId);
  logEvent('get_car_by_id', ScreenNames.BUYER_CAR_DETAILS, { id: carId });
  const query = { vehicleType: car.vehicle_type, certificate: true };
  const { list, aggregations } = required(conditionQuestions(await publicApi.get('car/conditions', query)));
  return {
    isAnswered: list.every((question) => isAnswered(question, savedAnswer(question, car))),
    isEmpty: aggregations.categories.buckets.length === 0,
  };
}

/** What a certification looks like, by an example. */
export function ConditionsTabs({ route }: ScreenProps<'ConditionsTabs'>) {
  const { carId } = route.params;
  const [tab, setTab] = useState('car_documents');
  const conditions = useQuery({
    queryKey: ['sample conditions', carId],
    queryFn: () => readConditions(carId),
    meta: { errorToast: "Couldn't get conditions" },
  });
  useRefetchOnFocus(conditions.refetch);

  return (
    <Page title="Car Certifications" showNotifications={false} scrolls={false}>
      <Loaded query={conditions}>
        {(loaded) => (
          <>
            <SwipeTabs options={tabs} value={tab} onChange={setTab}>
              <FormScroll contentContainerStyle={styles.page}>
                <Section style={styles.card}>
                  {loaded.isEmpty && <Text style={styles.text}>No Vehichle & Conditions</Text>}
                  <ChecklistTabs tabs={tabs} value={tab} onChange={setTab} />
                  {tab === 'car_documents' && <SampleRows groups={documents} />}
                  {tab === 'exterior' && <SampleRows groups={exterior} />}
                  {tab === 'engine' && <Text style={styles.text}>Engine</Text>}
                  {tab === 'ac' && <Text style={styles.text}>Ac</Text>}
                </Section>
              </FormScroll>
            </SwipeTabs>
            <WizardBar ready={loaded.isAnswered} onAction={() => undefined} />
          </>
        )}
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  card: { gap: 16 },
  text: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.darkText },
});
