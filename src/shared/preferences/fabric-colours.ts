import { DEFAULT_FABRIC_COLOR } from './preferences'

/** The fabrics that are offered by name, which is the text of their label. */
export const FABRIC_COLORS: readonly { value: string; label: string }[] = [
  { value: DEFAULT_FABRIC_COLOR, label: 'app.fabricColors.cream' },
  { value: '#f5f5f2', label: 'app.fabricColors.white' },
  { value: '#ddd3bd', label: 'app.fabricColors.naturalLinen' },
  { value: '#c9a97a', label: 'app.fabricColors.tanKhaki' },
  { value: '#cfcfcf', label: 'app.fabricColors.lightGrey' },
  { value: '#a5a5ab', label: 'app.fabricColors.heatherGrey' },
  { value: '#4a4a4f', label: 'app.fabricColors.charcoal' },
  { value: '#1c1c1e', label: 'app.fabricColors.black' },
  { value: '#1f2a44', label: 'app.fabricColors.navy' },
  { value: '#2b4c9b', label: 'app.fabricColors.royalBlue' },
  { value: '#3b5a7d', label: 'app.fabricColors.denim' },
  { value: '#6fb7d9', label: 'app.fabricColors.lightBlue' },
  { value: '#2e7d4f', label: 'app.fabricColors.kellyGreen' },
  { value: '#1f4d2e', label: 'app.fabricColors.forestGreen' },
  { value: '#6b6b3d', label: 'app.fabricColors.olive' },
  { value: '#e8c840', label: 'app.fabricColors.yellow' },
  { value: '#d97a2b', label: 'app.fabricColors.orange' },
  { value: '#a32638', label: 'app.fabricColors.red' },
  { value: '#6e1f2e', label: 'app.fabricColors.burgundy' },
  { value: '#e8a7bd', label: 'app.fabricColors.pink' },
  { value: '#5a3d7a', label: 'app.fabricColors.purple' },
  { value: '#5d4432', label: 'app.fabricColors.brown' },
]
