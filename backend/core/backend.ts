import type { Country } from '../../wire/sets';
import { moveSampleDates } from '../state/sampleDates';
import type { Area } from './area';
import { Clock, type ClockChange } from './clock';
import { Faults } from './faults';
import { Jobs } from './jobs';
import { RequestLog } from './log';
import { Push } from './push';
import type { Scene } from './scene';
import { createWorld, type World } from './world';

/** A report from a browser build that would otherwise go to analytics, crash reports or a similar service. */
interface Report {
  country: Country;
  time: string;
  service: string;
  name: string;
  data?: unknown;
}

/** The contents of the file that keeps all records for the next start. */
export type Saved = { clock?: ClockChange } & Partial<Record<Country, World>>;

/** Everything that outlives a request. */
export class Backend {
  readonly clock = new Clock();
  readonly faults = new Faults();
  readonly log = new RequestLog();
  readonly push = new Push();
  readonly jobs: Jobs;
  reports: Report[] = [];
  private worlds = new Map<Country, World>();

  constructor(
    readonly areas: readonly Area[],
    jobDuration: number,
  ) {
    this.jobs = new Jobs(jobDuration);
  }

  /** Returns a country's records, and creates them at the first request. */
  scene(country: Country): Scene {
    const world = this.worlds.get(country) ?? createWorld(country, this.clock.now());
    this.worlds.set(country, world);
    return {
      world,
      clock: this.clock,
      notify: (user, message) => {
        for (const device of world.people.devices) {
          if (device.user_id === user.id) this.push.send(device, message);
        }
      },
    };
  }

  /** Updates the records of the given countries, or of all countries in use, to the current time. */
  tick(...countries: Country[]) {
    for (const country of countries.length > 0 ? countries : this.worlds.keys()) {
      const scene = this.scene(country);
      for (const area of this.areas) area.tick?.(scene);
    }
  }

  /**
   * Sets the clock. The first change, and the return to real time, move the dates of sample records along. Any further
   * change lets time pass for them.
   */
  setClock(change: ClockChange) {
    const before = this.clock.now();
    const isNewScene = change.now === null || (change.now !== undefined && this.clock.isReal);
    this.clock.set(change);
    if (!isNewScene) return;
    for (const world of this.worlds.values()) moveSampleDates(world, before, this.clock.now());
  }

  /** Restores the sample data and real time, and removes all faults. */
  reset() {
    this.worlds.clear();
    this.clock.set({ now: null });
    this.faults.clear();
    this.jobs.clear();
    this.log.clear();
    this.push.clear();
    this.reports = [];
  }

  save(): Saved {
    return { clock: this.clock.setting(), ...Object.fromEntries(this.worlds) };
  }

  /** Restores saved records. Parts that are missing there come from the sample data. */
  restore({ clock, ...worlds }: Saved) {
    if (clock) this.clock.set(clock);
    for (const world of Object.values(worlds)) {
      this.worlds.set(world.country, { ...createWorld(world.country, this.clock.now()), ...world });
    }
  }
}
