import { StepTiles, type Step } from '@/components/page/StepTiles';

import { AadhaarNumber, type AadhaarNumberProps } from './AadhaarNumber';
import { ImageVerify, type ImageVerifyProps } from './ImageVerify';
import { OtpValidate } from './OtpValidate';

const tiles: Step[] = [
  { title: 'Aadhaar', icon: 'card' },
  { title: 'Otp', icon: 'shield-checkmark' },
  { title: 'Selfie', icon: 'shield-checkmark' },
];

export const IdentityTiles = ({ check }: Pick<AadhaarNumberProps, 'check'>) => (
  <StepTiles steps={tiles} current={check.currentPosition} />
);

/** The panel of the step that the check has come to. Each showing starts afresh, with empty fields and no photo. */
export function IdentityStep(props: AadhaarNumberProps & ImageVerifyProps) {
  const { check, iswithoutDealmodal, onCancel, ...skip } = props;
  if (check.currentPosition === 0) return <AadhaarNumber check={check} {...skip} />;
  if (check.currentPosition === 1) return <OtpValidate check={check} />;
  return <ImageVerify check={check} iswithoutDealmodal={iswithoutDealmodal} onCancel={onCancel} />;
}
