namespace Engine;

/// <summary>A text to begin with: what the player types replaces it.</summary>
public partial class TextBox
{
    string? suggestion;

    /// <summary>The text is selected as a whole, and the player has left it so.</summary>
    public bool Suggested { get; private set; }

    /// <summary>Takes the focus and selects the text. As long as the player leaves it so, arrows and Escape stay the game's.</summary>
    public void Suggest()
    {
        SelectAll();
        suggestion = Value;
        Suggested = Focused;
        if (!Focused) Engine.Focus.Leading?.Keeps(this, isSuggested: true);
    }

    bool IsForGame(string key)
    {
        if (key == "Escape") Leave();
        return key is "Left" or "Right" or "Up" or "Down" or "Escape";
    }
}
