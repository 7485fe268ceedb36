namespace Game;

/// <summary>All that analytics are told of, apart from goods and money.</summary>
public sealed partial class DravikFirebaseTracking
{
    public void TabToPlay() => LogEvent("tab_to_play");

    public void ButtonClick(string buttonCategory, string buttonName, int buttonId) =>
        LogEvent("button_click", new("category", buttonCategory), new("name", buttonName), new("id", buttonId));

    /// <summary>A button in the bars of the main menu.</summary>
    public void MenuClick(string buttonName, int buttonId) => ButtonClick("MainMenu", buttonName, buttonId);

    public void TutorialEvent(string eventName) => LogEvent(eventName);

    /// <summary>Tells that a player has an account now, but not who he is.</summary>
    public void UserLogin() => LogEvent("login", new Tracked("method", "GPG"));

    public void LogBeginTutorial(string nameTypeTutorial) => LogEvent("tutorial_begin", new Tracked("name", nameTypeTutorial));

    public void LogCompleteTutorial(string nameTypeTutorial, string step) =>
        LogEvent("tutorial_complete", new("name", nameTypeTutorial), new("step", step));

    public void LogSkipTutorial(string nameTypeTutorial, string step) =>
        LogEvent("tutorial_skip", new("name", nameTypeTutorial), new("step", step));

    public void UnlockStage(int stageId) => LogEvent("unlock_stage", new Tracked("id", stageId));

    public void StageStart(int stage) => LogEvent("level_start", new Tracked("level_name", stage));

    public void StageEnd(int stage, bool win) => LogEvent("level_end", new("level_name", stage), new("success", $"{win}"));

    /// <summary>For stages where many players stop. Both count from 0.</summary>
    public void StageComplete(int stage, int map) => LogEvent($"CompleteStage{stage + 1}Map{map + 1}");

    public void LogLevelUp(int level)
    {
        var hub = Hub;
        if (hub.isTryingHero || hub.dataAccount is not { userTrackingData: var tracked }) return;
        if (tracked.LevelMax < level) tracked.LevelMax = level;
        LogEvent("level_up", new("level", level), new("character", $"{hub.selectedHeroId}"));
    }

    /// <summary>The player looks at something that is sold for money.</summary>
    public void ViewItem(string productId, string name, string category) => TellItem("view_item", productId, name, category);

    /// <summary>It was shown to him without his asking.</summary>
    public void PresentItem(string productId, string name, string category) => TellItem("present_offer", productId, name, category);

    void TellItem(string eventName, string productId, string name, string category) =>
        LogEvent(eventName, new("item_id", productId), new("item_name", name), new("item_category", category));

    public void UnlockAchievement(string achievementId) => LogEvent("unlock_achievement", new Tracked("achievement_id", achievementId));

    /// <summary>For the social network's own page of what its players do.</summary>
    public void LogEventFacebook(string eventName, string description, string value)
    {
        if (BaseTracking.IsValidTracking) hub.NetworkHears?.Invoke(eventName, description, value);
    }

    public void CompleteRewardVideo(int countTimes) => LogEvent($"CompleteRewardVideo{countTimes}");

    public void EventAds(string category, AdsType adsType, string source, bool isRequestSuccess) => LogEvent("ads",
        new("category", category), new("name", $"{adsType}"), new("source", source), new("result", $"{isRequestSuccess}"));
}
