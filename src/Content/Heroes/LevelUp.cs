using static Content.Kit;

namespace Content;

static class LevelUp
{
    const float Width = 620, Height = 440, Right = 60;

    [Template("UI/Popup/BonusLevelUp")]
    static SceneObject BonusLevelUp()
    {
        var hero = new Figure { Art = "Figures/hero0", Clip = "idle", Loop = true };
        var reward = Card(300, 60, Row(Far,
            Row(Near, Image("soul", 40), Text(out var gem, "", TextStyle.Reward, width: 70, height: 34)),
            Row(Near, Image("stamina", 40), Text(out var stamina, "", TextStyle.Reward, width: 70, height: 34))));
        var window = Window(out var frame, "level_up", Width, Height,
            Well(190, 250, new SceneObject("Hero") { Scale = new(0.92f) }.At(-8, -104).With(hero)).At(-185, 30),
            Row(Apart, Text(out var before, "", TextStyle.Clock, width: 90, height: 44), Image("arrow", 40), Text(out var after, "", TextStyle.Reward.Sized(44), width: 120, height: 54)).At(Right + 30, 124),
            Gain(out var atk, "attack").At(Right + 30, 66),
            Gain(out var def, "defence").At(Right + 30, 24),
            Gain(out var hp, "health").At(Right + 30, -18),
            reward.At(Right + 30, -78),
            Button(out var ok, "ok", Tone.Green, 200).At(0, -156));
        var popup = new ControlUIBonusLevelUp
        {
            popupType = PopupType.BonusLevelUp, panel = frame.Closed(), hero = hero, reward = reward,
            levelBefore = before, levelAfter = after, gem = gem, stamina = stamina, atk = atk, def = def, hp = hp,
        };
        ok.Clicked.Add(popup.CloseWithButton);
        ok.Confirms();
        frame.Close.Clicked.Add(popup.CloseWithButton);
        return window.With(popup);
    }

    static SceneObject Gain(out StatPowerUp stat, string key)
    {
        stat = new();
        return Card(330, 38,
            Text(key, TextStyle.Body, Left, 110, 26).At(-152, 0),
            Text(out stat.before, "", TextStyle.Body, Kit.Right, 80, 26).At(50, 0),
            Text(out stat.after, "", TextStyle.Gain, Kit.Right, 92, 26).At(152, 0));
    }
}
