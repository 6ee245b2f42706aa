'use strict';

// Stands for a provider's card script: it reads the marked fields of a form, and makes a token of them.
{
  let key;
  const brands = { 3: 'amex', 4: 'visa', 5: 'master' };
  const documents = ['DNI', 'CI', 'LC', 'LE', 'Otro'];

  window.Mercadopago = {
    setPublishableKey(publicKey) {
      key = publicKey;
    },
    getIdentificationTypes() {
      const list = document.querySelector('select[data-checkout="docType"]');
      list.replaceChildren(...documents.map((name) => new Option(name, name)));
    },
    getPaymentMethod({ bin }, tell) {
      const id = brands[bin[0]];
      setTimeout(() => (id ? tell(200, [{ id }]) : tell(404, [])), 50);
    },
    async createToken(form, tell) {
      const fields = [...form.querySelectorAll('[data-checkout]')];
      const card = Object.fromEntries(
        fields.map(({ dataset, value }) => [dataset.checkout, value]),
      );
      const body = JSON.stringify({ key, ...card });
      try {
        const reply = await fetch('/cashier/Provider/CreateToken', { method: 'POST', body });
        const token = (await reply.json()) ?? {};
        tell(reply.ok && !token.id ? 400 : reply.status, token);
      } catch {
        // Nobody hears of an answer that got lost.
      }
    },
  };
}
