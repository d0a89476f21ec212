/**
 * Holds the purchase terms shown to a buyer, as a name and a block of HTML. The template string
 * keeps its line breaks and indentation, which HTML folds into single spaces when it renders the
 * headings and paragraphs, so the text may be wrapped freely.
 */
export const purchaseTerms = {
  name: 'Purchase Terms',
  content: `
    <h2>Purchase terms</h2>
    <p>These terms apply between you, the buyer, and the seller of the vehicle. The marketplace holds the money until
    the vehicle has been handed over.</p>
    <h3>1. The vehicle</h3>
    <p>It is sold as described on its page, with the odometer reading that the seller confirms before the handover.</p>
    <h3>2. Payment</h3>
    <p>You pay the price, the services you chose and the platform fee. The seller receives the price once both sides
    have signed the bill of sale.</p>
    <h3>3. Handover</h3>
    <p>Both sides agree on a date and time. The handover counts when the buyer's code has been entered and signed for.</p>
    <h3>4. Withdrawal</h3>
    <p>You may withdraw without a reason until the handover. Payments go back to where they came from within five
    working days.</p>`,
};
