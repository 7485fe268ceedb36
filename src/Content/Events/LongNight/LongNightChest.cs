/*
 * Lays out the chest page in two columns, the chest on the left and its texts, key count and two
 * opening buttons on the right. The TabChest is made first, since the buttons take its methods as
 * handlers and its fields receive the texts and buttons.
 */
using static Content.Kit;

namespace Content;

/// <summary>The winter chest, with its keys and buttons beside it.</summary>
static class LongNightChest
{
    /// <summary>
    /// The rays reach from -366 to -26 and the texts from -12 to 368, so the columns stay apart and
    /// within 395, half the width of a page.
    /// </summary>
    const float Chest = -196, Beside = 178, Wide = 380;

    [Template("UI/EventNoel/Chest")]
    static SceneObject Build()
    {
        var page = new TabChest();
        return new SceneObject("Chest",
            Image("rays", 340).At(Chest, 6),
            Image("trunk_3", 220).At(Chest, 14),
            Button(Text("how", TextStyle.Button), page.ShowPercent, width: 44, height: 44).At(Chest + 132, 132),
            Text("christmas_chest", TextStyle.Heading, width: Wide, height: 30).At(Beside, 142),
            Text("christmas_chest_says", TextStyle.Body, width: Wide, height: 50).At(Beside, 98),
            Sheet("plate", 132, 44,
                Image("key_3", 40, 40).At(-38, 0),
                Text(out page.keyNumberText, "", TextStyle.Number, width: 70, height: 28).At(22, 0)).At(Beside, 44),
            Button("open_one", page.OpenSingle, Tone.Green, 300, 76).Into(out page.buttonOpenSingle).At(Beside, -26),
            Button("open_ten", page.OpenMulti, Tone.Blue, 300, 60).Into(out page.buttonOpenMulti).At(Beside, -104),
            Text("winter_keys_from", TextStyle.Small, width: Wide, height: 44).At(Beside, -158)).With(page);
    }
}
