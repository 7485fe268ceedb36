namespace Content;

/// <summary>The lands of the campaign.</summary>
static class Lands
{
    /// <summary>Sunset. Somebody on a horse puts out the lamps.</summary>
    [Template("Map/PVE/Map0")]
    static SceneObject DuskRoad() => new Land(1)
    {
        Layers = Backdrops.DuskRoad,
        Kind = TypeGround.Normal,
        Traps = [Assets.Get<SceneObject>("Trap/SugarThistle")!],
        Wildlife = Swallows,
        LastStage = TollGate,
    }.Build();

    static SceneObject Swallows(Land land)
    {
        var flock = new SceneObject("Swallows");
        for (var i = 0; i < 5; i++) flock.Add(Wildlife.Flyer(land, "swallow", 0.5f + i % 3 * 0.12f, i * 5.3f, 5 + i % 2 * 0.7f));
        return flock;
    }

    /// <summary>He didn't pay.</summary>
    static SceneObject TollGate(Land land)
    {
        var place = new SceneObject("Toll gate", land.Stand("toll_gate", land.LastZone + 7));
        for (var step = 0; step < 12; step++)
            place.Add(land.Lie("hoofprint", land.LastZone + 5 + step * 1.3f, step % 2 == 0 ? 0.05f : 0.2f));
        return place;
    }
}
