namespace Game;

/// <summary>One map of the campaign and its stages.</summary>
[Asset]
public sealed class MapTotalLevel
{
    public List<MapLevel> listMapState = [];
}
