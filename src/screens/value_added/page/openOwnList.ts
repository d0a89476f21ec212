import type { Role } from '@/api/records';
import { navigate, openInTab } from '@/shell/navigation';
import { store } from '@/store';

/** Their hub leads to all that the user has asked for. */
const withHub: (Role | undefined)[] = ['user', 'sales_field', 'loan'];

export function openOwnList(list: 'LoansScreen' | 'InsuranceList') {
  if (withHub.includes(store.getState().user.user?.role)) openInTab('MyVehiclesStack', 'MyVehicles');
  else navigate(list);
}
