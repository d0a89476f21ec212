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
}

export function VehicleSection({ fields, vehicleType = 'car', lacksModel, role }: VehicleSectionProps) {
  const options = optionsFor(vehicleType);
  const expiry = fields.insurance_expiry_date;
  const isStaff = role === 'sales_field';
  const chooseInsurance = (insurance: string) => {
    if (insurance !== fields.insurance.value) expiry.reset('');
    fields.insurance.reset(insurance);
  };
  return (
    <Section style={styles.fields}>
      <FieldPair>
        <LabelledField label="Engine:" placeholder="Engine" field={fields.engine} />
        <LabelledField
          label="Kms Driven:"
          placeholder="Kms Driven"
          keyboardType="number-pad"
          field={fields.odometer}
        />
      </FieldPair>
      <FieldPair>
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
          <FieldPair>
            <LabelledField label="Year:" placeholder="Year" keyboardType="number-pad" field={fields.year} />
            <LabelledField label="Make:" placeholder="Make" field={fields.make} />
          </FieldPair>
          <FieldPair>
            <LabelledField label="Model:" placeholder="Model" field={fields.model} />
            <LabelledField label="Vin:" placeholder="Vin" autoCapitalize="characters" field={fields.vin} />
          </FieldPair>
        </>
      )}
      <FieldPair>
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
      <FieldPair>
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
      <FieldPair>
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
        <Choice label="Fitness:" placeholder="Fitness" options={options.fitness} field={fields.fitness} />
      )}
    </Section>
  );
}
