/*
 * Fills the stages of campaign and raids with times, rewards and monsters from design tables.
 * LoadLevelBonusData hands each row to EditDataBonusMap or EditDataBonusRaid, which write into
 * stages already present in listAllMap and listRaidMap and drop other rows. LoadAllRaidDataSpawn
 * adds raid stages where its texts need them, then loads their monsters and power.
 */
namespace Game;

/// <summary>Reads the stages from the design tables, once, before the game asks for them.</summary>
public partial class MapLevelManager
{
    const string CampaignFile = "Others/BonusLevel", RaidFile = "Mode Raid/BonusRaid";

    /// <summary>Rows beyond the stages that there are count for nothing. Raids have a table of their own.</summary>
    public void LoadLevelBonusData(IReadOnlyList<Sound> musicClips)
    {
        var rows = CSVReader.Read(CampaignFile);
        for (var i = 0; i < rows.Count; i++)
        {
            var row = rows[i];
            EditDataBonusMap(i, row.Int("timeOfLevel"), row.Int("time3Stars"), row.Int("time2Stars"),
                row.Int("goldBonus"), row.Int("expBonus"), row.Int("staminaCost"), row.Int("skip"));
        }
        // Without the raid table loading ends here, with the campaign rows already written.
        if (Assets.Get<TextAsset>(RaidFile) is not { } raids) return;
        // The tune is looked up before EditDataBonusRaid checks the ids, so an unknown name is
        // logged even for a row that is then dropped. The reward cell is cut at each '~': two
        // marks give three items.
        foreach (var row in CSVReader.Read(raids))
            EditDataBonusRaid(row.Int("id"), row.Int("idStage"), row.Int("timeOfLevel"), row.Int("time3Stars"), row.Int("time2Stars"),
                row.Enum<TypeLevelMap>("typeMap"), row.Int("idMap"), GetAudioMap(musicClips, row.Text("sound")),
                row.Int("levelRequier"), row.Int("battlePoint"),
                row.Read("reward", items => items.Split('~').Select(item => new Item(item)).ToList()),
                row.Read("ads_reward", item => new Item(item)));
    }

    public void EditDataBonusMap(
        int rowIndex, int timeOfLevel, int time3Stars, int time2Stars, int gold, int exp, int staminaCost, int skip)
    {
        // The place of a row tells its stage, the reverse of GetLevelMap. If a map had 10 stages,
        // row 23 would be map 2, stage 3, and a row put in between would shift all that follow.
        var (map, stageId) = Math.DivRem(rowIndex, UtilityGame.MAX_STAGE_IN_MAP);
        if (map >= NumberMap || stageId >= listAllMap[map].listMapState.Count) return;
        var stage = listAllMap[map].listMapState[stageId];
        stage.stageId = stageId;
        stage.name = $"Stage{stageId + 1}";
        stage.isBoss = stageId == UtilityGame.MAX_STAGE_ID;
        stage.timeInMap = timeOfLevel;
        stage.time3Star = time3Stars;
        stage.time2Star = time2Stars;
        stage.rwGold = gold;
        stage.rwExp = exp;
        stage.stamina = staminaCost;
        // Below 0 there is no daily limit, see CheckSkipUnlimited.
        stage.skip = skip;
    }

    public void EditDataBonusRaid(
        int raidMapId, int stageIndex, int timeOfLevel, int time3Stars, int time2Stars, TypeLevelMap difficulty, int idMap,
        Sound? music, int levelRequier, int battlePoint, List<Item> rewards, Item adReward)
    {
        if (raidMapId >= NumberRaid || stageIndex >= listRaidMap[raidMapId].listMapState.Count) return;
        var stage = listRaidMap[raidMapId].listMapState[stageIndex];
        stage.timeInMap = timeOfLevel;
        stage.time3Star = time3Stars;
        stage.time2Star = time2Stars;
        stage.typeMap = difficulty;
        stage.bgAudio = music;
        stage.levelRequier = levelRequier;
        stage.battleP = battlePoint;
        stage.reward = rewards;
        stage.adReward = adReward;
    }

    public static Sound? GetAudioMap(IReadOnlyList<Sound> musicClips, string name)
    {
        foreach (var clip in musicClips)
            if (clip.Name == name) return clip;
        Log.Error($"Name can't be found: {name}");
        return null;
    }

    /// <summary>`spawnTexts` has for each raid the texts of its stages, in order.</summary>
    public void LoadAllRaidDataSpawn(IReadOnlyList<IReadOnlyList<TextAsset>> spawnTexts, ObjectDataManager tables)
    {
        for (var raid = 0; raid < Math.Min(NumberRaid, spawnTexts.Count); raid++)
        {
            // This list only grows; stages beyond the texts stay as they are.
            var stages = listRaidMap[raid].listMapState;
            while (stages.Count < spawnTexts[raid].Count) stages.Add(new());
            for (var i = 0; i < spawnTexts[raid].Count; i++)
            {
                stages[i].LoadDataSpawnPoint(spawnTexts[raid][i], tables);
                // An unknown monster is only logged, and loading goes on.
                foreach (var id in stages[i].listEnemyId.Keys)
                    if (!tables.dataLevelConfigPVE.ContainsKey(id)) Log.Error($"There is no monster {id}.");
                // RaidLevel passes on its typeMap as it stands at this moment: Normal on a stage
                // just added.
                stages[i].LoadDataPower(tables);
            }
        }
    }
}
