/*
 * Adds carved pumpkins to the Room's home and a garland to its yard, so both leave with them when
 * a window opens. They start hidden. The returned ShowUiHalloween holds them, and the lamp as what
 * to hide.
 */
using static Content.Kit;

namespace Content;

/// <summary>The menu during Pumpkin Nights: carved pumpkins among the lamps.</summary>
static class PumpkinDress
{
    public static ShowUiHalloween Build(Room room)
    {
        var signs = new SceneObject("Pumpkins",
            Image("carved_hook", 100).At(168, 172),
            Image("carved_2", 62).At(166, -186),
            Image("carved_0", 92).At(324, -184),
            Image("carved_1", 74).At(442, -190)) { On = false };
        var garland = Garland.Build(13, "rope_lamp", "rope_pumpkin");
        garland.On = false;
        room.home.Add(signs);
        room.yard.Add(garland);
        return new() { hideObject = [room.lamp], showObject = [signs, garland] };
    }
}
