/*
 * Builds three templates: the market page, the notice that leads to it, and a window that offers a
 * companion. The market and the notice share OldGulp, the first taking the whole guest and the
 * second its Host. The companion window has no guest and uses a plain Window.
 */
using static Content.Kit;

namespace Content;

/// <summary>The market of lost things, and the notice that it is open.</summary>
static class LostPropertyPage
{
    static readonly Guest OldGulp = new(new("old_gulp", 1, "emblem_hook", 0x5d8fd6, 0xf4ead2, "monster_22", "event_sale_says"), "");

    [Template("UI/LimitedEvent/EventSale")]
    static SceneObject Build() => MarketPage.Build(OldGulp);

    [Template("UI/EventSuggest")]
    static SceneObject News()
    {
        var window = new ControlUIEventNotice();
        // The look button calls Buy on the notice, so what follows a tap is decided by
        // ControlUIEventNotice and not here.
        return Stall(window, OldGulp.Host, Ribbon("event_sale_title", 380),
            Image("rays", 400).At(0, 30),
            Image("bigchest_gold", 190).At(0, 30),
            Text("event_sale_rule", TextStyle.Body.Sized(24), width: 640, height: 64).At(0, -104),
            BigButton("event_sale_look", "", window.Buy, width: 300, height: 84).At(0, -196));
    }

    /// <summary>Could come in its place.</summary>
    [Template("UI/PetSuggest")]
    static SceneObject Friend()
    {
        var window = new ControlUIPetSuggest();
        // The picture is set up by hand because it comes from an atlas of its own, under the
        // sprite name 1.
        var friend = new Picture { Atlas = Assets.Get<Atlas>("PetSupport/Thumbnail/PetSupportAtlas"), Sprite = "1", Width = 150, Height = 150 };
        return Window(window, "companions", 620, 440,
            Image("rays", 280).At(0, 50),
            new SceneObject("Companion").With(friend).At(0, 50),
            Text("about_companions", TextStyle.Body.Sized(22), width: 520, height: 60).At(0, -72),
            Button("companions_shop", window.Buy, Tone.Green, 240, 68).At(0, -150));
    }
}
