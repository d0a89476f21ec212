/** Links are cut apart at "-", so every id is a UUID; the last digits tell which record of the seeds it is. */
const id = (kind: string) => (no: number) =>
  `${kind.padEnd(8, '0')}-0000-4000-8000-${String(no).padStart(12, '0')}`;

export const carId = id('c0');
export const serviceId = id('5e');
export const categoryId = id('ca');
export const eventId = id('e0');
export const threadId = id('0f');
export const orderId = id('0d');
export const invoiceId = id('1c');
export const checkoutId = id('b0');
export const bankAccountId = id('ba');
export const testDriveId = id('7d');
export const leadId = id('1e');
export const vehicleLeadId = id('2e');
export const insuranceId = id('15');
export const loanId = id('10');
export const savedId = id('5a');
export const notificationId = id('4e');

export const email = (account: string) => `${account}@example.com`;
export const GUEST_OWNER = email('guest');
export const DEFAULT_CERTIFIER = email('certifier');
