import { navigate, resetTab, tabExists } from '@/shell/navigation';

/** Opens a service's wizard above its provider's hub. Who owns one without being a provider has no hub. */
export function editService(id: string, hasDetails = false) {
  const params = { id, hasDetails };
  if (tabExists('MyServicesStack'))
    resetTab('MyServicesStack', { name: 'MyServices' }, { name: 'ServiceUpload', params });
  else navigate('ServiceUpload', params);
}
