/*
 * Builds the ring where heroes fight, centred on 0, and sets up its camera. Ring fills in the
 * map's fields, then puts the map and the trap rules on one object; RingEye is called on its own
 * and shares only the measures.
 */
namespace Content;

public sealed partial class Land
{
    /// <summary>
    /// Arena draws its gates at RingGate too, so picture and walls move together. RingView must
    /// stay larger, or the gates leave the view.
    /// </summary>
    const float RingGate = 6.5f, RingStart = 4.2f, RingView = 8, DropHeight = 5;

    /// <summary>The place for fights between heroes. All of it is in view; the scenery comes with the fight.</summary>
    public static SceneObject Ring(ManagerMapPVP map)
    {
        var (left, right) = (new SceneObject("Left gate").At(-RingGate, Ground), new SceneObject("Right gate").At(RingGate, Ground));
        (map.posGateLeft, map.posGateRight) = (left, right);
        map.groundY = Ground;
        map.posStartPlayer = new SceneObject("Start").At(-RingStart, Ground);
        map.posStartEnemy = new SceneObject("Opponent's start").At(RingStart, Ground);
        // Five places, at -4, -2, 0, 2 and 4, all between the gates.
        map.positionDropBonus = [.. Enumerable.Range(-2, 5).Select(i => new SceneObject("Drop").At(i * 2, DropHeight))];
        map.map = new SceneObject("Scenery");
        map.partical = Dust(out var dust);
        var traps = new ManagerPVPSpawnEnemy
        {
            posGateLeft = left,
            posGateRight = right,
            posSpawnEnemyLeft = left,
            posSpawnEnemyRight = right,
            objTrapFruit = Assets.Get<SceneObject>("Trap/SugarThistle")!,
            objTrapIce = Assets.Get<SceneObject>("Trap/Icicles")!,
        };
        // Walls are 2 wide and centred at -7.5 and 7.5, so their inner faces meet the gates at
        // 6.5.
        return new SceneObject("Ring",
        [
            map.map,
            map.posStartPlayer,
            map.posStartEnemy,
            .. map.positionDropBonus,
            dust,
            Floor(0, 4 * RingView),
            Wall(-RingGate - Deep / 2),
            Wall(RingGate + Deep / 2),
            left,
            right,
        ]).With(map, traps);
    }

    /// <summary>Lets the camera show the whole ring, wherever the heroes are.</summary>
    public static Camera RingEye()
    {
        // Eye's sides fit a campaign zone, -2 to 26, and are replaced here; its bottom stays.
        var eye = Eye();
        (eye.Left, eye.Right, eye.Top) = (new(-RingView), new(RingView), new(RingMiddle + eye.HalfHeight));
        return eye;
    }

    /// <summary>The height of the camera.</summary>
    public const float RingMiddle = Ground - Soil + 4.5f;
}
