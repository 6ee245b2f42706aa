import { LastValue } from './last-value';

describe('LastValue', () => {
  it('gives a new listener the last value at once, then each later one, equal ones too', () => {
    const stream = new LastValue('a');
    stream.publish('b');
    const heard: string[] = [];
    stream.subscribe((value) => heard.push(value));
    stream.publish('b');
    expect(heard).toEqual(['b', 'b']);
  });

  it('leaves every listener at the newest value when one of them publishes in turn', () => {
    const stream = new LastValue(0);
    const heard: number[] = [];
    stream.subscribe((value) => value === 1 && stream.publish(2));
    stream.subscribe((value) => heard.push(value));
    stream.publish(1);
    expect(heard).toEqual([0, 2]);
  });

  it('lets a host take the place of the earliest listener', () => {
    const stream = new LastValue(0);
    const heard: string[] = [];
    stream.subscribe((value) => heard.push(`old ${value}`));
    stream.subscribe((value) => heard.push(`new ${value}`));
    stream.endEarliest();
    stream.publish(1);
    expect(heard).toEqual(['old 0', 'new 0', 'new 1']);
    expect(stream.listenerCount).toBe(1);
  });
});
