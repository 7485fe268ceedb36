/// <summary>
/// Checks which components the searches below, above and across all scenes return, depending on
/// what is hidden. The tree holds a branch that is off with a child that is on, an object without
/// components, and a kept object outside the scene.
/// </summary>
public class LookUpTests
{
    /// <summary>
    /// The searches ask for Scribe, so they must also find derived types.
    /// </summary>
    class Plain : Scribe;

    static SceneObject Node(string name, bool on, params SceneObject[] children) =>
        new SceneObject(name, children) { On = on }.With(new Plain());

    static SceneObject At(string path) => Scenes.Root.Child(path)!;
    static string Names(IEnumerable<Component> found) => string.Join(' ', found.Select(one => one.Name));

    [Fact]
    public void They_find_what_is_shown_unless_hidden_ones_are_wanted()
    {
        using var game = Inline.Scene(Node("a", true, Node("b", false, Node("c", true)), Node("d", true)), new SceneObject("e"));
        Scenes.Keep(SceneObject.Make(Node("kept", true)));

        Assert.Equal("a d", Names(At("a").AllBelow<Scribe>()));
        Assert.Equal("a b c d", Names(At("a").AllBelow<Scribe>(hidden: true)));
        Assert.Equal("a d kept", Names(Scenes.FindAll<Scribe>()));

        // What is asked itself may be hidden: only switches beneath it count.
        Assert.Equal("b c", Names(At("a/b").AllBelow<Scribe>()));
        Assert.Equal("b", At("a/b").Below<Scribe>()?.Name);
        // The search upwards begins with the object itself. Here c is on but hidden by b, so
        // without hidden ones the nearest match is a.
        Assert.Equal(("a", "c"), (At("a/b/c").Above<Scribe>()?.Name, At("a/b/c").Above<Scribe>(hidden: true)?.Name));
        Assert.Equal("a", At("a/d").Parent!.Above<Scribe>()?.Name);
        Assert.Null(At("e").Below<Scribe>());
        // A missing step in the middle of a path gives null instead of an exception.
        Assert.Null(Scenes.Root.Child("a/x/c"));
    }
}
