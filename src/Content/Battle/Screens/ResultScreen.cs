/*
 * Builds the window shown when a stage ends, and pieces of it that other screens can use. Build
 * creates a ControlUIPVEWinLose, lets each part write its labels and buttons into it, and stores
 * it in the screen. Gift, PlaceHero, Stronger and Loot each make a part with its own controller or
 * fill the result they are given. The window must exist before PlaceHero, which hangs the hero on
 * it.
 */
using static Content.Kit;

namespace Content;

/// <summary>The result of a stage: its prizes, and the ways on. The hero stands beside it.</summary>
static class ResultScreen
{
    /// <summary>
    /// The prizes, the tip and the countdown share this height, so two of them shown together would
    /// overlap.
    /// </summary>
    const float LastLine = -134;

    /// <summary>The height of the loot.</summary>
    internal const float LootAt = -6;

    public static readonly TextStyle Quiet = TextStyle.Small.Sized(22);
    public static readonly TextStyle Best = TextStyle.Number.Sized(28).In(0xffd95e) with { Wide = true };

    public static SceneObject Build(ControlUIModeBase screen)
    {
        // These parts are made at once because the lines below write into them.
        var result = new ControlUIPVEWinLose { time = new(), star = new(), wing = new() };
        var (won, lost) = (VictoryCrest(out result.star.sprStars), DefeatCrest());
        var rays = Image("rays", 900);
        // Four buttons share two actions: "replay" and "try_again" start over, "next" and "back"
        // go on. They differ in look and size, to suit the outcome.
        var again = Button("replay", result.OnClickReplay, width: 146);
        var next = BigButton("next", "arrow", result.OnClickNext, width: 276);
        var back = Button("back", result.OnClickNext, width: 146);
        // The first list holds what belongs to a victory, the second what belongs to a defeat.
        var retry = BigButton("try_again", "", result.OnClickReplay, width: 276, height: 86);
        (result.wing.listEffects, result.wing.listLose) = ([won, rays], [lost]);
        (result.onward, result.anew, result.again) = ([again, next], [back, retry], [again, retry]);
        var gift = Gift(result);

        var times = Beside(Apart,
            Text("time", Quiet),
            Text(out result.time.lbTime, "", TextStyle.Clock),
            Text("best", Quiet),
            Text(out result.time.lbBestTime, "", Best)).With(result.time);
        result.prize = Beside(Apart, Text("stage_prize", Quiet), Sum(out result.prizeGold, "coin"), Sum(out result.prizeExp, "bonusexp"));
        // RaidSigns copies this height for its own row, so both lines match.
        result.prize.Get<Widget>()!.Height = 42;
        // All buttons lie in one row, whatever the outcome; the sets above only choose among them.
        result.star.buttons = new SceneObject("Buttons", Beside(18, again, back, gift, next, retry), Stronger());
        var crest = new SceneObject("Crest", won, lost).With(result.star);
        var window = Feast(out screen.dialogWinLose, BesideHero, crest, Ribbon(out result.lbTitle, width: 440), result.star.buttons,
            times.At(0, 114),
            Loot().At(0, LootAt),
            Below(0, result.prize, Text(out result.lbTooSlow, "", Quiet.In(0xffd95e), width: 620, height: 28)).At(0, LastLine),
            Text(out result.lbTip, "", TextStyle.Body.Sized(24), width: 664, height: 72).At(0, LastLine),
            Text(out result.textCountAutoNext, "", Quiet, width: 620, height: 30).At(0, LastLine));
        result.textCountAutoNext.Object.On = false;
        // The rays go behind the hero here, yet stay in listEffects, so they still follow the
        // victory.
        PlaceHero(screen.dialogWinLose, result, rays.At(0, 130));
        screen.controlUIWinLose = result;
        return window.With(result, result.wing);
    }

    /// <summary>The button for the gift of a video.</summary>
    public static SceneObject Gift(ControlUIWinLose result, float width = 176)
    {
        var gift = Button(Beside(Near, Image("postcard", 44), Text("gift", TextStyle.Button)), result.OnClickGift, width: width);
        // The controller gets the Button component, while the caller gets the whole object to lay
        // out.
        result.btnGift = gift.Get<Button>();
        return gift;
    }

    /// <summary>Beside the panel, whatever the mode.</summary>
    public static void PlaceHero(UIAniamtionOnOff window, ControlUIWinLose result, params ReadOnlySpan<SceneObject> behind)
    {
        result.hero = new();
        var figure = new SceneObject("Figure") { Scale = new(1.48f) }.With(new Figure { Art = "Figures/hero0" }, result.hero);
        // BesideHero, which Build also gives to Feast, is taken off here, as it is in Stronger, so
        // hero and hints move together when it changes.
        var hero = new SceneObject("Hero", [.. behind, figure]).At(-440 - BesideHero, -198);
        window.anim!.Object.Add(hero);
        // As the first child the hero lies behind the rest of the panel.
        hero.Index = 0;
    }

    /// <summary>Says what the hero could raise. It stands below him, on the line of the buttons.</summary>
    public static SceneObject Stronger()
    {
        var hints = new ControlUIStronger();
        hints.upgrade = Way("armour", "gear", hints.OnClickUpgrade, out hints.notiUpdate);
        hints.skill = Way("fire_slash", "skills", hints.OnClickSkill, out hints.notiSkill);
        hints.accessory = Way("feature_accessories", "feature_accessories", hints.OnClickAccessory, out _);
        hints.bags = Way("satchel", "bags", hints.OnClickBags, out var full);
        // No field keeps this dot, so it is lit here once and shows whenever the button for the
        // bags does.
        full.On = true;
        return Beside(12, hints.upgrade, hints.skill, hints.accessory, hints.bags).With(hints).At(-390 - BesideHero, 0);

        static SceneObject Way(string icon, string key, Action go, out SceneObject dot)
        {
            const float width = 144;
            var way = Button(Beside(6, Image(icon, 42), Text(key, TextStyle.Button.Sized(24))), go, width: width);
            // At x = 64 and y = 28 the dot sits in the upper right corner.
            way.Add(Dot(out dot, on: false).At(width / 2 - 8, 28));
            return way;
        }
    }

    /// <summary>Gold and experience above, things below.</summary>
    public static SceneObject Loot()
    {
        const float width = 664;
        var loot = new ControlUIAccessoryWinLose();
        // This text stands in the same row as the sums, to be shown when there are none.
        loot.nothing = Text("nothing_gathered", Quiet);
        var sums = Beside(36,
            loot.nothing,
            Sum(out loot.itemGold, "coin"),
            Sum(out loot.itemExp, "bonusexp"),
            Sum(out loot.itemGem, "soul"));
        // A fixed height keeps the things below from moving when sums come or go.
        sums.Get<Widget>()!.Height = 46;
        // The line is 624 wide, 20 less than the well on each side.
        loot.things = Finds.Line(loot, width - 40);
        loot.full = Text("nothing_more_drops", Quiet.Sized(20).In(0xffb08a), width: width - 40, height: 26);
        return Well(width, 180, Below(0, sums, loot.things, loot.full)).With(loot);
    }

    static SceneObject Sum(out Label amount, string icon) => Beside(Near, Image(icon, 42), Text(out amount, "", TextStyle.Reward));
}
