interface Sink {
  send: (event: unknown) => void;
  close: () => void;
}

/** Clients that wait for events; with `keepsMissed`, what nobody heard goes to the next one. */
export class Listeners {
  private readonly sinks = new Set<Sink>();
  private waiting: unknown[] = [];

  constructor(private readonly options: { keepsMissed: boolean }) {}

  add(sink: Sink) {
    this.sinks.add(sink);
    for (const event of this.waiting.splice(0)) sink.send(event);
    return () => this.sinks.delete(sink);
  }

  send(event: unknown): number {
    if (!this.sinks.size && this.options.keepsMissed) this.waiting.push(event);
    for (const sink of this.sinks) sink.send(event);
    return this.sinks.size;
  }

  forget() {
    this.waiting = [];
  }

  disconnect() {
    for (const sink of this.sinks) sink.close();
  }
}
