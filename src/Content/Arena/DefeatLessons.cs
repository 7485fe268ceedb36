/*
 * Builds what is shown after a lost fight: a line of advice with a button, and on request a table
 * above it that compares both heroes. Advice creates the lesson object and stores it in the
 * result; Whole calls it first and then hangs the two sides of the table on the same lesson.
 */
using static Content.Kit;

namespace Content;

/// <summary>What a defeat teaches.</summary>
static class DefeatLessons
{
    /// <summary>
    /// The table needs 250 + 4 * 102 = 658, just within the width of 660.
    /// </summary>
    const float Width = 660, First = 250, Column = 102, Row = 30;

    static readonly TextStyle Quiet = ResultScreen.Quiet;

    /// <summary>Both heroes in numbers, and below them the advice.</summary>
    public static SceneObject Whole(VersusResult result)
    {
        // This has to come first, because Advice creates result.lesson, which the next line reads.
        var advice = Advice(result);
        var lesson = result.lesson!;
        return new("Lesson",
            Line(
                new SceneObject("Space").With(new Widget { Width = First, Height = Row }),
                Head("battle_point"), Head("attack"), Head("health"), Head("feature_accessories")).At(0, 66),
            Side(lesson.own = new()).At(0, 66 - Row),
            Side(lesson.other = new()).At(0, 66 - 2 * Row),
            advice.At(0, -54));

        static SceneObject Head(string key) => Text(key, Quiet.Sized(20), width: Column, height: Row);
    }

    /// <summary>The advice, and the button that leads there.</summary>
    /// <param name="style">For where no panel lies below.</param>
    public static SceneObject Advice(VersusResult result, float width = Width, TextStyle? style = null)
    {
        const float door = 176;
        // A second call for the same result replaces the lesson, so the parts of the first would
        // no longer belong to it. The sides own and other are filled by Whole, not here.
        var lesson = result.lesson = new();
        lesson.way = Button(Text(out lesson.door, "", TextStyle.Button.Sized(24), width: door - 24, height: 40), lesson.Go, width: door);
        // The text takes what the button and the gap leave: 660 - 176 - 14 = 470, or 340 for a
        // width of 530.
        return Beside(14, Text(out lesson.text, "", style ?? TextStyle.Body.Sized(21), width: width - door - 14, height: 56), lesson.way).With(lesson);
    }

    static SceneObject Side(DefeatSide side)
    {
        var name = Text(out side.name, "", TextStyle.Heading.Sized(22), width: First, height: Row);
        side.name.Markup = false;
        // The cells must keep the order of the heads in Whole, since only their place connects a
        // number with its heading.
        return Line(name, Value(out side.power), Value(out side.attack), Value(out side.health), Value(out side.jewels));

        static SceneObject Value(out Label label) => Text(out label, "", TextStyle.Number.Sized(22), width: Column, height: Row);
    }

    static SceneObject Line(params ReadOnlySpan<SceneObject> cells) => Beside(0, cells);
}
