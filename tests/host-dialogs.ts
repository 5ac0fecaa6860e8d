import path from 'node:path'
import { expect, type Locator, type Page } from '@playwright/test'

/** Answers the message boxes and file dialogs that the desktop draws over the page. */
export class HostDialogs {
  /** The dialog in front. */
  readonly open: Locator
  /** The files and folders that a file dialog lists. */
  readonly entries: Locator

  constructor(private readonly page: Page) {
    this.open = page.locator('#desktop-dialogs dialog').last()
    this.entries = this.open.getByRole('listbox').getByRole('option')
  }

  async press(button: string) {
    await this.open.getByRole('button', { name: button, exact: true }).click()
  }

  /** Chooses a file that exists, or names the one to write. */
  async chooseFile(file: string) {
    await this.goTo(path.dirname(file))
    await this.open.getByLabel('File name').fill(path.basename(file))
    await this.confirm()
  }

  async chooseFiles(folder: string, names: string[]) {
    await this.goTo(folder)
    for (const name of names) {
      await this.entries.filter({ hasText: name }).click({ modifiers: ['ControlOrMeta'] })
    }
    await this.confirm()
  }

  async chooseFolder(folder: string) {
    await this.goTo(folder)
    await this.confirm()
  }

  /** Types the path of a folder. */
  async goTo(folder: string) {
    await this.open.getByRole('listbox').press('Control+l')
    await this.open.getByLabel('Type a path').fill(folder)
    await this.page.keyboard.press('Enter')
    await expect(this.open.locator('.step.last')).toHaveAttribute('title', folder)
  }

  private async confirm() {
    await this.open.locator('.primary').click()
  }
}
