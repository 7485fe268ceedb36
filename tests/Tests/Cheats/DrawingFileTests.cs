/// <summary>What the console does to drawings stays in the one line that it is about.</summary>
public sealed class DrawingFileTests : IDisposable
{
    /// <summary>
    /// One line holds one piece, so a test can cut a whole line out. The plate has a group within
    /// its group: whoever stops at the first closing tag would cut it short. The sun borrows the
    /// star and has no border of its own; the moon has one.
    /// </summary>
    const string Kit = """
        <svg xmlns="http://www.w3.org/2000/svg">
        <defs><path id="star" d="M0 0"/></defs>
        <g id="plate" data-size="64 48" data-slice="24 23 24 23"><g><rect/><g/></g></g>
        <!-- the sky -->
        <g id="sun" data-size="9 9"><use href="#star"/></g>
        <g id="moon" data-size="9 9" data-slice="1 1 1 1"><rect/></g>
        </svg>
        """;
    const string Menu = """
        <svg xmlns="http://www.w3.org/2000/svg">
        <g id="door" data-size="9 9"/>
        </svg>
        """;

    readonly string folder = Directory.CreateTempSubdirectory("duskroad").FullName;
    readonly DrawingFiles files;

    public DrawingFileTests()
    {
        // The folders come first, since writing a text makes no folder.
        foreach (var name in (string[])["Icons", "Ui"]) Directory.CreateDirectory(Path.Combine(folder, name));
        (this["Ui/kit"], this["Ui/menu"]) = (Kit, Menu);
        files = new(folder);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    string this[string name]
    {
        get => File.ReadAllText(Path.Combine(folder, name + ".svg"));
        set => File.WriteAllText(Path.Combine(folder, name + ".svg"), value);
    }

    [Fact]
    public void A_piece_moves_with_all_that_is_in_it()
    {
        // The line break belongs to the piece: without it an empty line would stay in the kit.
        const string plate = """<g id="plate" data-size="64 48" data-slice="24 23 24 23"><g><rect/><g/></g></g>""" + "\n";
        // Move answers with what holds the piece back, so an empty answer means that nothing did.
        Assert.Empty(files.Move("plate", "Ui/kit", "Ui/menu"));
        Assert.Equal((Kit.Replace(plate, ""), Menu.Replace("</svg>", plate + "</svg>")), (this["Ui/kit"], this["Ui/menu"]));
    }

    [Fact]
    public void A_piece_that_is_there_already_stays()
    {
        // A name must fit as a whole: plat is only the beginning of plate and finds nothing.
        Assert.Equal(("Ui/kit", null), (files.DrawingOf("plate"), files.DrawingOf("plat")));
        Assert.Empty(files.Move("plate", "Ui/kit", "Ui/kit"));
        Assert.Equal(Kit, this["Ui/kit"]);
    }

    [Fact]
    public void What_borrows_stays_with_its_lender()
    {
        // The star stays in the kit's defs, where the menu couldn't reach it. It is named as the
        // hindrance, and neither file changes.
        Assert.Equal(["star"], files.Move("sun", "Ui/kit", "Ui/menu"));
        Assert.Equal((Kit, Menu), (this["Ui/kit"], this["Ui/menu"]));
    }

    /// <summary>
    /// The sun has no border, so one is added behind its size. The moon has one, and its numbers
    /// are replaced.
    /// </summary>
    [Theory]
    [InlineData("sun", "data-size=\"9 9\"><use", "data-size=\"9 9\" data-slice=\"24 23 24 23\"><use")]
    [InlineData("moon", "1 1 1 1", "24 23 24 23")]
    public void A_border_is_copied(string piece, string before, string after)
    {
        files.CopyBorder("plate", "Ui/kit", piece, "Ui/kit");
        Assert.Equal(Kit.Replace(before, after), this["Ui/kit"]);
    }
}
