namespace Game;

/// <summary>
/// How the selected hero measures up to a stage. The campaign belongs to all heroes: a new one, or one born again, isn't as far as it is.
/// </summary>
public partial class MapLevelManager
{
    /// <summary>Who grows with the campaign stands fair blows everywhere. Few blows mean that he has no business there.</summary>
    const float FairBlows = 20, FewBlows = 12;

    /// <summary>The very first monster. Others hit harder or softer: they would measure themselves, not the stage.</summary>
    const int Measure = 0;

    public bool IsFarTooHard(TypeLevelMap difficulty, int mapId, int stageId) => BlowsHeStands(difficulty, mapId, stageId) < FewBlows;

    /// <summary>The campaign's own next stage would kill him at once.</summary>
    bool IsLeftBehind => IsFarTooHard(TypeLevelMap.Normal, mapProcessing, stageProcessing);

    /// <summary>The hardest that is open; for a hero whom the campaign has left behind, one that he can stand.</summary>
    public TypeLevelMap DifficultyToOffer(int mapId, int stageId)
    {
        var difficulty = GetLevelMapMaxUnlock(mapId, stageId);
        while (difficulty > TypeLevelMap.Normal && IsLeftBehind && IsFarTooHard(difficulty, mapId, stageId)) difficulty--;
        return difficulty;
    }

    /// <summary>Where the campaign goes on; for a hero whom that would kill, the last stage that he is fit for.</summary>
    public (int Map, int Stage) WhereHeGoesOn()
    {
        var (map, stage) = (mapProcessing, stageProcessing);
        if (!IsLeftBehind) return (map, stage);
        while (map + stage > 0 && BlowsHeStands(TypeLevelMap.Normal, map, stage) < FairBlows)
            (map, stage) = stage > 0 ? (map, stage - 1) : (map - 1, listAllMap[map - 1].listMapState.Count - 1);
        return (map, stage);
    }

    float BlowsHeStands(TypeLevelMap difficulty, int mapId, int stageId)
    {
        var data = ObjectDataManager.Instance;
        if (GameManager.Instance.GetHeroStat() is not { } hero) return float.PositiveInfinity;
        if (GetDataStageRaw(mapId, stageId).ListDataSpawnEnemy is not [var zone, ..]) return float.PositiveInfinity;
        var level = (int)zone.dataSpawnPoint[0].dataEnemyOfTurn[0].randomLevel.X;
        var harder = data.listDataGameDifficult[UtilityGame.GetTypeMapId(difficulty)].damage;
        var attack = data.dataLevelConfigPVE[Measure].dataState[0].dataLevel[level].Attack * harder;
        return hero[StatType.Health] / new PhysicalDefense(hero[StatType.PhysicalDefense], 0).GetFinal(attack);
    }
}
