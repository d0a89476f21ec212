import { NativeModules } from 'react-native';

import { ANDROID_PACKAGE_NAME, PHONEPE_ENV, PHONEPE_MERCHANT_ID } from '@/config';

interface PaymentSdk {
  init(environment: string, merchantId: string, flowId: string, logging: boolean): Promise<unknown>;
  startTransaction(
    request: string,
    checksum: string,
    packageName: string,
    appScheme: string | null,
  ): Promise<{ status?: string } | null>;
}

const PhonePePaymentSDK: PaymentSdk = NativeModules.PhonePePaymentSDK;

/**
 * Opens the payment gateway on a request that the server has made. It ends when the user comes back; whether they
 * have paid is told by the server alone.
 */
export async function phonePe(base64Encoded: string, checksum: string) {
  const ready = await PhonePePaymentSDK.init(PHONEPE_ENV, PHONEPE_MERCHANT_ID, 'null', true);
  console.debug('Payment SDK ready:', ready);
  const result = await PhonePePaymentSDK.startTransaction(
    base64Encoded,
    checksum,
    ANDROID_PACKAGE_NAME,
    null,
  );
  console.debug('Payment SDK closed:', result?.status);
}
