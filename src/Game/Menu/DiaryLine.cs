namespace Game;

/// <summary>A sentence in the record. Where there is nothing to tell there is none.</summary>
public sealed class DiaryLine : Component
{
    public string key = "";
    public Label sentence = null!;

    public void Tell(string value)
    {
        Object.On = value != "";
        sentence.Text = UtilityGame.Format(Localize.GetLocalizedString(key), $"[B8431F]{value}[-]");
    }
}
