import { withoutSecrets } from './secrets';

/** What goes wrong in the network of test installs, told to the backend. */
export type NetworkReport = {
  state: 'request_retry' | 'net_info_refreshed' | 'net_info_listener' | 'static_loading';
  timestamp: number;
  /** One report waits for each key. */
  request_key: number;
  url?: string;
  method?: string;
  params?: unknown;
  data?: unknown;
};

/** Posts reports one at a time, oldest first; a report that can't be posted now is tried again after a pause. */
export class NetworkErrorDebugger {
  private readonly queue: NetworkReport[] = [];
  private sending = false;
  private isOn = false;

  constructor(
    private readonly post: (report: NetworkReport) => Promise<unknown>,
    private readonly pauseMs: number,
  ) {}

  /** Until then reports are dropped: only test installs send them. */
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
