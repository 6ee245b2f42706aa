import '../../../public/assets/js/Pelmora/alertZezazuZedar.js';

describe('the messages of an embedded sports site', () => {
  const alert = vi.fn();
  const frame = document.createElement('iframe');
  frame.className = 'sb_frame';

  beforeAll(() => {
    document.body.append(frame);
    window.ThrowAlertsZezazuZedar?.('https://sports.example/lobby?access=', alert);
    window.ThrowAlertsZezazuZedar?.('https://sports.example/lobby?access=', alert);
  });

  beforeEach(() => {
    alert.mockClear();
    frame.setAttribute('height', '600px');
  });

  const post = (data: unknown, origin = 'https://sports.example'): boolean =>
    window.dispatchEvent(new MessageEvent('message', { origin, data }));

  it.each([
    ['a height', '{"resize":{"h":800}}', '800px'],
    ['no height', '{"resize":{}}', '600px'],
    ['a text', '{"resize":{"h":"800"}}', '600px'],
    ['nothing', '{"resize":{"h":0}}', '600px'],
    ['more than a number holds', '{"resize":{"h":1e999}}', '600px'],
    ['no JSON', 'resize', '600px'],
    ['null', 'null', '600px'],
  ])('sets the height of the frames only to a sound one: %s', (_name, data, height) => {
    post(data);
    expect(frame.getAttribute('height')).toBe(height);
  });

  it('shows an alert once', () => {
    post('{"swal":{"title":"Sorry","text":"The market is closed."}}');
    post('{"swal":"Bet placed"}');
    expect(alert.mock.calls).toEqual([
      ['Sorry', 'The market is closed.'],
      ['', 'Bet placed'],
    ]);
  });

  it.each(['https://other.example', 'http://sports.example', 'null'])('ignores %s', (origin) => {
    post('{"resize":{"h":800}}', origin);
    post('{"swal":"Bet placed"}', origin);
    expect(frame.getAttribute('height')).toBe('600px');
    expect(alert).not.toHaveBeenCalled();
  });
});
