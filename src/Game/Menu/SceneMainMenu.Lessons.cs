namespace Game;

/// <summary>What there is to learn in the menu, one thing at a time.</summary>
public sealed partial class SceneMainMenu
{
    const float FirstLook = 0.5f, LookEach = 0.3f;

    /// <summary>In the order in which they come.</summary>
    public MenuLesson[] lessons = [];

    /// <summary>The way to the first lamp comes before all others.</summary>
    void UpdateTutorials()
    {
        if (TutorialUiManager.Instance.isPlaying) return;
        foreach (var lesson in lessons)
        {
            if (!lesson.IsAlive()) continue;
            if (lesson.IsComplete) lesson.CompleteTutorial();
            else lesson.Active();
            if (lesson is TutorialFirstGameMainMenu && lesson.IsAlive()) return;
        }
    }
}
