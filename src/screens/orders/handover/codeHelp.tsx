import { FaqLink } from '@/components/page/InfoText';

import { HelpRow } from '../identity/HelpRow';

export const WhatForSignature = () => (
  <HelpRow question="What’s this code for?">
    It’s required that the buyer signs the pickup confirmation. This is so that both parties are protected in
    the case that anything goes wrong during the process. More information on the pickup process can be found
    on <FaqLink />
  </HelpRow>
);

export const WhatForCode = () => (
  <HelpRow question="What’s this code for?">
    It’s required that the buyer shows the seller the Verification Code that was generated. This is so that
    both parties can be certain they are who they say they are. More information on the pickup process can be
    found on <FaqLink />
  </HelpRow>
);
