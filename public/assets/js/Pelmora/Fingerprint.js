'use strict';

// Loaded as Fingerprint.js?client=… with the client key of the fingerprint service, whose own script
// reads the queue.
{
  const client = new URL(document.currentScript.src).searchParams.get('client');

  window.fpLayer ??= [];
  window.fp = function () {
    window.fpLayer.push(arguments);
  };

  const send = async (service) => {
    const { visitorId } = await service.send({ tag: 'Wagering' });
    window.fingerprint = visitorId;
    console.log(`FP: ${visitorId}`);
  };

  window.fp('config', 'client', client);
  setTimeout(() => window.fp('config', 'loaded', send), 10500);
}
