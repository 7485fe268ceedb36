namespace Game;

/// <summary>The hero that is played, wherever a window shows him.</summary>
public sealed class OwnFigure : Component
{
    /// <summary>Shows him in the gear that he begins with.</summary>
    public bool isNew;

    protected override void OnShown()
    {
        var skin = Get<SkinPlayer>()!;
        if (!isNew) skin.Dress();
        else
        {
            skin.Become(Hub.selectedHeroId);
            skin.UpdateInfoSkin(0, 0, false, -1);
        }
    }
}
