// Stands in for the captcha service: it asks the person.
window.grecaptcha = {
  ready: (listener) => listener(),
  execute: () => Promise.resolve(confirm('Are you a person?') ? 'yes' : ''),
};
