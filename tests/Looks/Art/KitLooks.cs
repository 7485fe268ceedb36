/// <summary>
/// Lays out the regions of an atlas in a grid, each with its name above it. Kit and Items differ
/// only in the atlas that they hand to Pieces. Block draws the plain ground for both and serves
/// other looks as well.
/// </summary>
static class KitLooks
{
    const int Columns = 8;
    const float CellWidth = 150, CellHeight = 110;

    /// <summary>Every piece of the interface kit, in its own size and stretched.</summary>
    [Look("kit")]
    static Headless Kit() => Show.Interface(() =>
    [
        Block(0, 0, 1280, 720, 0x20306a),
        .. Pieces("Ui/kit"),
    ]);

    [Look("items")]
    static Headless Items() => Show.Interface(() => [Block(0, 0, 1280, 720, 0x20306a), .. Pieces("Icons/items")]);

    public static SceneObject Block(float x, float y, float width, float height, int colour) =>
        new SceneObject("Block").At(x, y).With(new Picture { Image = Image.White, Width = width, Height = height, Colour = Colour.Of(colour) });

    static IEnumerable<SceneObject> Pieces(string path)
    {
        var atlas = Assets.Get<Atlas>(path)!;
        return atlas.Regions.SelectMany((region, i) =>
        {
            // Eight columns around the middle: region 9 lands in column 1 of row 1, at x -375 and
            // y 190.
            var (x, y) = ((i % Columns - (Columns - 1) / 2f) * CellWidth, 300 - i / Columns * CellHeight);
            // Only a region with a slice is stretched, to 130 by 72; others keep their size.
            var stretched = region.Slice != default;
            return new[]
            {
                new SceneObject(region.Name).At(x, y).With(new Picture { Atlas = atlas, Sprite = region.Name, Width = stretched ? 130 : region.Size.X, Height = stretched ? 72 : region.Size.Y }),
                new SceneObject("Name").At(x, y - 48).With(new Label { Text = region.Name, Size = 15, Edge = 2, Width = CellWidth, Height = 18 }),
            };
        });
    }
}
