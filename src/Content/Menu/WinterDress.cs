/*
 * Builds the winter road below the season object and the garland below the room's yard, both
 * switched off, and returns them in one ShowUiNoel, so that the two can be shown together though
 * they hang in different places.
 */
using static Content.Kit;

namespace Content;

/// <summary>The menu in the Long Night: snow on the road, and candles above it.</summary>
static class WinterDress
{
    public static ShowUiNoel Build(SceneObject season, Room room)
    {
        var road = new SceneObject("Winter",
            Backdrops.Paint(new("Map5/4-near", 0.75f), Backdrops.Roadside - 1, DuskRoad.Ground),
            Backdrops.Paint(new("Map5/5-ground", 1), Backdrops.OnRoad, DuskRoad.Ground),
            Snow()) { On = false };
        var garland = Garland.Build(13, "rope_lamp");
        garland.On = false;
        season.Add(road);
        room.yard.Add(garland);
        return new() { showObject = [road, garland] };
    }

    /// <summary>
    /// Its Order is one above Backdrops.OnRoad, which the painted ground uses.
    /// </summary>
    static SceneObject Snow() => new SceneObject("Snow") { DrawLayer = DrawLayer.Back }.At(0, 5).With(new Particles
    {
        Rate = 16, Life = new(9, 14), Size = new(6, 18), Colour = Colour.White.Fade(0.85f),
        Speed = new(60, 110), Direction = -100, Spread = 14, Area = new(1700, 60), Order = Backdrops.OnRoad + 1,
    });
}
