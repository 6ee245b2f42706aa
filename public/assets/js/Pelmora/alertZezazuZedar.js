'use strict';

{
  let allowed;
  let showAlert;

  const text = (value) => (typeof value === 'string' ? value : '');

  const parse = (data) => {
    try {
      return JSON.parse(data);
    } catch {
      return undefined;
    }
  };

  const read = ({ origin, data }) => {
    if (origin !== allowed) return;
    const message = parse(data);
    if (message?.swal) {
      const { title, text: body } = message.swal;
      showAlert(text(title), text(body ?? message.swal));
      return;
    }
    const height = message?.resize?.h;
    if (!Number.isFinite(height) || height <= 0) return;
    for (const frame of document.querySelectorAll('.sb_frame')) {
      frame.setAttribute('height', `${height}px`);
    }
  };

  /**
   * Follows the messages of an embedded sports site. `site` is an address of it; `alert` shows a
   * header and a message. A later call replaces both.
   */
  window.ThrowAlertsZezazuZedar = (site, alert) => {
    try {
      allowed = new URL(site, location.href).origin;
      showAlert = alert;
      // The same function is added once, however often it is asked for.
      window.addEventListener('message', read);
    } catch {
      console.error('Error');
    }
  };
}
