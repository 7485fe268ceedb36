namespace Engine;

/// <summary>A text to begin with: what the player types replaces it.</summary>
public partial class TextBox
{
    const float MarkMargin = 4;

    /// <summary>Lies behind a text that is only suggested.</summary>
    public Widget? Mark;

    /// <summary>The text is marked as a whole.</summary>
    public bool Suggested
    {
        get;
        private set
        {
            if (field == value) return;
            field = value;
            Refresh();
        }
    }

    /// <summary>Takes the focus and marks the text. As long as the player leaves it so, arrows and Escape stay the game's.</summary>
    public void Suggest()
    {
        Focus();
        Suggested = Focused && Value != "";
    }

    bool IsForGame(string key)
    {
        if (key == "Escape") Leave();
        return key is "Left" or "Right" or "Up" or "Down" or "Escape";
    }

    void ClearSuggestion()
    {
        if (!Suggested) return;
        Suggested = false;
        Write("", "");
    }

    void ShowMark()
    {
        if (Mark == null) return;
        Mark.Object.On = Suggested;
        if (!Suggested || Label == null) return;
        Mark.Width = Label.TextSize.X + 2 * MarkMargin;
        Mark.Object.Place = Mark.Object.Place with { X = Label.Object.Place.X + Label.Box.Low.X - MarkMargin };
    }
}
