using static Game.TypeLevelMap;

namespace Game;

/// <summary>
/// How the selected hero measures up to a stage. All heroes share the campaign, so a new or reborn one may be too weak for its next stage.
/// </summary>
public partial class MapLevelManager
{
    /// <summary>How many blows of a monster a hero should stand, and below how many a stage is far too hard for him.</summary>
    const float FairBlows = 20, FewBlows = 12;

    /// <summary>He should also stand this many times the blows that he needs to fell the monster: bosses are as much tougher.</summary>
    const float FairShare = 3;

    /// <summary>The id of the very first monster. All stages are measured with it, as others hit harder or softer by nature.</summary>
    const int Measure = 0;

    public bool IsFarTooHard(TypeLevelMap difficulty, int mapId, int stageId) => BlowsHeStands(difficulty, mapId, stageId) < FewBlows;

    /// <summary>The campaign's own next stage would kill him at once.</summary>
    bool IsLeftBehind => IsFarTooHard(Normal, mapProcessing, stageProcessing);

    /// <summary>The hardest difficulty that is open; for a hero whom the campaign has left behind, one that he can stand.</summary>
    public TypeLevelMap DifficultyToOffer(int mapId, int stageId)
    {
        var difficulty = GetLevelMapMaxUnlock(mapId, stageId);
        while (difficulty > Normal && IsLeftBehind && IsFarTooHard(difficulty, mapId, stageId)) difficulty--;
        return difficulty;
    }

    /// <summary>
    /// The campaign's next stage. Where that would kill the hero, and after the campaign's end: the strongest stage, on any difficulty,
    /// that he can win and hasn't won yet, then those where stars are missing.
    /// </summary>
    public StageOnOffer WhereHeGoesOn()
    {
        if (Hub.GetHeroStat() is not { } hero || !IsAtTheEnd && !IsLeftBehind)
            return new(Normal, mapProcessing, stageProcessing);
        List<StageOnOffer> reached = [..
            from difficulty in UtilityGame.listTypeMap
            from map in Enumerable.Range(0, NumberMap)
            from stage in Enumerable.Range(0, listAllMap[map].listMapState.Count)
            where IsUnlocked(difficulty, map, stage) && IsFair(hero, MonsterOf(difficulty, map, stage))
            select new StageOnOffer(difficulty, map, stage)];
        if (reached.Count == 0) return new(Normal, 0, 0);
        return HasAllStars ? LateGoal.Among(reached)
            : reached.MinBy(it => (GetMapStar(it.Map, it.Stage, it.Difficulty), -MonsterOf(it.Difficulty, it.Map, it.Stage).Health))!;
    }

    bool IsAtTheEnd => IsCompletedStage(Normal, mapProcessing, stageProcessing);

    static bool IsFair(Dictionary<StatType, int> hero, Strength monster) =>
        BlowsHeStands(hero, monster) >= Math.Max(FairBlows, FairShare * monster.Health / After(monster.Defence, hero[StatType.PhysicalDamage]));

    static float BlowsHeStands(Dictionary<StatType, int> hero, Strength monster) =>
        hero[StatType.Health] / After(hero[StatType.PhysicalDefense], monster.Attack);

    static float After(float defence, float blow) => new PhysicalDefense(defence, 0).GetFinal(blow);

    float BlowsHeStands(TypeLevelMap difficulty, int mapId, int stageId) =>
        Hub.GetHeroStat() is { } hero ? BlowsHeStands(hero, MonsterOf(difficulty, mapId, stageId)) : float.PositiveInfinity;

    readonly record struct Strength(float Attack, float Defence, float Health);

    /// <summary>The strength of the first monsters in a stage.</summary>
    Strength MonsterOf(TypeLevelMap difficulty, int mapId, int stageId)
    {
        var data = ObjectDataManager.Instance;
        if (GetDataStageRaw(mapId, stageId).ListDataSpawnEnemy is not [var zone, ..]) return default;
        var level = (int)zone.dataSpawnPoint[0].dataEnemyOfTurn[0].randomLevel.X;
        var harder = data.listDataGameDifficult[UtilityGame.GetTypeMapId(difficulty)];
        var monster = data.dataLevelConfigPVE[Measure].dataState[0].dataLevel[level];
        return new(monster.Attack * harder.damage, monster.Def * harder.def, monster.HpMax * harder.hp);
    }
}
