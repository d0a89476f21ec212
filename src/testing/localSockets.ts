import type { createServer } from '../../server';

/** Connects the app's sockets to the server in process; those opened after `hold` wait for what it gives. */
export function useLocalSockets(server: ReturnType<typeof createServer>) {
  let ready = Promise.resolve();
  class LocalSocket {
    static OPEN = 1;
    readyState = 0;
    onopen?: () => void;
    onclose?: () => void;
    onmessage?: (event: { data: string }) => void;
    private connection?: ReturnType<typeof server.connect>;
    constructor(url: string) {
      void ready.then(() => {
        if (this.readyState === 3) return;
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

  beforeEach(() => {
    ready = Promise.resolve();
    Object.assign(global, { WebSocket: LocalSocket });
  });

  return {
    hold() {
      let release = () => {};
      ready = new Promise((resolve) => (release = resolve));
      return () => release();
    },
  };
}
