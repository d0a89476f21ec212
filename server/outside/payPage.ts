/*
 * Serves the page on which a payment is settled and the script behind its buttons. The payment is
 * found by the `id` in the query; its amount and title are shown, and the pressed button's value
 * goes to the server as the new status. The first press disables every button until the page is
 * reloaded, and a request that fails counts as a payment that is over.
 */
import type { Hono } from 'hono';

import type { World } from '../world';
import { escapeHtml, forScript, plainPage } from './page';

/** Where a payment is made, whether the app opens it as a page or through the gateway's SDK. */
export function payPage(app: Hono, world: World) {
  app.get('/ext/pay', (context) => {
    const payment = world.payments.find(({ id }) => id === context.req.query('id'));
    if (!payment)
      return plainPage('Payment', '<div class="card"><h1>This payment no longer exists</h1></div>');
    // The title lands in markup and the id in a script, so each needs its own escaping. `en-IN`
    // groups digits the Indian way: 150000 shows as 1,50,000.
    return plainPage(
      'Payment',
      `<div class="card">
        <p>Vantrel India</p>
        <h1>₹${payment.amount.toLocaleString('en-IN')}</h1>
        <p>${escapeHtml(payment.title)}</p>
        <button class="primary" value="success">Pay</button>
        <button value="failed">Fail</button>
        <button value="pending">Leave pending</button>
        <p id="state" role="status">This is a demo: no money moves.</p>
      </div>
      <script>
        const texts = { success: 'Paid. You can go back to the app.', failed: 'The payment failed.',
          pending: 'The payment stays pending.' };
        const buttons = document.querySelectorAll('button');
        for (const button of buttons) button.onclick = async () => {
          buttons.forEach((other) => (other.disabled = true));
          const answer = await fetch('/_standin/pay', {
            method: 'POST',
            body: JSON.stringify({ id: ${forScript(payment.id)}, status: button.value }),
          }).catch(() => undefined);
          document.getElementById('state').textContent = answer?.ok ? texts[button.value] : 'This payment is over.';
          if (answer?.ok) setTimeout(() => window.close(), 1200);
        };
      </script>`,
    );
  });
}
