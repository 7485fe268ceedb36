namespace Game;

/// <summary>
/// Suggests a small companion, where the market's notice would come. Nothing opens it by itself: `open UI/PetSuggest` in the developer
/// console does.
/// </summary>
public sealed class ControlUIPetSuggest : AnimatorPanel
{
    /// <summary>The notice keeps quiet after it.</summary>
    public override void Close()
    {
        base.Close();
        Preferences.Set(ControlUIEventNotice.KeyKnown, 1);
    }

    public void Buy()
    {
        Close();
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.PetSupport);
    }
}
