namespace Game;

/// <summary>A sentence in the record. Where there is nothing to tell it is left out.</summary>
public sealed class DiaryLine : Component
{
    public const string Nothing = "-";

    public string key = "";
    public Label sentence = null!;

    public void Tell(string value)
    {
        Object.On = value != Nothing;
        sentence.Text = Object.On ? Localize.Text(key, $"[B8431F]{value}[-]") : Nothing;
    }
}
