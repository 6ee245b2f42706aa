'use strict';

// The carousel belongs to the landing page: without it there is nothing to start.
window.jQuery?.('#landingCarousel1').carousel?.({ interval: 5000, cycle: true });

window.LoadCarruselTolo = () => {};
