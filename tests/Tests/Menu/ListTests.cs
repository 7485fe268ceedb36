/*
 * Tests the parts that menu pages are built from: the choice within a group, the grid, the list
 * that reuses its rows, and the round button. Standing puts the given objects into a scene of
 * their own and starts the game with it. Entry and Choice are small components that keep what they
 * were last told, so that the tests can read it back.
 */
using System.Numerics;
using Content;

/// <summary>What pages and lists of the menu are made of.</summary>
public class ListTests
{
    sealed class Entry : Component
    {
        public string Text = "";
    }

    /// <summary>
    /// Keeps the last call it got, which tells "left" (was chosen or told to go) from "normal".
    /// </summary>
    sealed class Choice : SelectBase
    {
        public string Look = "";
        public override void Normal() => Look = "normal";
        public override void Select() => Look = "chosen";
        public override void UnSelect() => Look = "left";
    }

    /// <summary>+ selects, - takes back, ! selects in any case, 0 takes back whatever is chosen.</summary>
    [Theory]
    [InlineData("+a", "a", "", 1)]
    [InlineData("+a +a", "a", "", 1)]
    [InlineData("+a !a", "a", "a", 2)]
    [InlineData("+a -b", "a", "", 1)]
    [InlineData("+a +b -b", "", "b", 3)]
    [InlineData("+a 0", "", "a", 2)]
    public void A_change_of_choice_is_told_once(string steps, string now, string last, int told)
    {
        using var game = Headless.Start(1);
        var (choice, heard) = (new SelectController(""), 0);
        choice.changeSelect.Add(() => heard++);
        // The first character is the deed, the rest the key. "+a +b -b" is heard three times and
        // leaves nothing chosen with b as the last, while "+a -b" is heard once, because b was not
        // the chosen one.
        foreach (var step in steps.Split(' '))
            switch (step[0])
            {
                case '+': choice.Select(step[1..]); break;
                case '-': choice.UnSelect(step[1..]); break;
                case '!': choice.ChangeSelect(step[1..]); break;
                default: choice.UnSelectCurrent(); break;
            }
        Assert.Equal((now, last, told), (choice.currentKey, choice.lastKey, heard));
    }

    [Fact]
    public void One_of_a_group_is_chosen()
    {
        using var game = Standing(() => new SceneObject("choices", new SceneObject("a").With(new Choice { key = "a" }), new SceneObject("b").With(new Choice { key = "b", startSelect = true })));
        var (group, choices) = (new SelectController("a"), Scenes.FindAll<Choice>());
        // The group begins with a, but b has startSelect, so after both have joined b is chosen
        // and a has been left.
        foreach (var choice in choices) choice.InitSelect(group);
        Assert.Equal(["left", "chosen"], choices.Select(choice => choice.Look));
        choices[0].ButtonSelect();
        choices[1].RemoveEquip();
        choices[0].ButtonUnSelect();
        Assert.Equal(["left", "left"], choices.Select(choice => choice.Look));
    }

    [Theory]
    [InlineData(StartCorner.UpperRight, 3, GridDirection.Rows, 4, -1, -1)]
    [InlineData(StartCorner.LowerLeft, 3, GridDirection.Columns, 4, 1, 1)]
    [InlineData(StartCorner.UpperRight, 0, GridDirection.Rows, 4, 4, 0)]
    [InlineData(StartCorner.UpperRight, 0, GridDirection.Columns, 4, 0, 4)]
    public void A_grid_begins_in_any_corner(StartCorner corner, int perLine, GridDirection direction, int index, int x, int y)
    {
        // Index 4 with three per line is the second cell of the second line, one step each way
        // from the corner. With PerLine 0 nothing wraps, and the four steps count upwards even
        // from the upper right corner. The 7 comes back unchanged as depth.
        var grid = new DravikGrid { startCorner = corner, PerLine = perLine, Direction = direction, CellWidth = 10, CellHeight = 20 };
        Assert.Equal(new Vector3(10 * x, 20 * y, 7), grid.GetPosition(index, 7));
    }

    [Fact]
    public void A_long_list_runs_through_few_rows()
    {
        // Six rows of 50 in a view of 200: four fill it, and two are spare for scrolling.
        using var game = Standing(() => Kit.Scroll(out _, 200, 200, sideways: false,
            new SceneObject("rows", [.. Enumerable.Range(0, 6).Select(_ => new SceneObject("row").With(new Entry()))]).With(new DravikWrapContentInfo { Size = 50 })));
        var info = Scenes.Find<DravikWrapContentInfo>()!;
        // Entries are numbered downwards from 0, so a minIndex of -99 gives a hundred of them, and
        // the sign is turned for reading.
        var list = new DravikWrap<Entry> { onInitializeItem = (row, _, entry) => row.Text = $"{-entry}" };
        info.minIndex = -99;
        list.StartWrap(info);
        Assert.StartsWith("0 1 2 3", Seen());
        list.GoToIndex(40);
        Assert.Contains("40 41 42 43", Seen());
        list.ResetScroll();
        Assert.StartsWith("0 1 2 3", Seen());

        // Reused rows do not stand in the order of their numbers, hence the sorting by value.
        string Seen() => string.Join(" ", Scenes.FindAll<Entry>().Select(row => int.Parse(row.Text)).Order());
    }

    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(44, 44, false)]
    [InlineData(0, 60, false)]
    public void A_round_button_hears_nothing_in_its_corners(float x, float y, bool heard)
    {
        // Half the side is 48, so (44, 44) lies inside the square but about 62 from the middle,
        // outside the circle. (0, 60) misses the picture altogether.
        using var game = Standing(() => Kit.Image("portrait", 96).With(new TapArea(), new UIHitAlphaTest()));
        game.Frames(1);
        Assert.Equal(heard, TapArea.Under(new(x, y)).Count > 0);
    }

    /// <summary>
    /// The scene is built when it is loaded, not when this is called. The caller owns the game and
    /// has to dispose of it.
    /// </summary>
    static Headless Standing(Func<SceneObject> shown)
    {
        var game = Headless.Start(1, [new Inline(("Scenes/test", () => Stage.Build("test", [], [shown()]))), .. GameContent.Sources]);
        game.Load("test");
        return game;
    }
}
