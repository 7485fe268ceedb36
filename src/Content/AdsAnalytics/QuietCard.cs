/*
 * Builds a dialog with a row of lamps, a text and a button to leave. Lamp makes each lamp and
 * enters its light in card.lamps, so the card can reach the lights in the order of their making.
 */
using static Content.Kit;

namespace Content;

/// <summary>What players see where a video would come. It says what it is.</summary>
static class QuietCard
{
    /// <summary>
    /// One lamp for each second.
    /// </summary>
    const int Seconds = 3;
    const float LampSize = 120;

    [Template("UI/Popup/VideoCard")]
    static SceneObject VideoCard()
    {
        var card = new VideoCard();
        // ToArray builds the lamps just once. Enumerated again, a lazy query would enter further
        // lights in the card.
        var lamps = Enumerable.Range(0, Seconds).Select(_ => Lamp(card)).ToArray();
        card.leave = Button("not_now", card.CloseWithButton, width: 200);
        return Dialog(card, Ribbon("no_advertisement", 440), 640, 400,
            Row(Far, lamps).At(0, 76),
            Text("quiet_seconds", TextStyle.Body.Sized(24), width: 540, height: 84).At(0, -46),
            card.leave.At(0, -138));
    }

    static SceneObject Lamp(VideoCard card)
    {
        var light = Image("clear_map", LampSize);
        card.lamps.Add(light);
        // Swells from 0.9 past full size to 1.08, then settles at 1 after 0.4 seconds. Begin must
        // repeat the state's name.
        var kindle = new MotionState("Kindle", 0.4f).Scale(light, (0, 0.9f), (0.15f, 1.08f), (0.4f, 1));
        return new SceneObject("Lamp", Image("clear_map_dark", LampSize), light.With(new Motion(kindle) { Begin = "Kindle" }))
            .With(new Widget { Width = LampSize, Height = LampSize });
    }
}
