namespace Game;

/// <summary>A sentence in the record. Where there is nothing to tell there is a dash.</summary>
public sealed class DiaryLine : Component
{
    public const string Nothing = "-";

    public string key = "";
    public Label sentence = null!;

    public void Tell(string value) => sentence.Text = value == Nothing
        ? Nothing
        : Localize.Text(key, $"[B8431F]{value}[-]");
}
