/*
 * Puts together one zone from the campaign's pieces and fills in the caller's rules and spawner;
 * the spawner ends up on the zone, the rules on the finished object.
 */
namespace Content;

public sealed partial class Land
{
    /// <summary>A single zone between two gates that never open. The hero begins in its middle.</summary>
    public SceneObject Field(ManagerMapBase rules, ManagerSpawnEnemyBase spawner)
    {
        var start = new SceneObject("Start").At(ZoneWide / 2, Ground);
        rules.groundY = Ground;
        rules.typeGround = Kind;
        rules.posStartPlayer = start;
        rules.partical = Dust(out var dust);
        var scenery = Scenery(out _);
        // The closed gates are only drawn. The walls, centred at -1 and 25, bar the way at 0 and
        // 24.
        return new SceneObject("Field",
            scenery.With(new Somewhere { layers = scenery.AllBelow<Backdrop>(hidden: true) }),
            start,
            dust,
            JumpSign.Watch(),
            Floor(),
            Wall(-Deep / 2),
            Wall(ZoneWide + Deep / 2),
            Between("Zone", 0, spawner),
            Gates.Closed(map).At(0, Ground), Gates.Closed(map).At(ZoneWide, Ground)).With(rules);
    }
}
