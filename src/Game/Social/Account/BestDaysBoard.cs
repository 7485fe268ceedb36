/*
 * Ranks the results it is given by score and hands them by place to a fixed set of lines, which
 * fill or hide themselves.
 */
namespace Game;

/// <summary>A board of the player's best days, the best one first.</summary>
public sealed class BestDaysBoard : Component
{
    public string leaderboard = "";
    public List<BestDayLine> lines = [];

    /// <summary>Shown while there is no result.</summary>
    public SceneObject none = null!;

    public void Show(IEnumerable<BestDay> results)
    {
        var days = results.Where(static result => result.score > 0).OrderByDescending(static result => result.score).ToList();
        none.On = days.Count == 0;
        // Runs over the lines, not the results: with two results and five lines, the last three
        // get null and hide; results beyond the last line are dropped.
        for (var place = 0; place < lines.Count; place++) lines[place].Show(days.ElementAtOrDefault(place));
    }
}

public sealed class BestDayLine : Component
{
    public Label day = null!, score = null!;

    public void Show(BestDay? best)
    {
        Object.On = best != null;
        day.Text = DateOnly.TryParseExact(best?.day, BestDay.Form, out var date) ? Writing.Day(date.ToDateTime(default), "d/M/yyyy") : "";
        score.Text = best?.score.ToString("N0", Writing.Culture) ?? "";
    }
}
