using static Content.Kit;

namespace Content;

static class LevelUp
{
    const float Width = 620, Height = 440, Gains = 90;

    [Template("UI/Popup/BonusLevelUp")]
    static SceneObject BonusLevelUp()
    {
        var popup = new ControlUIBonusLevelUp { hero = new() };
        popup.reward = Card(300, 60, Row(Far,
            Row(Near, Image("soul", 40), Text(out popup.gem, "", TextStyle.Reward, width: 70, height: 34)),
            Row(Near, Image("stamina", 40), Text(out popup.stamina, "", TextStyle.Reward, width: 70, height: 34))));
        var levels = Row(Apart,
            Text(out popup.levelBefore, "", TextStyle.Clock, width: 90, height: 44),
            Image("arrow", 40),
            Text(out popup.levelAfter, "", TextStyle.Reward.Sized(44), width: 120, height: 54));
        return Window(popup, "level_up", Width, Height,
            Well(190, 250,
                new SceneObject("Hero") { Scale = new(0.92f) }.At(-8, -104)
                    .With(new Figure { Art = "Figures/hero0", Clip = "idle", Loop = true }, popup.hero)).At(-185, 30),
            levels.At(Gains, 124),
            Gain(out popup.atk, "attack").At(Gains, 66),
            Gain(out popup.def, "defence").At(Gains, 24),
            Gain(out popup.hp, "health").At(Gains, -18),
            popup.reward.At(Gains, -78),
            Button("ok", popup.CloseWithButton, Tone.Green, 200).At(0, -156));
    }

    static SceneObject Gain(out StatPowerUp stat, string key)
    {
        stat = new();
        return Card(330, 38,
            Text(key, TextStyle.Body, Left, 110, 26).At(-152, 0),
            Text(out stat.before, "", TextStyle.Body, Right, 80, 26).At(50, 0),
            Text(out stat.after, "", TextStyle.Gain, Right, 92, 26).At(152, 0));
    }
}
