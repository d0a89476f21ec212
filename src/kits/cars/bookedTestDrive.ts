import { flag, text } from '@/api/fields';
import { api } from '@/api/request';

/** The user's own test drive of a car, as long as it lies ahead; null where there is none. */
export async function bookedTestDrive(carId: string) {
  const query = { type: 'getStatus', carId };
  const { isExist, driveId } = await api.get('testDrive', query);
  return (flag(isExist) && text(driveId)) || null;
}
