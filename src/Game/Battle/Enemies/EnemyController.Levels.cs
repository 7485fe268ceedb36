namespace Game;

/// <summary>What a monster is worth at its level, in this battle.</summary>
public partial class EnemyController
{
    const int BossFactor = 3;

    /// <summary>The coins that it carries.</summary>
    public int coin_drop;
    /// <summary>It carries neither coins nor materials.</summary>
    public bool cantDropGold;
    /// <summary>Its death counts nowhere.</summary>
    public bool dontCountDie;

    /// <summary>Shows on the strengthened kind, and where it hangs.</summary>
    public SceneObject? effectSpec, transRoot;
    /// <summary>What the strengthened kind wears.</summary>
    public string skinSpec = "";
    SceneObject? aura;
    Vector3 rootScale;

    protected override CharacterLevel InitLevel() => new EnemyLevel { ListDataLevel = dataLevel };

    public override void UpdateInfo()
    {
        if (isChild && Partner is { } parent)
        {
            if (parent.stat == null) return;
            OwnStats().InitStats(parent.stat);
            coin_drop = parent.coin_drop;
            return;
        }
        var battle = ManagerModeBase.Instance;
        if (isBoss && !isSpecial && DataSceneManager.Instance.isTutorialTryHero)
            dataLevelConfig = ObjectDataManager.Instance.dataBossTutorials.Of(DataSceneManager.TutorialMap) ?? dataLevelConfig;
        if (battle == null || Row() is not { } row) return;
        var (difficulty, reward) = (battle.GetGameDifficult(), battle.GetGameDifficultReward());
        OwnStats().InitStats(row, difficulty);
        if (ModeManager.Instance.CurrentModePlay is TypeMode.PVEMode or TypeMode.SurvivalMode)
            OwnStats().NeftStats(battle.BuffMultiStatsEnemy);
        Level.SetCurrentExp(row.NextExp * difficulty.exp);
        coin_drop = (int)(RandNumber.Random(row.coinDrop.X, row.coinDrop.Y) * reward.gold);
        if (isSpecial) RewardMore(ObjectDataManager.Instance.dataSpecialEnemy);
        ShowSpecial(isSpecial && !isBoss);
        if (isParent) Partner?.UpdateInfo();
        coin_drop = (int)(coin_drop * battle.RewardMultiEnemy);
        Level.SetCurrentExp(Level.ExpCurrent * battle.RewardMultiEnemy);
    }

    StatEnemyController OwnStats() => statEnemy ?? (StatEnemyController)(stat = new StatEnemyController(this));

    /// <summary>Beyond the table it is the last one.</summary>
    DataLevel? Row()
    {
        var rows = dataLevel;
        if (rows.Count == 0) return null;
        if (Level.Lv < rows.Count) return rows[Math.Max(0, Level.Lv)];
        Log.Warning($"Monster {id} has no level {Level.Lv}, but {rows.Count}.");
        return rows[^1];
    }

    /// <summary>The factor on gold counts twice.</summary>
    void RewardMore(CSVDataSpecialEnemy factors)
    {
        Level.SetCurrentExp(Level.ExpCurrent * factors.specialExp);
        coin_drop = (int)((int)(coin_drop * factors.specialGold) * factors.specialGold);
    }

    /// <summary>Larger, and in a light of its own: nobody takes it for one of the others.</summary>
    public void ShowSpecial(bool on)
    {
        Object.Scale = rootScale * (on ? ObjectDataManager.Instance.dataSpecialEnemy.specialSize : 1);
        if (on && aura == null && effectSpec != null) aura = SceneObject.Make(effectSpec, transRoot ?? Object);
        if (aura != null) aura.On = on;
        if (skinSpec != "") skeletonAnimation!.Skin = on ? skinSpec : "";
    }

    /// <summary>The longer a hero survives, the more there is in it for him.</summary>
    public void UpdateSurvivalInfo(float atkIncrease, float defIncrease, float hpIncrease, int gold, int exp)
    {
        var factor = isSpecial ? SpecialFactor : 1;
        coin_drop += factor * gold;
        Level.SetCurrentExp(Level.ExpCurrent + factor * exp);
        statEnemy?.UpdateSurvivalInfo(atkIncrease, defIncrease, hpIncrease, factor);
    }

    const int SpecialFactor = 3;

    /// <summary>What killing it adds to the player's score.</summary>
    public int GetScore()
    {
        var scores = ObjectDataManager.Instance.listEnemiesScore;
        var score = (uint)id < scores.Count ? scores[id] : 0;
        if (ManagerModeBase.Instance is { } battle) score = battle.GetScoreEnemy(score);
        return isBoss ? score * BossFactor : score;
    }

    /// <summary>Into how many coins its gold splits.</summary>
    public Vector2 GetRangeDropCoin() => isBoss ? new(10, 20) : isSpecial ? new(5, 10) : new(3, 5);
}
