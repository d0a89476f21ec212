import type { createServer } from '../../server';

/** Connects the app's sockets to the server in process. */
export function useLocalSockets(server: ReturnType<typeof createServer>) {
  class LocalSocket {
    static OPEN = 1;
    readyState = 0;
    onopen?: () => void;
    onclose?: () => void;
    onmessage?: (event: { data: string }) => void;
    private connection?: ReturnType<typeof server.connect>;
    constructor(url: string) {
      void Promise.resolve().then(() => {
        const receive = (data: string) => this.onmessage?.({ data });
        this.connection = server.connect(url, { receive, close: () => this.close() });
        this.readyState = 1;
        this.onopen?.();
      });
    }
    send = (text: string) => this.connection?.send(text);
    close = () => {
      this.connection?.left();
      this.readyState = 3;
      this.onclose?.();
    };
  }

  beforeEach(() => Object.assign(global, { WebSocket: LocalSocket }));
}
