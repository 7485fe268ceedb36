/*
 * Builds the popup that follows a rebirth: the level before on an old medal, the level after on a
 * large one, the cheering hero, and a strip of road. One motion, held by the sun, moves the sun,
 * the medal and the pin. OldRoad lays the strip and leaves its first place free for the pin.
 */
using static Content.Kit;

namespace Content;

/// <summary>The reborn hero before the sun, and below him the old road with its six thieves.</summary>
static class RebornWindow
{
    const float Width = 714, Height = 214, Medals = 250, Road = 676, Apart = 97;

    [Template("UI/Popup/Reborn")]
    static SceneObject Reborn()
    {
        var popup = new Reborn { hero = new() };
        var medal = new SceneObject("Medal",
            Image("medal", 176),
            Text(out popup.levelAfter, "", TextStyle.Title.Sized(64), width: 104, height: 74).At(0, 20));
        var sun = Sun(
            Image("medal_old", 112).At(-Medals, -8),
            Text(out popup.levelBefore, "", TextStyle.Clock.In(0xc8d6f5), width: 70, height: 44).At(-Medals, -8),
            medal.At(Medals, -20),
            PrizeSuns.Cheering(popup.hero));
        var pin = CampaignMap.Pin(out popup.face);
        pin.Scale = new(0.8f);
        // Each key starts with its time. The medal waits until 0.4 and swells to 1.2 before it
        // rests at 1; the pin drops from 60 at 0.8 and bounces once. Its scale has to end at 0.8,
        // the value set above.
        var rise = new MotionState("Rise", 1.3f)
            .Move(sun, (0, 0, SunRibbon - SunAt), (0.3f, 0, 0))
            .Scale(medal, (0, 0), (0.4f, 0), (0.6f, 1.2f), (0.7f, 0.94f), (0.8f, 1))
            .Move(pin, (0, 0, 60), (0.8f, 0, 60), (1, 0, 0), (1.1f, 0, 12), (1.2f, 0, 0))
            .Scale(pin, (0, 0), (0.8f, 0), (0.9f, 0.8f));
        sun.With(new Motion(rise) { Begin = "Rise" });
        return SunFeast(popup, sun, Ribbon(out popup.title, "", 400), Width, Height,
            BigButton("ok", "", popup.CloseWithButton, width: 256, height: 78),
            Well(Road, 84, OldRoad(), pin.At(-Road / 2 + 42, -18)).At(0, 12),
            Text("rebirth_success", TextStyle.Heading.Sized(25), width: Width - 50, height: 36).At(0, -66));
    }

    /// <summary>The thieves of all lands, in their order.</summary>
    static SceneObject OldRoad()
    {
        const int stones = 2;
        // This is the pin's place, -296. Land 1 follows at -199 and land 6 at 286, and each pair
        // of stones is centred 48.5 before its land.
        const float first = -Road / 2 + 42, size = 56;
        var road = new SceneObject("Road");
        for (var land = 1; land <= StageScene.Lands; land++)
        {
            var x = first + land * Apart;
            for (var i = 0; i < stones; i++) road.Add(Image("step").At(x - Apart / 2 + (i - 0.5f) * 22, -20));
            road.Add(Image($"icon_boss{land}_active", size).At(x, 0));
        }
        return road;
    }
}
