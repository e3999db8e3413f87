import { withoutSecrets } from './secrets';

/** A network problem of a test install, reported to the backend. */
export type NetworkReport = {
  state: 'request_retry' | 'net_info_refreshed' | 'net_info_listener' | 'static_loading';
  timestamp: number;
  /** Only one report with the same key waits at a time. */
  request_key: number;
  url?: string;
  method?: string;
  params?: unknown;
  data?: unknown;
};

/** Posts reports one at a time, oldest first. A report that can't be posted is tried again after a pause. */
export class NetworkErrorDebugger {
  private readonly queue: NetworkReport[] = [];
  private sending = false;
  private isOn = false;

  constructor(
    private readonly post: (report: NetworkReport) => Promise<unknown>,
    private readonly pauseMs: number,
  ) {}

  /** Reports are dropped until this is called: only test installs send them. */
  turnOn() {
    this.isOn = true;
  }

  queueReport(report: NetworkReport) {
    if (!this.isOn || this.queue.some((waiting) => waiting.request_key === report.request_key)) return;
    this.queue.push(withoutSecrets(report) as NetworkReport);
    void this.sendReports();
  }

  private async sendReports() {
    const [oldest] = this.queue;
    if (this.sending || !oldest) return;
    this.sending = true;
    const sent = await this.post(oldest).then(
      () => true,
      () => false,
    );
    this.sending = false;
    if (sent) this.queue.shift();
    if (sent) void this.sendReports();
    else setTimeout(() => void this.sendReports(), this.pauseMs);
  }
}
