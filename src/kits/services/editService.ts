import { navigate, resetTab, tabExists } from '@/shell/navigation';

/** Opens a service's wizard above its provider's hub. Who owns one without being a provider has no hub. */
export function editService(id: string) {
  if (tabExists('MyServicesStack'))
    resetTab('MyServicesStack', { name: 'MyServices' }, { name: 'ServiceUpload', params: { id } });
  else navigate('ServiceUpload', { id });
}
