// Keeps what the client sets the 3-D Secure library up with.
window.Cardinal = {
  given: [],
  setup(event, settings) {
    this.given.push({ event, ...settings });
  },
};
