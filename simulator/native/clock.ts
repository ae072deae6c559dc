interface Timer {
  at: number;
  step: () => void;
  every?: number;
}

/** A phone's clock that never waits: what is due later comes as soon as nothing is due now. */
export class Clock {
  now = Date.now();
  private timers = new Map<number, Timer>();
  private lastId = 0;
  private awaited = 0;

  private set(step: () => void, ms: number, every?: number) {
    this.timers.set(++this.lastId, { at: this.now + ms, step, every });
    return this.lastId;
  }

  /** The timers of the toolkit's native side. */
  readonly globals = {
    setTimeout: (step: Function, ms = 0, ...args: unknown[]) =>
      this.set(() => step(...args), Math.max(1, Number(ms) || 0)),
    setInterval: (step: Function, ms = 0, ...args: unknown[]) => {
      const pause = Math.max(1, Number(ms) || 0);
      return this.set(() => step(...args), pause, pause);
    },
    requestAnimationFrame: (step: (now: number) => void) => this.set(() => step(this.now), 16),
    clearTimeout: (id: number) => void this.timers.delete(id),
    clearInterval: (id: number) => void this.timers.delete(id),
    cancelAnimationFrame: (id: number) => void this.timers.delete(id),
  };

  /** Time stands still until the work of the native side is done. */
  waitFor(work: Promise<unknown>) {
    this.awaited++;
    void work.finally(() => this.awaited--);
  }

  /** Lets the given time pass, with every answer and timer that comes in it. */
  async pass(ms: number) {
    const end = this.now + ms;
    for (;;) {
      do await new Promise(setImmediate);
      while (this.awaited);
      let next: [number, Timer] | undefined;
      for (const entry of this.timers) if (!next || entry[1].at < next[1].at) next = entry;
      if (!next || next[1].at > end) break;
      const [id, timer] = next;
      this.now = Math.max(this.now, timer.at);
      if (timer.every) timer.at = this.now + timer.every;
      else this.timers.delete(id);
      timer.step();
    }
    this.now = end;
  }
}
