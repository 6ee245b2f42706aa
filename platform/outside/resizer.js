'use strict';

// Stands for a provider's frame resizer: it only notes who has started it, and for which origin.
window.iFrameResize = ({ checkOrigin }) => {
  document.documentElement.dataset.resizes = checkOrigin.join(' ');
};
