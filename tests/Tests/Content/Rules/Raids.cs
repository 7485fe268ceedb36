/// <summary>Every stage of a raid can be fought to its end, and pays. What its monsters carry is no prize of its own.</summary>
class Raids : ContentRule
{
    const int Zones = 3, LastLevel = 100, Lessons = 1;

    static IReadOnlyDictionary<string, string> Texts => Assets.Get<LanguageData>("Languages/English")!.currentLanguageStrings;

    public override IEnumerable<string> Breaches() =>
        from raid in MapLevelManager.Instance.listRaidMap.Index()
        from stage in raid.Item.listMapState.Index()
        from breach in Check(raid.Index, stage.Item)
        select $"raid {raid.Index}, stage {stage.Index}: {breach}";

    static IEnumerable<string> Check(int raid, RaidLevel stage)
    {
        var monsters = stage.AllWhoCome.ToList();
        return
        [
            .. Unless(stage is { reward.Count: > 0, levelRequier: > 0 } && stage.bgAudio != null, "no reward, level or music"),
            .. Unless(stage.timeInMap > stage.time3Star && stage.time3Star > stage.time2Star && stage.time2Star > 0,
                "its times don't fall"),
            .. Unless(stage.ListDataSpawnEnemy.Count == Zones, $"{stage.ListDataSpawnEnemy.Count} zones"),
            .. Unless(monsters.TrueForAll(monster => monster.randomLevel is { X: >= 0, Y: <= LastLevel }), "a monster has no such level"),
            .. monsters.Where(CarriesMoreThanLater).Select(monster => $"monster {monster.idE} carries more gold than ten levels later"),
            .. raid != Lessons ? [] : monsters.Where(master => !Texts.ContainsKey($"lesson_{master.idE}"))
                .Select(master => $"monster {master.idE} teaches nothing"),
        ];
    }

    static bool CarriesMoreThanLater(DataEnemySpawn monster)
    {
        var levels = Data.dataLevelConfigPVE[monster.idE].dataState[0].dataLevel;
        var level = (int)monster.randomLevel.X;
        return levels[level].coinDrop.X > levels[Math.Min(level + 10, LastLevel)].coinDrop.Y;
    }
}
