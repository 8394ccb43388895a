import type { BrowserEvent } from '../../www/js/common/constants/browser.ts';
import type { Page } from './page.ts';

/** The shell's in-app browser. The page that opened it draws it, and it ends with that page. */
export class Browser {
  /** How much of the app stays in sight above it. */
  headerHeight = 0;
  private opener?: { page: Page; tell(event: BrowserEvent): void };

  isOpenOn(page?: Page): boolean {
    return page ? this.opener?.page === page : Boolean(this.opener);
  }

  open(address: string, page: Page, tell: (event: BrowserEvent) => void): void {
    this.close();
    this.opener = { page, tell };
    page.send({ browser: { address, top: this.headerHeight } });
  }

  tell(event: BrowserEvent): void {
    this.opener?.tell(event);
  }

  close(): void {
    this.opener?.page.send({ browser: null });
    this.tell({ type: 'exit' });
    this.opener = undefined;
  }
}
