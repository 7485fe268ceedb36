namespace Game;

/// <summary>Dresses a land for its stage: sky, lamps, traps, and what only this stage has.</summary>
public class Dresser : Component
{
    /// <summary>Seconds between traps, from normal to hell.</summary>
    static ReadOnlySpan<float> TrapTimes => [20, 17, 14, 11, 8];

    /// <summary>How each stage looks; beyond the list like its last one.</summary>
    public List<StageDress> stages = [];

    /// <summary>For the very first fight, whose lesson asks who is behind the hero.</summary>
    public StageDress first = new();

    /// <summary>No boss holds back the light of the great lamp there.</summary>
    public bool isRaid;

    /// <summary>The lights of all lamps, and that of the great lamp, which waits for the boss to fall.</summary>
    public SceneObject lampLight = null!, greatLight = null!;

    /// <summary>Lies over the land while they are out.</summary>
    public SceneObject darkness = null!;

    /// <summary>Comes over the usual sky with the motion "Turn".</summary>
    public SceneObject laterSky = null!;

    public Sound? lampSound;

    /// <summary>All that is painted, from the sky to the road.</summary>
    public List<Backdrop> layers = [];

    /// <summary>Each stage begins so many widths of the drawings further on.</summary>
    const float StageLength = 0.37f;

    /// <summary>The speeds of the sky and the road. Only the layers between them differ from stage to stage.</summary>
    const float Sky = 0.1f, Road = 1;

    /// <summary>Whoever comes from above falls so far inside of the gates, from outside the view.</summary>
    static readonly Vector3 FromBranches = new(7.5f, 7, 0);

    /// <summary>From the list one is drawn for each zone that has traps.</summary>
    public List<SceneObject> traps = [];

    StageDress dress = new();
    int reached = -1;

    protected override void OnCreated()
    {
        var battle = DataSceneManager.Instance;
        if (battle.isTutorialTryHero) dress = first;
        else if (stages.Count > 0) dress = stages[Math.Clamp(battle.stageId, 0, stages.Count - 1)];
        ShineLamps(dress.lampsOut >= 0);
        laterSky.On = dress.skyTurns == 0;
        if (dress.scene is { } scene) SceneObject.Make(scene, Object);
        foreach (var layer in layers)
            if (dress.without.Contains(layer.Sprite)) layer.Object.On = false;
        GoOn(layers, battle.stageId * StageLength);
        var zones = Get<ManagerMapPVE>()!.SpawnPoint;
        if (traps.Count > 0 || dress.trap != null) SetTraps(zones, battle.typeLevelMap);
        foreach (var (zone, side) in zones.Zip(dress.sides)) SetSide(zone, side);
        foreach (var zone in zones) zone.triggerBoundaries?.Entered.Add(this, _ => Reach(zone.indexSpawn));
    }

    /// <summary>Along the road, by so many widths of the drawings.</summary>
    public static void GoOn(List<Backdrop> layers, float widths)
    {
        foreach (var layer in layers)
            if (layer.Speed is > Sky and < Road) layer.Offset.X += widths;
    }

    void ShineLamps(bool on) => (lampLight.On, darkness.On) = (on, !on);

    /// <summary>The hero has come into a zone. Going back changes nothing.</summary>
    void Reach(int zone)
    {
        if (zone <= reached) return;
        reached = zone;
        if (zone >= dress.skyTurns && !laterSky.On)
        {
            laterSky.On = true;
            laterSky.Get<Motion>()?.Play("Turn");
        }
        var shine = zone < dress.lampsOut || zone >= dress.lampsBack;
        if (shine != lampLight.On) SwitchLamps(shine);
    }

    /// <summary>At once, all of them.</summary>
    public void PutOutLamps() => SwitchLamps(false);

    void SwitchLamps(bool on)
    {
        ShineLamps(on);
        SoundManager.Instance.PlayAudioFile(lampSound);
    }

    void SetTraps(List<ManagerTurnSpawnEnemy> zones, TypeLevelMap difficulty)
    {
        foreach (var zone in zones)
        {
            if (zone.indexSpawn < dress.traps) continue;
            zone.objTrap = dress.trap ?? Dice.Pick(traps);
            zone.zTrap = 0;
            zone.timeSpawnTrap = TrapTimes[Math.Clamp(difficulty - TypeLevelMap.Normal, 0, TrapTimes.Length - 1)]
                * dress.trapTime / StageDress.UsualTrapTime;
        }
    }

    static void SetSide(ManagerTurnSpawnEnemy zone, char side)
    {
        if (side == StageDress.Ahead) zone.posSpawnEnemyLeft = zone.posSpawnEnemyRight;
        else if (side == StageDress.Behind) zone.posSpawnEnemyRight = zone.posSpawnEnemyLeft;
        else if (side == StageDress.Above)
        {
            zone.posSpawnEnemyLeft.Place = zone.posGateLeft.Place + FromBranches;
            zone.posSpawnEnemyRight.Place = zone.posGateRight.Place + FromBranches with { X = -FromBranches.X };
        }
    }

    protected override void OnStarted() => this.When<EnemyController>(EventID.KillEnemy, Fallen);

    void Fallen(EnemyController monster)
    {
        if (isRaid || DataSceneManager.Instance.stageId != UtilityGame.MAX_STAGE_ID) return;
        if (monster is not { isBoss: true, isSpecial: false, dontCountDie: false }) return;
        greatLight.On = true;
        SwitchLamps(true);
    }
}
