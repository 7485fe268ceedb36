/*
 * Prepares the stages of the lands, the raids and one trial, and hands them to each new
 * MapLevelManager. Prepare reads the spawn tables and the music, and Shared.Get keeps the result.
 * The template then puts the same lists into its own component, so a change to a stage in one game
 * would show in the others. Land builds its stages one by one through Tune and Stage.
 */
namespace Content;

/// <summary>The lands of the campaign and their stages.</summary>
static class Campaign
{
    /// <summary>Each land's music has so many beginnings, which its stages take in turn. The land's thief has music of his own, even where he only passes through.</summary>
    const int Doors = 3;

    /// <summary>
    /// The order gives the land its number: entry 0 reads its spawns from Spawns/Map1.
    /// </summary>
    static readonly (string Tune, string Boss)[] Lands =
    [
        ("DuskRoad", "Boss"), ("MoonWood", "BossMoonWood"), ("SourFen", "BossSourFen"),
        ("EmberCanyon", "BossEmberCanyon"), ("FrostPass", "BossFrostPass"), ("NightCitadel", "BossNightCitadel"),
    ];

    internal const int RaidStages = 11;

    /// <summary>
    /// The order counts here too: the first entry goes with the tables in Spawns/Raid1.
    /// </summary>
    static readonly string[] Raids = ["Music/GoldRaid", "Music/LessonRaid", "Music/TreasureRaid"];

    [Template("Managers/MapLevelManager")]
    static SceneObject MapLevelManager()
    {
        var stages = Shared.Get(typeof(Campaign), static _ => Prepare());
        return new SceneObject("MapLevelManager").With(new MapLevelManager
        {
            listAllMap = stages.listAllMap,
            listRaidMap = stages.listRaidMap,
            mapTryHeroTutorials = stages.mapTryHeroTutorials,
        });
    }

    /// <summary>All stages as the tables have them. They never change, so all running games share them.</summary>
    static MapLevelManager Prepare()
    {
        var data = ObjectDataManager.Instance;
        var campaign = new MapLevelManager
        {
            listAllMap = [.. Enumerable.Range(0, Lands.Length).Select(map => Land(map, data))],
            listRaidMap = [.. Raids.Select(_ => new RaidTotalLevel())],
        };
        // listRaidMap holds freshly made raids up to here. This call and the next bring their
        // tables and tunes, both in the order of Raids.
        campaign.LoadAllRaidDataSpawn([.. Raids.Select((_, raid) => SpawnsOfRaid(raid))], data);
        campaign.LoadLevelBonusData([.. Raids.Select(tune => Assets.Get<Sound>(tune)!)]);
        campaign.mapTryHeroTutorials.Add(Stage("Spawns/Trial", "DuskRoad", data));
        return campaign;
    }

    static TextAsset[] SpawnsOfRaid(int raid) =>
        [.. Enumerable.Range(1, RaidStages).Select(stage => Assets.Get<TextAsset>($"Spawns/Raid{raid + 1}/Stage{stage}")!)];

    static MapTotalLevel Land(int map, ObjectDataManager data) => new()
    {
        listMapState =
        [
            .. Enumerable.Range(0, UtilityGame.MAX_STAGE_IN_MAP)
                .Select(stage => Stage($"Spawns/Map{map + 1}/Stage{stage + 1}", Tune(map, stage), data, Lands[map].Boss)),
        ],
    };

    static string Tune(int map, int stage)
    {
        // Stages 0, 1 and 2 of the first land get DuskRoad, DuskRoad2 and DuskRoad3, and stage 3
        // is back at DuskRoad. The first beginning has no number in its name.
        var door = stage % Doors;
        return Lands[map].Tune + (door == 0 ? "" : $"{door + 1}");
    }

    static MapLevel Stage(string spawns, string tune, ObjectDataManager data, string boss = "Boss")
    {
        var stage = new MapLevel { bgAudio = Assets.Get<Sound>("Music/" + tune), bossAudio = Assets.Get<Sound>("Music/" + boss) };
        stage.LoadDataSpawnPoint(Assets.Get<TextAsset>(spawns)!, data);
        return stage;
    }
}
