using System.Globalization;
using Game;

namespace StandIns;

/// <summary>Counts what each day has brought, for boards of best days.</summary>
public sealed class DayBook
{
    /// <summary>The present day of a board.</summary>
    sealed class Count
    {
        public string leaderboard = "", day = "";
        public long total, today;
    }

    /// <summary>Days of each board. No window shows more, and the file is written after each fight.</summary>
    const int Most = 10;

    public List<BestDay> best = [];
    [Stored] List<Count> counts = [];

    /// <param name="total">The sum of all time, or the day's own result for boards of single feats.</param>
    public void Take(string leaderboard, long total)
    {
        var today = Clock.Local.ToString(BestDay.Form, CultureInfo.InvariantCulture);
        Write(leaderboard, today, leaderboard == LeaderboardManager.ComboRank ? total : Gained(leaderboard, today, total));
    }

    /// <summary>What was earned before the first count belongs to no day, unless the player has begun today.</summary>
    long Gained(string leaderboard, string today, long total)
    {
        if (counts.Find(count => count.leaderboard == leaderboard) is not { } count)
        {
            var isYoung = GameCounter.Instance.FirstPlayTime.Date == Clock.Local.Date;
            counts.Add(count = new() { leaderboard = leaderboard, day = today, total = isYoung ? 0 : total });
        }
        if (count.day != today) (count.day, count.today) = (today, 0);
        count.today += Math.Max(0, total - count.total);
        count.total = total;
        return count.today;
    }

    void Write(string leaderboard, string day, long score)
    {
        var written = best.Find(line => line.leaderboard == leaderboard && line.day == day);
        if (score <= (written?.score ?? 0)) return;
        if (written == null) best.Add(written = new() { leaderboard = leaderboard, day = day });
        written.score = score;
        var rest = best.Where(line => line.leaderboard == leaderboard).OrderByDescending(static line => line.score).Skip(Most).ToHashSet();
        best.RemoveAll(rest.Contains);
    }

    /// <summary>Begins anew, as other heroes have other sums.</summary>
    public void CountAnew() => counts.Clear();
}
