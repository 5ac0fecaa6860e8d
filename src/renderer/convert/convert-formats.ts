// What machine files can be converted to, in the order in which it is offered.
import { FILE_FORMATS, type FileFormat } from '../../shared/machine-files/formats'

export const CONVERT_FORMATS: readonly FileFormat[] = FILE_FORMATS.filter(({ written }) => written)

export const DRAWN_FORMATS = CONVERT_FORMATS.filter(({ machine }) => !machine)

export const READABLE_FORMATS = FILE_FORMATS.filter(({ read }) => read).length
