'use strict';

// Loaded as Nsoft.js?origin=…, after the frame resizer: only that origin may set the height of the frame
// that asked for this script. The resizer takes the scroll bars off whatever it is started for.
{
  const origin = new URL(document.currentScript.src).searchParams.get('origin');
  window.iFrameResize?.({ checkOrigin: [origin] }, 'iframe.Nsoft');
}
