/*
 * Builds the strip at the top of the journey window: the land, a row of stones, five prizes, the
 * hero's pin and the label with the points. Build places them and stores stones, chests and pin in
 * the control it is given, which is attached to the finished strip. Milestone makes each prize
 * with its own small control, which points back to the road.
 */
using static Content.Kit;

namespace Content;

/// <summary>The road of the journey: five prizes beside the stones, and the hero's pin.</summary>
static class JourneyRoad
{
    const float Width = 786, Height = 176, Ground = -44, StoneStep = 29, PinSize = 0.75f;
    const float Chest = 76, FirstChest = -286, NextChest = 148;

    /// <summary>The last prize isn't in a chest: it is shown itself.</summary>
    static readonly string[] Chests = ["trunk_0", "trunk_1", "trunk_2", "trunk_4", "costume"];

    public static SceneObject Build(ControlUINewJourneyAccumulate road)
    {
        // The prizes stand at -286, -138, 10, 158 and 306. The array is made at once, because the
        // next line reads the controls of the same pieces that are placed below.
        var chests = Chests.Select((picture, i) => Milestone(road, picture).At(FirstChest + i * NextChest, 0)).ToArray();
        road.controlUiNewJourneyChests = [.. chests.Select(chest => chest.Get<ControlUINewJourneyChest>()!)];
        // The cast drops the fraction: 746 / 29 gives 25 stones, from -359 to 337.
        var places = Enumerable.Range(0, (int)((Width - 40) / StoneStep)).Select(i => 34 - Width / 2 + i * StoneStep).ToArray();
        // Must exist before the next line, where each Image writes its picture straight into a
        // slot.
        road.stones = new Picture[places.Length];
        var stones = places.Select((x, i) => Image(out road.stones[i], "step_dark").At(x, Ground)).ToArray();
        road.pin = CampaignMap.Pin(out road.hero);
        road.pin.Scale = new(PinSize);
        return Well(Width, Height,
        [
            Land(), .. stones, .. chests, road.pin.At(0, Ground),
            Points(road).At(62 - Width / 2, Height / 2 - 26),
        ]).With(road);
    }

    static SceneObject Points(ControlUINewJourneyAccumulate road)
    {
        var plate = Sheet("plate", 104, 34,
            Image("new_journey_point", 34).At(-40, 0),
            Text(out road.txtCurrency, "", TextStyle.Number.Sized(20), width: 56, height: 26).At(12, 0));
        var points = Tappable(plate, road.OnClickCurrency).SilentOff().Into(out road.buttonCurrency);
        // The button for testers looks like the plain label.
        road.buttonCurrency.Picture = null;
        return points;
    }

    /// <summary>The Dusk Road: what stands at its end, and the way there.</summary>
    static SceneObject Land() => new SceneObject("Land",
        CampaignMap.Land(0).At(0, -130),
        Strip(0xf3bfa0, -26, 5),
        Strip(0xd59a93, -48, 40),
        Strip(0x5b3f6b, -80, 24)).With(new Panel { Width = Width - 10, Height = Height - 10, Clips = true, Corner = 13 });

    /// <summary>
    /// With y as the middle, the three strips meet: the first ends near -28, the second runs from
    /// -28 to -68, and the third goes on to -92, where the clipping panel cuts it at -83.
    /// </summary>
    static SceneObject Strip(int colour, float y, float height)
    {
        var strip = new Picture { Image = Engine.Image.White, Width = Width, Height = height, Colour = Colour.Of(colour) };
        return new SceneObject("Road").With(strip).At(0, y);
    }

    static SceneObject Milestone(ControlUINewJourneyAccumulate road, string picture)
    {
        // A name that starts with "trunk" needs a second picture, so "trunk_0" also loads
        // "trunk_0_open". The costume has none and shows itself with a tick once taken.
        var hasLid = picture.StartsWith("trunk");
        var chest = new ControlUINewJourneyChest
        {
            road = road,
            chestShut = Image(picture, Chest),
            chestOpened = hasLid ? Image(picture + "_open", Chest) : new SceneObject("Taken", Image(picture, Chest), Image("tick", 40)),
            effectCanReward = Image("rays", 190),
        };
        chest.preview = Well(96, 84, Rewards.Small(out chest.items, 60)).At(0, 20);
        chest.preview.On = false;
        var piece = new SceneObject("Chest",
            chest.effectCanReward, chest.chestShut, chest.chestOpened, Dot(out chest.mark, on: false).At(34, 34),
            Sheet("stake", 60, 28, Text(out chest.txtCurrency, "", TextStyle.Caption.Sized(18), width: 50, height: 24)).At(0, Ground - 12),
            chest.preview);
        // The control is attached to the piece here, which is what lets Build find it again with
        // Get.
        return Tappable(piece.With(new Widget { Width = 96, Height = 130 }, chest), chest.OnClick).SilentOff().Into(out chest.button);
    }
}
