import { useRef, useState } from 'react';
import { View, type LayoutChangeEvent, type ScrollView } from 'react-native';

import type { Equipment } from '@/api/records';
import { FormScroll } from '@/components/fields/FormScroll';
import { WizardBar } from '@/kits/listing/frame/WizardBar';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import { logEvent, ScreenNames, SellEvents } from '@/shell/analytics';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { useForm } from '@/utils/useForm';

import { askForInputs } from './askForInputs';
import { ColourSection } from './ColourSection';
import { changedCar, detailFields, detailsOf, firstMissing, type Details } from './details';
import { styles } from './DetailsTab.styles';
import { FeaturesSection } from './FeaturesSection';
import { VehicleSection } from './VehicleSection';

const ticked = (equipments: Equipment[] = []) =>
  equipments
    .filter(({ selected }) => selected)
    .map(({ group, name }) => `${group} ${name}`)
    .join();

/** What the vehicle is and which features it has. */
export function DetailsTab({ listing: car, user, save, onNext }: TabProps) {
  const form = useForm(detailFields, detailsOf(car), { follows: true });
  const [chosen, setEquipments] = useState<Equipment[]>();
  const equipments = chosen ?? car.equipments;
  const missing = firstMissing(form.values(), car.vehicle_type, user.role);

  const page = useRef<ScrollView>(null);
  const tops = useRef<Partial<Details<number>>>({});
  const place =
    (...names: (keyof Details)[]) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      for (const name of names) tops.current[name] = nativeEvent.layout.y;
    };

  const submit = useAction(
    async () => {
      if (missing) {
        page.current?.scrollTo({ y: tops.current[missing], animated: true });
        return askForInputs();
      }
      const details = { ...changedCar(form.values(), car), equipments };
      await save('details', details);
      const event = { operation: 1, ...details };
      logEvent(SellEvents.SELL_CAR_DETAILS, ScreenNames.SELL_CAR_UPLOAD_DETAILS, event);
      successToast('Details updated successfully');
      onNext();
    },
    () => errorToast('Could not update details.'),
  );

  return (
    <>
      <FormScroll ref={page} contentContainerStyle={styles.page}>
        <VehicleSection
          fields={form.fields}
          vehicleType={car.vehicle_type}
          lacksModel={!car.attributes?.model}
          role={user.role}
          place={place}
        />
        <View onLayout={place('exterior_color')}>
          <ColourSection
            value={form.fields.exterior_color.value}
            onChange={form.fields.exterior_color.reset}
          />
        </View>
        <FeaturesSection equipments={equipments ?? []} onChange={setEquipments} />
      </FormScroll>
      <WizardBar
        ready={!missing}
        unsaved={form.changed || ticked(equipments) !== ticked(car.equipments)}
        loading={submit.busy}
        onAction={submit.run}
      />
    </>
  );
}
