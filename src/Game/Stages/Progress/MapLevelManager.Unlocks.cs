using static Game.TypeLevelMap;

namespace Game;

/// <summary>Which stage may be played how hard.</summary>
public partial class MapLevelManager
{
    /// <summary>On `Normal` a stage opens after the one before it, on others after three stars one step easier.</summary>
    public bool IsUnlocked(TypeLevelMap difficulty, int mapId, int stageId) =>
        Hub.isTest || IsEarned(difficulty, mapId, stageId);

    /// <summary>The same without test mode, in which everything is open.</summary>
    public bool IsEarned(TypeLevelMap difficulty, int mapId, int stageId)
    {
        if (IsCompletedStage(difficulty, mapId, stageId)) return true;
        if (difficulty != Normal) return CanClimb(difficulty, mapId, stageId);
        if (mapId + stageId == 0) return true;
        return stageId > 0 ? IsCompletedStage(Normal, mapId, stageId - 1) : IsCompletedMap(Normal, mapId - 1);
    }

    bool CanClimb(TypeLevelMap difficulty, int mapId, int stageId) => GetMapStar(mapId, stageId, difficulty - 1) >= MostStars;

    /// <summary>The hardest on which the stage is won.</summary>
    public TypeLevelMap GetLevelMapMaxPass(int mapId, int stageId) =>
        Hardest(difficulty => IsCompletedStage(difficulty, mapId, stageId), Normal);

    /// <summary>The hardest on which the stage is open; `None` for a stage that is closed.</summary>
    public TypeLevelMap GetLevelMapMaxUnlock(int mapId, int stageId) =>
        Hardest(difficulty => IsUnlocked(difficulty, mapId, stageId), None);

    static TypeLevelMap Hardest(Predicate<TypeLevelMap> holds, TypeLevelMap otherwise)
    {
        for (var i = UtilityGame.listTypeMap.Length - 1; i >= 0; i--)
            if (holds(UtilityGame.listTypeMap[i])) return UtilityGame.listTypeMap[i];
        return otherwise;
    }

    /// <summary>The hardest difficulty, up to the chosen one, that the stars of the stage allow. Automatic play goes on with it.</summary>
    public TypeLevelMap GetTypeMapAutoNext(TypeLevelMap difficulty, int mapId, int stageId)
    {
        while (difficulty > Normal && !CanClimb(difficulty, mapId, stageId)) difficulty--;
        return difficulty;
    }

    /// <summary>Says what must be won first.</summary>
    public void ShowNotiStateGame(TypeLevelMap difficulty)
    {
        if (difficulty <= Normal || Hub.isTest) return;
        PopupManager.Instance.OpenNotification(Localize.Text("notification_must_complete", UtilityGame.GetLocalizeTypeLevelMap(difficulty - 1)));
    }
}
