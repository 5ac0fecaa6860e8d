import type { StitchFormatId } from '../../src/shared/machine-files/formats'
import { dsz } from './barudan/dsz'
import { dsb, u01 } from './barudan/u01'
import { pec, phc } from './brother/pec'
import { pes } from './brother/pes'
import { jef } from './janome/jef'
import { sew } from './janome/sew'
import { bro, exp, stx } from './melco/exp'
import { toyota10o } from './other/10o'
import { emd } from './other/emd'
import { inb } from './other/inb'
import { stc } from './other/stc'
import { ksm } from './pfaff/ksm'
import { pcs } from './pfaff/pcs'
import { xxx } from './singer/xxx'
import type { StitchFormat } from './stitch-format'
import { dst, dstRecords } from './tajima/dst'
import { tbf } from './tajima/tbf'
import { hus } from './viking/hus'
import { shv } from './viking/shv'
import { vip } from './viking/vip'
import { vp3 } from './viking/vp3'

/** The reader and writer of each kind of machine file. */
export const STITCH_FORMATS: Readonly<Record<StitchFormatId, StitchFormat> & Record<string, StitchFormat>> = {
  pes,
  dst,
  exp,
  jef,
  pec,
  tbf,
  u01,
  vp3,
  xxx,
  emd,
  hus,
  pcs,
  sew,
  shv,
  vip,
  '10o': toyota10o,
  inb,
  ksm,
  tap: dstRecords,
  bro,
  dsb,
  dsz,
  gt: dsz,
  pcd: pcs,
  pcq: pcs,
  phb: phc,
  phc,
  stc,
  stx,
  t01: dstRecords,
}
