namespace Engine;

/// <summary>A text to begin with: what the player types replaces it.</summary>
public partial class TextBox
{
    /// <summary>The arrows choose whose text it is, and go on doing so while it is only typed.</summary>
    public bool LeavesArrows;

    string? suggestion;

    /// <summary>Something that he has typed since is there: Left leads back into the text, and Escape only ends it.</summary>
    bool hasTyped;

    /// <summary>Arrows and Escape are the game's: the player hasn't begun to edit the text.</summary>
    public bool Suggested { get; private set; }

    /// <summary>Takes the focus and selects the text.</summary>
    public void Suggest()
    {
        suggestion = Value;
        Await();
    }

    /// <summary>Takes the focus, and leaves arrows and Escape to the game until the player edits the text. Only what was suggested is selected.</summary>
    public void Await()
    {
        Focus();
        if (Value == suggestion) Select(0, Value.Length);
        (Suggested, hasTyped) = (Focused, false);
        if (!Focused) Engine.Focus.Leading?.Keeps(this, isSuggested: true);
    }

    bool IsForGame(string key)
    {
        if (hasTyped && key is "Left" or "Escape") return false;
        if (key == "Escape") Leave();
        return key is "Left" or "Right" or "Up" or "Down" or "Escape";
    }
}
