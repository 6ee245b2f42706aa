'use strict';

// Loaded as Nsoft.js?origin=…, after the frame resizer: only that origin may set a frame's height.
{
  const origin = new URL(document.currentScript.src).searchParams.get('origin');
  window.iFrameResize?.({ checkOrigin: [origin] });
}
