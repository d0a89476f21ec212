import { Notice } from '@/components/states/Notice';

export const ComingTab = () => <Notice text="This page is not part of the app yet." />;
