// The page's security policy lets no text become code. Schemas would try all the same, to be faster, and the browser would
// complain. They ask when they are made, so a file of the window that makes some imports this first. The window itself
// starts without them.
import * as z from 'zod'

z.config({ jitless: true })
