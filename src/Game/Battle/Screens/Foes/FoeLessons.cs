namespace Game;

/// <summary>How each monster is answered, in one sentence.</summary>
public static class FoeLessons
{
    /// <summary>"" for those that teach nothing.</summary>
    public static string Of(int monster) => Localize.Text($"lesson_{monster}");

    /// <summary>With its name before it.</summary>
    public static string Named(int monster) => Of(monster) is { Length: > 0 } lesson
        ? Localize.Text("lesson_of", ObjectDataManager.Instance.GetEnemyNameById(monster), lesson)
        : "";
}
