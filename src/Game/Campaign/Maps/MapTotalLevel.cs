namespace Game;

/// One map of the campaign and its stages.
[Asset]
public sealed class MapTotalLevel
{
    public List<MapLevel> listMapState = [];
}
