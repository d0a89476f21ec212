import { errorText, required, SOMETHING_WENT_WRONG } from '@/api/errors';
import type { CarListing, CarOrder, PickupSchedule, UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { uploadFile } from '@/api/uploads';
import { errorToast } from '@/components/overlays/toasts';
import { documentKey } from '@/kits/orders/documents/documentKey';
import { codeMessage, FUTURE_TIME, timeMessage } from '@/kits/orders/messages';
import type { MergeOrder } from '@/kits/orders/useOrder';
import { useSteps } from '@/kits/orders/useSteps';
import { isPickupOver, pickupDate } from '@/utils/pickupDate';
import { getTimein24Format } from '@/utils/schedule';

import { proposalsOf } from './stage';
import type { Entries } from './useHandover';
import { odometerMessage } from '../identity/odometerMessage';

interface Handover {
  order: CarOrder;
  car?: CarListing;
  isSeller: boolean;
  user: UserAccount;
  entries: Entries;
  change: (fields: Partial<Entries>) => void;
  merge: MergeOrder;
  /** Asks the server whether this side has come further, and then shows it. */
  hasMovedOn: () => Promise<boolean>;
}

/**
 * What the two sides do until the car has changed hands, one thing at a time. The order changes with the server's answer
 * only; a failure leaves it and everything entered as they were.
 */
export function useHandoverActions(handover: Handover) {
  const { order, car, isSeller, user, entries, change, merge, hasMovedOn } = handover;
  const { orderId, date } = order;
  const { own, other } = proposalsOf(order, isSeller);
  const { run, busy } = useSteps({
    orderId,
    email: user.email,
    hasMovedOn,
    onDone: () => change({ date: undefined, time: undefined, show: false }),
  });

  const uploadSign = (name: string, drawing: string) => {
    const key = documentKey(required(car?.vin), 'orderSigns', `${name}.png`);
    return uploadFile({ key, type: 'image/png', uri: drawing });
  };

  const onOdometerComplete = () => {
    const { finalOdometer, signatureData, currentAccount } = entries;
    const finalOdometerError = odometerMessage(finalOdometer, car?.attributes?.odometerRange, 'sent');
    if (finalOdometerError) return change({ finalOdometerError });
    run({
      work: async () => {
        const odometer = Number(finalOdometer);
        const sellerTermsSign = await uploadSign('SellerTermsSign', signatureData);
        const reading = { odometer, type: 1, sellerTermsSign, odometerCheck: '', currentAccount };
        await api.post('buy/odometer', { orderId, date, ...reading });
        await merge({ order: { odometer, odometerDate: Date.now(), sellerTermsSign } });
      },
      done: 'Odometer Added Successfully',
      failed: (error) => errorText(error, 'Message', "Couldn't add odometer"),
    });
  };

  const onSignComplete = () =>
    run({
      work: async () => {
        const signUrl = await uploadSign(isSeller ? 'SellerSign' : 'BuyerSign', entries.billsignData);
        await api.post('buy/sign', { orderId, date, type: isSeller ? 1 : 0, signUrl });
        await merge({ order: isSeller ? { sellerSignUrl: signUrl } : { buyerSignUrl: signUrl } });
      },
      done: 'Sign Added Successfully',
      failed: "Couldn't add sign",
    });

  const sendProposal = (proposal: PickupSchedule) =>
    run({
      choice: proposal,
      work: async () => {
        const { carStatus } = await api.post<{ carStatus?: string }>('buy/schedule/pickup', {
          orderId,
          date,
          type: isSeller ? 2 : 1,
          scheduleDate: proposal.date,
          scheduleTime: proposal.time,
        });
        const pickupData = isSeller
          ? { sellerPickupSchedule: proposal, buyerPickupSchedule: null }
          : { buyerPickupSchedule: proposal, sellerPickupSchedule: null };
        const isDateConfirmed = proposal.date === other?.date && proposal.time === other.time;
        await merge({ order: { pickupData, isDateConfirmed }, car: { status: required(carStatus) } });
      },
      done: 'Successfully Generated Schedule',
      failed: SOMETHING_WENT_WRONG,
    });

  /** Proposes what was picked, or agrees to the other side's proposal by sending it back. */
  const onSchedulePickup = (answer?: 'confirm') => {
    if (answer) {
      if (other && isPickupOver(other)) return errorToast(FUTURE_TIME);
      return other && sendProposal(other);
    }
    const timeError = timeMessage(entries);
    if (timeError) return change({ timeError });
    const { date: day, time } = entries;
    if (day && time) sendProposal({ date: pickupDate(day), time: getTimein24Format(time) });
  };

  const generatePickupOTP = () =>
    run({
      work: async () => {
        const path = 'buy/schedule/pickup/otp';
        const { otp, status } = await api.get<{ otp?: number; status?: string }>(path, { id: orderId, date });
        await merge({
          order: { pickupData: { ...order.pickupData, otp } },
          car: { status: required(status) },
        });
      },
      done: 'OTP Generated',
      failed: SOMETHING_WENT_WRONG,
    });

  const sendPickupStep = async (step: 'otp' | 'sign', fields: object) => {
    const body = { id: orderId, date, ...fields };
    const { status } = await api.post<{ status?: string }>(`buy/schedule/pickup/${step}`, body);
    await merge({ car: { status: required(status) } });
  };

  const onVerifyOTP = () => {
    const { scheduleOTP } = entries;
    const scheduleOTPError = codeMessage(scheduleOTP);
    if (scheduleOTPError) return change({ scheduleOTPError });
    run({
      work: () => sendPickupStep('otp', { otp: Number(scheduleOTP) }),
      done: 'OTP Verified',
      failed: "Couldn't verify OTP",
    });
  };

  const onScheduleSign = () =>
    run({
      work: async () => {
        await sendPickupStep('sign', {
          signUrl: await uploadSign('pickupSign', entries.confirmationSignData),
        });
      },
      done: 'Sign Added',
      failed: "Couldn't add sign",
    });

  return {
    /** One of the actions runs. */
    busy,
    ownProposal: own,
    otherProposal: other,
    onOdometerComplete,
    onSignComplete,
    onSchedulePickup,
    generatePickupOTP,
    onVerifyOTP,
    onScheduleSign,
  };
}
