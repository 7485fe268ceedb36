namespace Game;

/// <summary>What a hero is and can do.</summary>
public sealed class ControlUICharacterInfomation : AnimatorPanel
{
    public ControlUICharacterCollection pages = null!;

    /// <summary>It opens with the first one.</summary>
    public void OnSelectHero(int heroId)
    {
        if (heroId > 0) pages.Go(heroId);
    }
}
