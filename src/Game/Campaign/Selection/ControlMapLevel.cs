using static Game.TypeLevelMap;

namespace Game;

/// <summary>A land of the campaign with its stages, and the ways to the lands beside it.</summary>
public sealed partial class ControlMapLevel : AnimatorPanel
{
    const float UntilCovered = 1;

    /// <summary>By stage id.</summary>
    public LevelMapSelect[] itemLevel = [];

    /// <summary>By map id.</summary>
    public SceneObject[] imgBGMap = [];

    public Label txtNameMap = null!;
    public LandSign btnNextMap = null!, btnBackMap = null!;

    /// <summary>The stars of this land on the easiest difficulty that lacks some.</summary>
    public Picture sprStar = null!;
    public Label txtStar = null!;

    public int indexMap;

    static MapLevelManager Campaign => MapLevelManager.Instance;

    protected override void OnOpen() => LoadUIMap();

    /// <summary>Shows the land where the campaign goes on.</summary>
    public void LoadUIMap()
    {
        Campaign.SetMapProcess();
        LoadMap(Campaign.mapProcessing);
    }

    public void NextMap() => LoadMap(indexMap + 1);
    public void BackMap() => LoadMap(indexMap - 1);

    public void LoadMap(int mapId)
    {
        if ((uint)mapId >= (uint)Campaign.NumberMap) return;
        StopLighting();
        indexMap = mapId;
        for (var stage = 0; stage < itemLevel.Length; stage++) Fill(itemLevel[stage], stage);
        txtNameMap.Text = StageNames.Land(mapId);
        for (var map = 0; map < imgBGMap.Length; map++) imgBGMap[map].On = map == Math.Min(mapId, imgBGMap.Length - 1);
        btnNextMap.Show(mapId + 1);
        btnBackMap.Show(mapId - 1);
        ShowStars();
    }

    void Fill(LevelMapSelect item, int stage)
    {
        var stages = Campaign.listAllMap[indexMap].listMapState;
        var open = stage < stages.Count && Campaign.IsUnlocked(Normal, indexMap, stage);
        var difficulty = open ? Campaign.GetLevelMapMaxPass(indexMap, stage) : Normal;
        var design = stages.ElementAtOrDefault(stage);
        item.isLastMap = stage >= stages.Count - 1;
        var stars = open ? Campaign.GetMapStar(indexMap, stage, difficulty) : 0;
        item.UpdateInfo(difficulty, indexMap, stage, stars, open, design is { isBoss: true }, design is { isSpecial: true });
    }

    void ShowStars()
    {
        var most = Campaign.listAllMap[indexMap].listMapState.Count * MapLevelManager.MostStars;
        var difficulty = UtilityGame.listTypeMap.FirstOrDefault(difficulty => Campaign.GetMapStar(indexMap, difficulty) < most, UtilityGame.listTypeMap[^1]);
        sprStar.Sprite = StageNames.StarOf(difficulty);
        txtStar.Text = $"{Campaign.GetMapStar(indexMap, difficulty)}/{most}";
    }

    /// <summary>Shows the first land up to this one that is open on the difficulty and not yet won on it; without one, this land.</summary>
    public void LoadAndCheckCanPlayMap(TypeLevelMap difficulty, int mapId)
    {
        if (!Hub.isTest)
            for (var map = 0; map <= mapId; map++)
            {
                if (Campaign.IsCompletedMap(difficulty, map)) continue;
                if (Campaign.IsCompletedMap(difficulty - 1, map)) mapId = map;
                break;
            }
        LoadMap(mapId);
    }

    // The map covers the menu's landscape, which needn't be drawn then.
    public override void OpenPanelOnly()
    {
        base.OpenPanelOnly();
        After(UntilCovered, Background.CloseLayerBg, real: true);
    }

    public override void ClosePanelOnly()
    {
        Uncover();
        base.ClosePanelOnly();
    }

    public override void CloseNotPlayAnimation()
    {
        Uncover();
        base.CloseNotPlayAnimation();
    }

    void Uncover()
    {
        StopLighting();
        Campaign.isLampNew = false;
        Cancel(Background.CloseLayerBg);
        Background.OpenLayerBg();
    }

    static ControlUIBg Background => Menu.controlUIBg;
}
