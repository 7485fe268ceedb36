using static Game.QualityState;

namespace Game;

/// <summary>How many pictures a second are drawn: each press takes the next lower number, and after the lowest the highest.</summary>
public sealed class ButtonQuality : Component
{
    static readonly (QualityState Quality, string Key)[] Steps =
    [
        (Ultra, "ultra"),
        (High, "high"),
        (Medium, "medium"),
        (Low, "low"),
        (VeryLow, "very_low"),
    ];

    public Label txtQuality = null!;

    static int Now => Array.FindIndex(Steps, step => (int)step.Quality == Hub.Quality);

    public void Show()
    {
        if (Now >= 0) txtQuality.Text = Localize.Text(Steps[Now].Key);
    }

    public void ButtonClick()
    {
        Hub.Quality = (int)Steps[(Now + 1) % Steps.Length].Quality;
        Show();
    }
}
