/**
 * Explains in Spanish why digitised versions could not be generated or placed: no input, no usable
 * result, a version that is gone, or a run still under way.
 */
export const autoTune = {
  nothingToStitch:
    'No hay nada que bordar: todos los colores están descartados o no se ha calcado ningún trazado.',
  noUsableShapes: 'La digitalización no ha dejado ninguna forma que se pueda usar.',
  nothingToPlace: 'Esa versión no tiene nada que colocar.',
  noLongerThere: 'Esa versión ya no está disponible.',
  alreadyRunning: 'Ya se están generando versiones. Espera a que terminen.',
}
