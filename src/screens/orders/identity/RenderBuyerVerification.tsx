import { SeePaymentStatus, StepMessage, type PaymentLinkProps } from '../handover/StepMessage';

/** What the buyer sees while a step is the seller's. */
export const RenderBuyerVerification = (link: PaymentLinkProps) => (
  <StepMessage text="These first 3 steps are done by the seller, so sit back and relax until it’s your turn to sign the Bill of Sale!">
    <SeePaymentStatus {...link} />
  </StepMessage>
);
