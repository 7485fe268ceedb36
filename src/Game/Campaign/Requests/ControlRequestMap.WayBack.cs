using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The window may lie twice in the way back: from a stage to what drops there, and on to another stage where that drops.</summary>
public sealed partial class ControlRequestMap
{
    /// <summary>Which stage each of them was about, by the length of the way back.</summary>
    readonly Dictionary<int, StageOnOffer> asked = [];
    bool isAsked;

    /// <summary>The present stage, also while another window hides this one.</summary>
    public StageOnOffer? Asked => asked.GetValueOrDefault(originPanelTypes.Count);

    public void RequestSelectMap(TypeLevelMap difficulty, int mapId, int stageId) => RequestSelectMap(new(difficulty, mapId, stageId));

    public void RequestSelectMap(StageOnOffer stage)
    {
        isAsked = true;
        Navigator.OpenPopupAndKeepParent(MapRequest);
        isAsked = false;
        asked[originPanelTypes.Count] = stage;
        Ask(stage);
    }

    protected override void OnOpen()
    {
        if (!isAsked && Asked is { } stage) Ask(stage);
    }
}

public sealed record StageOnOffer(TypeLevelMap Difficulty, int Map, int Stage)
{
    /// <summary>What is to be won there; "" for the campaign's next stage.</summary>
    public string Why { get; init; } = "";

    /// <summary>What the signpost says.</summary>
    public string Sign
    {
        get
        {
            var road = Difficulty == TypeLevelMap.Normal ? StageNames.Land(Map) : UtilityGame.GetLocalizeTypeLevelMap(Difficulty);
            var where = $"{road} {StageNames.Number(Map, Stage)}";
            return Why == "" ? where : Localize.Text("goes_there_for", where, Why);
        }
    }

    public int Id => UtilityGame.GetStageId(Difficulty, Map, Stage);

    /// <summary>In the same land, on the same difficulty.</summary>
    public bool IsBeside(StageOnOffer other) => (Difficulty, Map) == (other.Difficulty, other.Map);
}
