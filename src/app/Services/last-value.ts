import { Observable, Subscriber } from 'rxjs';

/** A stream that keeps its last value, hands it to each new listener at once, and publishes equal values again. */
export interface Kept<T> extends Observable<T> {
  readonly value: T;
}

/** One that pages take over from one another. */
export interface Hosted<T> extends Kept<T> {
  readonly listenerCount: number;
  /** Ends the listener that has listened longest, so that a new host can take its place. */
  endEarliest(): void;
}

export class LastValue<T> extends Observable<T> implements Hosted<T> {
  private readonly listeners = new Set<Subscriber<T>>();
  private publications = 0;

  constructor(private current: T) {
    super((listener) => {
      this.listeners.add(listener);
      listener.next(this.current);
      return () => this.listeners.delete(listener);
    });
  }

  /** What readers get: they listen, and only the holder publishes. */
  get face(): Kept<T> {
    return this;
  }

  get value(): T {
    return this.current;
  }

  readonly publish = (value: T): void => {
    this.current = value;
    const publication = ++this.publications;
    for (const listener of [...this.listeners]) {
      // A listener that published in turn has told everybody the newer value already.
      if (publication !== this.publications) return;
      listener.next(value);
    }
  };

  get listenerCount(): number {
    return this.listeners.size;
  }

  endEarliest(): void {
    const [earliest] = this.listeners;
    earliest?.complete();
  }
}
