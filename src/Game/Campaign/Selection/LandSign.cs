namespace Game;

/// <summary>Leads to the land beside this one. It may be looked at before it is open.</summary>
public sealed class LandSign : Component
{
    public Label land = null!, note = null!;
    public SceneObject closed = null!;

    public void Show(int mapId)
    {
        Object.On = (uint)mapId < (uint)MapLevelManager.Instance.NumberMap;
        if (!Object.On) return;
        land.Text = StageNames.Land(mapId);
        closed.On = !MapLevelManager.Instance.IsUnlocked(TypeLevelMap.Normal, mapId, 0);
        note.Text = closed.On ? Localize.Text("after_stage", StageNames.Number(mapId - 1, UtilityGame.MAX_STAGE_ID)) : "";
    }
}
