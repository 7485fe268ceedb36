namespace Game;

/// <summary>Dresses a land for its stage: lamps, traps, and what only the last stage has.</summary>
public class Dresser : Component
{
    /// <summary>From this stage on somebody puts the lamps out, and traps come up.</summary>
    const int FirstDark = 6, LastStage = 14;

    /// <summary>Seconds between traps, from normal to hell.</summary>
    static ReadOnlySpan<float> TrapTimes => [20, 17, 14, 11, 8];

    /// <summary>In raids they are never lit.</summary>
    public bool isRaid;

    /// <summary>The lights of all lamps, and that of the great lamp, which waits for the boss to fall.</summary>
    public SceneObject lampLight = null!, greatLight = null!;

    /// <summary>Lies over the land while they are out.</summary>
    public SceneObject darkness = null!;

    public Sound? lampSound;

    /// <summary>Shown on the last stage only.</summary>
    public SceneObject? lastStage;

    /// <summary>Comes up in all zones but the first; from the list one is drawn for each zone.</summary>
    public List<SceneObject> traps = [];

    protected override void OnCreated()
    {
        var battle = DataSceneManager.Instance;
        var isDark = isRaid || battle.stageId >= FirstDark;
        ShineLamps(!isDark);
        if (lastStage != null) lastStage.On = battle.stageId == LastStage;
        if (isDark && traps.Count > 0) SetTraps(Get<ManagerMapPVE>()!.SpawnPoint, battle.typeLevelMap);
    }

    void ShineLamps(bool on) => (lampLight.On, darkness.On) = (on, !on);

    /// <summary>At once, all of them.</summary>
    public void PutOutLamps()
    {
        ShineLamps(false);
        SoundManager.Instance.PlayAudioFile(lampSound);
    }

    void SetTraps(List<ManagerTurnSpawnEnemy> zones, TypeLevelMap difficulty)
    {
        foreach (var zone in zones.Skip(1))
        {
            zone.objTrap = Dice.Pick(traps);
            zone.zTrap = 0;
            zone.timeSpawnTrap = TrapTimes[Math.Clamp(difficulty - TypeLevelMap.Normal, 0, TrapTimes.Length - 1)];
        }
    }

    protected override void OnStarted() => this.RegisterListener(EventID.KillEnemy, (_, fighter) => Fallen((EnemyController)fighter!));

    void Fallen(EnemyController monster)
    {
        if (isRaid || monster is not { isBoss: true, isSpecial: false, dontCountDie: false } || DataSceneManager.Instance.stageId != LastStage) return;
        greatLight.On = true;
        ShineLamps(true);
        SoundManager.Instance.PlayAudioFile(lampSound);
    }
}
