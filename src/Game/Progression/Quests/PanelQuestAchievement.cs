namespace Game;

/// <summary>What the player can do today, and what he has done since he began.</summary>
public sealed class PanelQuestAchievement : AnimatorPanel
{
    public ControlUIDailyQuest controlDailyQuest = null!;
    public ControlUIDailyAchievement controlAchievement = null!;

    /// <summary>Marks the open page.</summary>
    public Toggle btnQuest = null!, btnAchievement = null!;

    public void OpenQuest()
    {
        Turn(quests: true);
        controlDailyQuest.LeadKeys();
    }

    public void OpenAchievement()
    {
        Turn(quests: false);
        controlAchievement.LeadKeys();
    }

    void Turn(bool quests)
    {
        btnQuest.Value = controlDailyQuest.Object.On = quests;
        btnAchievement.Value = controlAchievement.Object.On = !quests;
    }
}
