// Names the device for the fraud screening, a moment after it has loaded.
setTimeout(() => {
  const field = document.createElement('input');
  field.type = 'hidden';
  field.name = 'csid';
  field.value = `device-${Math.random().toString(36).slice(2)}`;
  document.body.append(field);
}, 300);
