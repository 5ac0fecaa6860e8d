import './artwork/collected-sheet'
