namespace Content;

public sealed partial class Land
{
    /// <summary>A zone closes behind the hero when he is this far inside.</summary>
    const float Entry = 4.5f;

    /// <summary>How far outside of the gates, or of the view, monsters appear.</summary>
    const float Outside = 3.2f;

    /// <summary>Where monsters come out of the ground, measured from the left gate.</summary>
    static ReadOnlySpan<float> Holes => [5, 9, 15, 19];

    /// <summary>Where the view has gone on, they lie closer together.</summary>
    const float Closer = 1 / 3f;

    SceneObject Zone(int index, ManagerMapPVE road)
    {
        var rules = new ManagerTurnSpawnEnemy { indexSpawn = index };
        var zone = Between($"Zone{index}", index * ZoneWide, rules);
        zone.Add(Gates.Build(map, out rules.posCollLock).At(0, 0));
        zone.Add(Gates.Build(map, out rules.HellGate).At(ZoneWide, 0));
        var inside = ZoneWide - Entry;
        rules.triggerBoundaries = new CameraZone { Width = inside, Height = 40 };
        zone.Add(new SceneObject("Entry").At(Entry + inside / 2, 0).With(rules.triggerBoundaries));
        road.SpawnPoint.Add(rules);
        return zone;
    }

    /// <summary>A zone: its two gates, and the places where monsters appear.</summary>
    static SceneObject Between(string name, float left, ManagerSpawnEnemyBase rules)
    {
        var zone = new SceneObject(name).At(left, Ground);
        (rules.posGateLeft, rules.posGateRight) = (Point("Left gate", 0), Point("Right gate", ZoneWide));
        (rules.posSpawnEnemyLeft, rules.posSpawnEnemyRight) = (Point("From left", -Outside), Point("From right", ZoneWide + Outside));
        rules.posSpawnEnemyLeft.With(new KeepingUp { Inside = -Outside });
        for (var i = 0; i < Holes.Length; i++)
            rules.listSpawnGround.Add(Point($"Hole{i}", Holes[i]).With(new KeepingUp { Inside = Holes[i] * Closer }));
        return zone.With(rules);

        SceneObject Point(string name, float x)
        {
            var point = new SceneObject(name).At(x, 0);
            zone.Add(point);
            return point;
        }
    }
}
