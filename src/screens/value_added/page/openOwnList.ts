import { navigate, openInTab, tabExists } from '@/shell/navigation';

/** The user's hub leads to all own requests; service providers have another one, and get the list itself. */
export function openOwnList(list: 'LoansScreen' | 'InsuranceList') {
  if (tabExists('MyVehiclesStack')) openInTab('MyVehiclesStack', 'MyVehicles');
  else navigate(list);
}
