import { expect, it } from 'vitest'
import { listedFolders } from './windows-folders'

it('reads where Windows keeps the folders of the user', () => {
  const bytes = [...Buffer.from('%OneDrive%\\Bilder für Zoë\0', 'utf16le')].map((byte) =>
    byte.toString(16).padStart(2, '0'),
  )
  const list = [
    'Windows Registry Editor Version 5.00\r\n\r\n[HKEY_CURRENT_USER\\User Shell Folders]',
    `"My Pictures"=hex(2):${bytes.slice(0, 20).join()},\\\r\n  ${bytes.slice(20).join()}`,
    '"Personal"="D:\\\\Documents"',
    '"Desktop"="%NOWHERE%\\\\Desktop"',
  ]
  expect(listedFolders(list.join('\r\n'), { OneDrive: 'C:\\Users\\Zoë\\OneDrive' })).toEqual({
    'My Pictures': 'C:\\Users\\Zoë\\OneDrive\\Bilder für Zoë',
    Personal: 'D:\\Documents',
  })
})
