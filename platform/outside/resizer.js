'use strict';

// Stands for a provider's frame resizer: it only notes which frames it was started for, and for which origin.
window.iFrameResize = ({ checkOrigin }, target = 'iframe') => {
  for (const frame of document.querySelectorAll(target)) {
    frame.dataset.resizes = checkOrigin.join(' ');
  }
};
