using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The player's way may lead through this window twice: from a stage to what drops there, and on to where else it drops.</summary>
public sealed partial class ControlRequestMap
{
    /// <summary>What each time was about, by how far the way had led.</summary>
    readonly Dictionary<int, StageOnOffer> asked = [];
    bool isAsked;

    /// <summary>Also while another window hides this one.</summary>
    public StageOnOffer? Asked => asked.GetValueOrDefault(originPanelTypes.Count);

    public void RequestSelectMap(TypeLevelMap difficulty, int mapId, int stageId)
    {
        isAsked = true;
        Navigator.OpenPopupAndKeepParent(MapRequest);
        isAsked = false;
        asked[originPanelTypes.Count] = new(difficulty, mapId, stageId);
        Ask(difficulty, mapId, stageId);
    }

    protected override void OnOpen()
    {
        if (!isAsked && Asked is { } stage) Ask(stage.Difficulty, stage.Map, stage.Stage);
    }
}

public sealed record StageOnOffer(TypeLevelMap Difficulty, int Map, int Stage)
{
    /// <summary>What is to be had there; "" where that goes without saying.</summary>
    public string Why { get; init; } = "";
}
