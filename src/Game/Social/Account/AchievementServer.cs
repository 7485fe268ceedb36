namespace Game;

/// <summary>Tells the games service of achievements that it knows. What it didn't take is told again next time.</summary>
public static class AchievementServer
{
    const double Done = 100;

    public static void SyncAllAchievement()
    {
        if (!SocialManager.Instance.IsLogin) return;
        foreach (var row in ObjectDataManager.Instance.dataAchievement.listAchievement)
            if (row.ServerId != "") Sync(row);
    }

    static void Sync(AchievementCsv row)
    {
        if (!row.isIncremental && !row.IsRewarded) return;
        var progress = row.isIncremental ? row.CurrentStep : Done;
        if (progress == row.reported) return;
        SocialManager.Instance.ReportProgress(row.ServerId, progress, taken =>
        {
            if (taken) row.reported = progress;
        });
    }
}
