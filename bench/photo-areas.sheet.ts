import './artwork/photos-sheet'
