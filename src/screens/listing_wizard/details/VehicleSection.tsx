import type { ViewProps } from 'react-native';

import type { UserAccount, VehicleType } from '@/api/records';
import { DateField } from '@/components/fields/DateTimeFields';
import { FieldPair, LabelledField } from '@/components/fields/LabelledField';
import { Section } from '@/components/page/Section';
import type { useForm } from '@/utils/useForm';

import { Choice } from './Choice';
import { hasExpired, needsFitness, optionsFor, startOfToday, type Details } from './details';
import { styles } from './DetailsTab.styles';

interface VehicleSectionProps {
  fields: ReturnType<typeof useForm<keyof Details>>['fields'];
  vehicleType?: VehicleType;
  /** The listing was started without it. */
  lacksModel: boolean;
  role?: UserAccount['role'];
  /** Remembers where these fields stand. */
  place: (...names: (keyof Details)[]) => ViewProps['onLayout'];
}

export function VehicleSection({
  fields,
  vehicleType = 'car',
  lacksModel,
  role,
  place,
}: VehicleSectionProps) {
  const options = optionsFor(vehicleType);
  const expiry = fields.insurance_expiry_date;
  const isStaff = role === 'sales_field';
  const chooseInsurance = (insurance: string) => {
    if (insurance !== fields.insurance.value) expiry.reset('');
    fields.insurance.reset(insurance);
  };
  return (
    <Section style={styles.fields}>
      <FieldPair onLayout={place('odometer')}>
        <LabelledField label="Engine:" placeholder="Engine" field={fields.engine} />
        <LabelledField
          label="Kms Driven:"
          placeholder="Kms Driven"
          keyboardType="number-pad"
          field={fields.odometer}
        />
      </FieldPair>
      <FieldPair onLayout={place('trim', 'type')}>
        <LabelledField
          label="Variant:"
          placeholder="Variant"
          autoCapitalize="characters"
          field={fields.trim}
        />
        {vehicleType === 'car' && (
          <Choice label="Body Type" placeholder="Body Type" options={options.type} field={fields.type} />
        )}
      </FieldPair>
      {lacksModel && !isStaff && <LabelledField label="Model:" placeholder="Model" field={fields.model} />}
      {isStaff && (
        <>
          <FieldPair onLayout={place('year', 'make')}>
            <LabelledField label="Year:" placeholder="Year" keyboardType="number-pad" field={fields.year} />
            <LabelledField label="Make:" placeholder="Make" field={fields.make} />
          </FieldPair>
          <FieldPair onLayout={place('model', 'vin')}>
            <LabelledField label="Model:" placeholder="Model" field={fields.model} />
            <LabelledField label="Vin:" placeholder="Vin" autoCapitalize="characters" field={fields.vin} />
          </FieldPair>
        </>
      )}
      <FieldPair onLayout={place('transmission', 'owners')}>
        <Choice
          label="Transmission:"
          placeholder="Transmisson Type"
          options={options.transmission}
          field={fields.transmission}
        />
        <Choice
          label="No. of Owners:"
          placeholder="No. of Owners"
          options={options.owners}
          field={fields.owners}
        />
      </FieldPair>
      <FieldPair onLayout={place('ownership_type', 'fuel_type')}>
        <Choice
          label="Ownership Type:"
          placeholder="Ownership Type"
          options={options.ownership_type}
          field={fields.ownership_type}
        />
        <Choice
          label="Fuel Type:"
          placeholder="Fuel Type"
          options={options.fuel_type}
          field={fields.fuel_type}
        />
      </FieldPair>
      <FieldPair onLayout={place('insurance', 'insurance_expiry_date')}>
        <Choice
          label="Insurance:"
          placeholder="Insurance"
          options={options.insurance}
          field={{ ...fields.insurance, reset: chooseInsurance }}
        />
        {fields.insurance.value === 'Yes' && (
          <DateField
            label="Expiry Upto:"
            value={expiry.value ? new Date(expiry.value) : undefined}
            minimum={startOfToday()}
            error={hasExpired(expiry.value) ? 'Please select a valid date' : ''}
            onChange={(date) => expiry.reset(date?.toISOString() ?? '')}
          />
        )}
      </FieldPair>
      {needsFitness({ year: fields.year.value }) && (
        <FieldPair onLayout={place('fitness')}>
          <Choice label="Fitness:" placeholder="Fitness" options={options.fitness} field={fields.fitness} />
        </FieldPair>
      )}
    </Section>
  );
}
