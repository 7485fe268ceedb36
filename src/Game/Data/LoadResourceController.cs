using static Game.ResourcesFolderPath;

namespace Game;

/// Where each design table lies. Remembers what it found, and what it didn't, as long as its scene lasts.
public sealed class LoadResourceController : SingletonMono<LoadResourceController>
{
    readonly Dictionary<string, object?> resourceCache = [];

    /// Nothing when there is no such resource, or one of another kind.
    public T? Load<T>(string path, string fileName) where T : class
    {
        var key = path + fileName;
        if (!resourceCache.TryGetValue(key, out var found)) resourceCache[key] = found = Assets.Get<T>(key);
        return found as T;
    }

    public DataCreatedPlayer? LoadCreatePlayer() => Load<DataCreatedPlayer>(FORDER_DATA, "CreatedPlayerData");
    public CSVDataSpecialEnemy? LoadSpecialEnemy() => Load<CSVDataSpecialEnemy>(FORDER_DATA, "CSVSpecialEnemy");
    public DataName? LoadName() => Load<DataName>(FORDER_DATA, "NameData");
    public DataAllName? LoadAllName() => Load<DataAllName>(FORDER_DATA, "AllNameData");
    public DataEnemiesName? LoadEnemiesName() => Load<DataEnemiesName>(FORDER_DATA, "EnemiesNameData");
    public DataEnemyPVE? LoadEnemyPVE() => Load<DataEnemyPVE>(FORDER_DATA, "EnemyPVEData");
    public DataGameDiff? LoadGameDiff() => Load<DataGameDiff>(FORDER_DATA, "GameDiffData");
    public DataUnLock? LoadUnLock() => Load<DataUnLock>(FORDER_DATA, "UnLockData");
    public DataExchangeRate? LoadExchangeRate() => Load<DataExchangeRate>(FORDER_DATA, "ExchangeRateData");
    public HeroCollection? LoadHeroCollection() => Load<HeroCollection>(FORDER_PLAYER, "HeroCollection");
    public SkillPrice? LoadSkillPrice() => Load<SkillPrice>(FORDER_PLAYER, "SkillConnection/SkillPrice");
    public SkillCollection? LoadSkillCollection() => Load<SkillCollection>(FORDER_SKILL, "SkillCollection");
    public EquipmentCollection? LoadEquipmentCollection() => Load<EquipmentCollection>(FORDER_EQUIPMENT, "EquipmentCollection");
}
