import { useState } from 'react';

import { FormScroll } from '@/components/fields/FormScroll';
import { errorToast, successToast } from '@/components/overlays/toasts';
import { askForInputs } from '@/kits/listing/frame/askForInputs';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import { WizardBar } from '@/kits/listing/frame/WizardBar';
import { logEvent, ScreenNames, SellEvents } from '@/shell/analytics';
import { useAction } from '@/utils/useAction';
import { useForm } from '@/utils/useForm';

import { ColourSection } from './ColourSection';
import { changedCar, detailFields, detailsOf, isComplete } from './details';
import { styles } from './DetailsTab.styles';
import { FeaturesSection } from './FeaturesSection';
import { VehicleSection } from './VehicleSection';

/** What the vehicle is and which features it has. */
export function DetailsTab({ listing: car, user, save, onNext }: TabProps) {
  const form = useForm(detailFields, detailsOf(car));
  const [equipments, setEquipments] = useState(car.equipments);
  const isReady = isComplete(form.values(), car.vehicle_type, user.role);

  const submit = useAction(
    async () => {
      if (!isReady) return askForInputs();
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
      <FormScroll contentContainerStyle={styles.page}>
        <VehicleSection
          fields={form.fields}
          vehicleType={car.vehicle_type}
          lacksModel={!car.attributes?.model}
          role={user.role}
        />
        <ColourSection value={form.fields.exterior_color.value} onChange={form.fields.exterior_color.reset} />
        <FeaturesSection equipments={equipments ?? []} onChange={setEquipments} />
      </FormScroll>
      <WizardBar ready={isReady} loading={submit.busy} onAction={submit.run} />
    </>
  );
}
