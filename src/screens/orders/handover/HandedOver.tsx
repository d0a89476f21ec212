import { HANDED_OVER_IMAGE } from '@/assets';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { URL_FAQ } from '@/config';
import { openLink } from '@/platform/openLink';
import { openLiveChat } from '@/shell/navigation';

import { StepMessage } from './StepMessage';

export const HandedOver = ({ isSeller }: { isSeller: boolean }) => (
  <StepMessage
    picture={HANDED_OVER_IMAGE}
    text={
      isSeller
        ? 'Congratulations, you’ve successfully sold your vehicle and handed off the keys to the buyer! Thanks for choosing vantrel to sell your vehicle. How was the experience? Tell us about it:'
        : 'Congratulations, you’ve successfully bought a new vehicle and picked it up from the seller! Thanks for choosing vantrel to buy your vehicle. How was the experience? Tell us about it, and read our FAQs for more information on Vehicle Registration in your state: '
    }
  >
    <ButtonPair>
      {!isSeller && <UIButton text="FAQ" type="outline" size="large" onPress={() => openLink(URL_FAQ)} />}
      <UIButton text="Give Feedback" type="secondary" size="large" onPress={openLiveChat} />
    </ButtonPair>
  </StepMessage>
);
