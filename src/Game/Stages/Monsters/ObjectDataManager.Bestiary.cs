namespace Game;

/// <summary>Where monsters are met.</summary>
public partial class ObjectDataManager
{
    /// <summary>As players read it.</summary>
    public string GetEnemyNameById(int id)
    {
        if ((uint)id < listEnemiesName.Count) return Localize.Text($"monster_{id}");
        Log.Error($"Id enemy is not exist: {id}");
        return "";
    }

    /// <summary>The first stage where it comes; none for those of the raids.</summary>
    public (int Map, int Stage)? GetMapAndStageNerarestContainMonster(int monster)
    {
        for (var map = 0; map < listEnemyCollection.Count; map++)
            if (listEnemyCollection[map].enemyStage.FindIndex(met => met.Contains(monster)) is >= 0 and var stage) return (map, stage);
        return null;
    }

    /// <summary>Quests may ask for it: it comes on a stage that is open, and is neither a boss nor an elite, which come too seldom.</summary>
    public bool CanBeHunted(int monster) =>
        GetMapAndStageNerarestContainMonster(monster) is var (map, stage)
        && MapLevelManager.Instance.IsUnlocked(TypeLevelMap.Normal, map, stage)
        && !enemycollectionData.listBossCollection.Contains(monster)
        && !enemycollectionData.listEliteCollection.Contains(monster);
}
