/// <summary>Each step of the lessons in the first hour, as a newcomer reads it.</summary>
static class LessonLooks
{
    const int Hour = 20;

    [Look("lessons-road")]
    static Image Road() => Follow(1, "keys", "hero", "road", "next");

    [Look("lessons-menu")]
    static Image Menu() => Follow(Hour, "gear", "skills", "survival", "quests", "fame");

    [Look("lessons-jewels")]
    static Image Jewels() => Follow(Hour, "jewels", "wear");

    /// <summary>
    /// Plays as a newcomer and takes a picture whenever the name of a step he reads contains one of
    /// the wanted lessons. A lesson that never comes up simply leaves no picture, and one read
    /// twice leaves two.
    /// </summary>
    static Image Follow(int stages, params string[] lessons)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var (newcomer, taken) = (new Newcomer(game), new List<Image>());
        newcomer.Reads.Add(null, step =>
        {
            if (Array.Exists(lessons, step.Contains)) taken.Add(game.Application.Capture(960, 540));
        });
        newcomer.Begin();
        newcomer.Fight();
        // The first fight is already over, so counting starts at 1: Road fights once, the others
        // twenty times.
        for (var stage = 1; stage < stages; stage++)
        {
            newcomer.LookIn();
            newcomer.SetOut();
            newcomer.Fight();
        }
        return Sheet.Of(taken, 2);
    }
}
