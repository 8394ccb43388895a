export interface Call {
  service: string;
  /** As it was sent: a shell may tell 9001 from "9001". */
  action: string | number;
  args: unknown[];
}

const KEPT = 500;

/** Passwords and keys stay out of the list. Each is an argument, known by its place. */
const secrets: Record<string, number> = {
  'SetupPlugin postAPPasswordData': 2,
  'SetupPlugin saveRemoteRegistration': 3,
};

/** What the app has asked of the shell. */
export class Calls {
  latest: Call[] = [];
  private seen = new Set<string>();

  /** False for a call that was here before: a page that is being left sends its open calls again. */
  note(id: string, { service, action, args }: Call): boolean {
    if (this.seen.has(id)) return false;
    this.seen.add(id);
    const secret = secrets[`${service} ${action}`];
    const shown = args.map((arg, at) => (at === secret ? '•••' : arg));
    this.latest = [...this.latest, { service, action, args: shown }].slice(-KEPT);
    return true;
  }
}
