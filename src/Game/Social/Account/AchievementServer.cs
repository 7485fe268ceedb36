namespace Game;

/// <summary>Tells the games service of achievements that it knows. What it refused is told again next time.</summary>
public static class AchievementServer
{
    const double Done = 100;

    /// <summary>What the service was told in this run, by the achievement's id.</summary>
    sealed class Reported : Dictionary<int, double>;

    public static void SyncAllAchievement()
    {
        if (!SocialManager.Instance.IsLogin || !Hub.IsCorrectAccount()) return;
        foreach (var row in ObjectDataManager.Instance.dataAchievement.listAchievement)
            if (row.ServerId != "") Sync(row);
    }

    /// <summary>Opens the service's own list.</summary>
    public static void ShowAchievementUI() => SocialManager.Instance.ShowAchievement();

    static void Sync(AchievementCsv row)
    {
        if (!row.isIncremental && !row.IsRewarded) return;
        var progress = row.isIncremental ? row.CurrentStep : Done;
        var reported = Application.State<Reported>();
        if (progress == reported.GetValueOrDefault(row.id, -1)) return;
        SocialManager.Instance.ReportProgress(row.ServerId, progress, taken =>
        {
            if (taken) reported[row.id] = progress;
        });
    }
}
