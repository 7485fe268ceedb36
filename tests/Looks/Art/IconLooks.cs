using static Content.Kit;

static class IconLooks
{
    const int Columns = 25;
    const float Step = 51;

    static readonly int[] Rarities = [0xffffff, 0x00ff37, 0x3176ff, 0xfcff42, 0xa642ff, 0xff3535, 0xff6400];

    /// <summary>Every icon as players meet it: small, in a slot, on the colour of a rarity.</summary>
    [Look("icons")]
    static Image Icons() => Show.Interface(() =>
    [
        KitLooks.Block(0, 0, 1280, 720, 0x16235c),
        .. Assets.All<Atlas>("Icons").SelectMany(atlas => atlas.Regions).Select((icon, i) =>
        {
            var slot = Slot(out var cell, Step - 5);
            (cell.Icon.Atlas, cell.Icon.Sprite, cell.Frame.Colour) = (icon.Atlas, icon.Name, Colour.Of(Rarities[i % Rarities.Length]));
            return slot.At((i % Columns - (Columns - 1) / 2f) * Step, 332 - i / Columns * Step);
        }),
    ]).CaptureAndEnd(1920, 1080);
}
