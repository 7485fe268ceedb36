namespace Game;

/// <summary>Lets the monsters of a round in, one after another. That is the trick: each fights as strongly as another kind.</summary>
public sealed class ManagerTrickModeSpawnEnemy : ManagerSpawnEnemyBase
{
    const float BetweenMonsters = 1;

    /// <summary>A monster that hits so many times harder than it looks bears a sign.</summary>
    const float Fierce = 2;

    /// <summary>Whose strength a kind has in this round.</summary>
    public Dictionary<int, int> randomIdEnemy = [];

    public ManagerTrickMode managerTrickMode = null!;

    public SceneObject? fierceSign;

    protected override void OnCreated() => controls = this;

    protected override void OnStarted()
    {
        base.OnStarted();
        this.When<EnemyController>(EventID.KillEnemy, monster => Warn(monster, isFierce: false));
    }

    public void StartSpawn(List<SpawnPointEnemy> zones)
    {
        StopSpawn();
        Run(Release(zones));
    }

    public void StopSpawn() => StopRoutines();

    IEnumerator<Wait> Release(List<SpawnPointEnemy> zones)
    {
        foreach (var zone in zones)
            foreach (var turn in zone.turnEnemy)
                foreach (var monster in turn.dataEnemy)
                {
                    if (monster.isSpec) continue;
                    SpawnEnemy(monster.id, monster.level, false);
                    yield return Wait.Seconds(BetweenMonsters);
                }
    }

    /// <summary>A kind that hasn't come in this round yet lends nobody its strength.</summary>
    public override EnemyController SpawnEnemy(int id, int level, bool isSpec)
    {
        var monster = base.SpawnEnemy(id, level, isSpec);
        var model = randomIdEnemy.GetValueOrDefault(id, id);
        if (managerTrickMode.HasCome(model) && StrengthOf(model, level) is { } strength) Lend(strength, monster);
        Warn(monster, StrengthOf(id, level) is { } own && monster.stat.physicalDamage.BaseValue > Fierce * own.Attack);
        return monster;
    }

    /// <summary>Monsters come from a pool: this one may still carry the sign.</summary>
    void Warn(EnemyController monster, bool isFierce)
    {
        if (fierceSign == null) return;
        var head = monster.posShowLostHp ?? monster.Object;
        var sign = head.Child(fierceSign.Name);
        if (sign == null && isFierce) sign = SceneObject.Make(fierceSign, head);
        sign?.On = isFierce;
    }

    /// <summary>How strong a kind of monster is in this round, before the difficulty that the wheels have drawn.</summary>
    (float Attack, float Defence, float Health)? StrengthOf(int id, int level)
    {
        var (tables, round) = (ObjectDataManager.Instance, managerTrickMode.Round);
        if (tables.dataLevelConfigPVE.GetValueOrDefault(id)?.dataState[0].dataLevel is not { } rows) return null;
        if (tables.statEnemyRoundData.GetEnemyDataById(id) is not { } growth) return null;
        var row = rows[Math.Clamp(level, 0, rows.Count - 1)];
        return (row.Attack + round * growth.atk, row.Def + round * growth.def, row.HpMax + round * growth.hp);
    }

    static void Lend((float Attack, float Defence, float Health) strength, EnemyController monster)
    {
        if (monster.stat is not { } stat) return;
        (stat.physicalDamage.BaseValue, stat.physicalDefense.BaseValue, stat.health.BaseValue) = strength;
        stat.SetFullHp();
    }
}
