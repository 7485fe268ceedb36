using System.Globalization;

namespace Game;

/// <summary>The best day of one kind.</summary>
public sealed class BestDaysBoard : Component
{
    public string leaderboard = "";
    public Label day = null!, score = null!;

    /// <summary>One of them is shown.</summary>
    public SceneObject best = null!, none = null!;

    public void Show(IEnumerable<BestDay> results)
    {
        var day = results.MaxBy(static result => result.score);
        best.On = day is { score: > 0 };
        none.On = !best.On;
        this.day.Text = day?.day ?? "";
        score.Text = day?.score.ToString("N0", CultureInfo.InvariantCulture) ?? "";
    }
}
