/// <summary>Every stage of the campaign can be fought to its end, and pays.</summary>
class Stages : ContentRule
{
    const int Zones = 3, LastLevel = 100;

    public override IEnumerable<string> Breaches()
    {
        var campaign = MapLevelManager.Instance;
        Localize.CurrentLanguageStrings = Assets.Get<LanguageData>("Languages/English")!.currentLanguageStrings;
        return
        [
            .. Unless(campaign.NumberMap == 6, $"{campaign.NumberMap} lands"),
            .. Unless(campaign.mapTryHeroTutorials.Count > 0, "the first battle has no stage"),
            .. campaign.listAllMap.SelectMany((map, land) =>
                Unless(map.listMapState.Count == UtilityGame.MAX_STAGE_IN_MAP, $"land {land} has {map.listMapState.Count} stages")),
            .. from map in campaign.listAllMap.Index()
               from stage in map.Item.listMapState
               from breach in Check(map.Index, stage)
               select $"land {map.Index}, {stage.name}: {breach}",
            .. campaign.listAllMap.SelectMany((map, land) => map.listMapState.Select((_, stage) => StageNames.Stage(land, stage)))
                .Zip(Balance.Roads.Names).Where(names => names.First != names.Second).Select(names => $"src/Balance/Roads.cs calls {names.First} {names.Second}"),
            .. campaign.listAllMap.SelectMany((map, land) => Crowded(map).Select(monster => $"land {land}: monster {monster} doesn't come alone at first")),
        ];
    }

    /// <summary>Whoever is met for the first time has the turn to himself.</summary>
    static IEnumerable<int> Crowded(MapTotalLevel map)
    {
        var known = new HashSet<int>();
        foreach (var turn in map.listMapState.SelectMany(stage => stage.ListDataSpawnEnemy).SelectMany(zone => zone.dataSpawnPoint))
            foreach (var entry in turn.dataEnemyOfTurn)
                if (known.Add(entry.idE) && turn.dataEnemyOfTurn.Count > 1)
                    yield return entry.idE;
    }

    static IEnumerable<string> Check(int land, MapLevel stage)
    {
        var zones = stage.ListDataSpawnEnemy;
        var entries = zones.SelectMany(zone => zone.dataSpawnPoint).SelectMany(turn => turn.dataEnemyOfTurn).ToList();
        var boss = Data.enemycollectionData.listBossCollection[land];
        return
        [
            .. Unless(stage is { rwGold: > 0, rwExp: > 0, stamina: > 0 } && stage.bgAudio != null, "no reward, price or music"),
            .. Unless(stage.timeInMap > stage.time3Star && stage.time3Star > stage.time2Star && stage.time2Star > 0,
                "its times don't fall"),
            .. Unless(zones.Count is > 0 and <= Zones, $"{zones.Count} zones"),
            .. Unless(entries.TrueForAll(entry => entry.randNumEnemy.X >= 1), "a turn may stay empty"),
            .. Unless(entries.TrueForAll(entry => entry.randomLevel is { X: >= 0, Y: <= LastLevel }), "a monster has no such level"),
            .. Unless(stage.isBoss == entries.Exists(entry => entry.idE == boss && !entry.isSpecial), "the boss belongs to the last stage"),
            .. Unless(!stage.isBoss || entries[^1].idE == boss, "the boss isn't the last"),
        ];
    }
}
