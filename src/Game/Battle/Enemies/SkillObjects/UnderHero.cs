namespace Game;

/// <summary>Appears on the ground where the hero stands, and stays there.</summary>
public class UnderHero : Component
{
    protected override void OnShown()
    {
        if (ManagerModeBase.Instance?.GetPlayer() is { } hero && !ManagerMapBase.IsNull)
            Object.ScenePlace = new(hero.transformPosAnim.ScenePlace.X, ManagerMapBase.Instance.groundY, 0);
    }
}
