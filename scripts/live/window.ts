// The window's code as it starts when the application runs live: what replaces components has to be there before React.
import '@vitejs/plugin-react/preamble'
import '../../src/renderer/window'
