'use strict';

window.getStatus = () => alert('Hola');
