/*
 * Builds the win or lose dialog as a scene tree and hands its live parts to a
 * ControlUIDialogWinLose. The controller is made first; the helpers then draw the pieces and store
 * labels, bars and buttons in its fields, through out parameters or plain assignments. Texts that
 * depend on the battle start empty, and the buttons call straight back into the same controller.
 */
using static Content.Kit;

namespace Content;

/// <summary>A result on one panel: what was won above, the ways on below.</summary>
static class SingleResult
{
    /// <summary>
    /// Two cards stand side by side with their middles at -154 and 154. Each is 300 wide, so the 4
    /// added to half the width leaves a gap of 8 between them.
    /// </summary>
    const float LineWidth = 300, Column = LineWidth / 2 + 4;

    [Template("UI/GamePlay/DialogWinLose")]
    static SceneObject Build()
    {
        var result = new ControlUIDialogWinLose();
        var stars = Row(6, result.star1 = Star(), result.star2 = Star(), result.star3 = Star());
        return Window(result, Ribbon(out result.txtLable, width: 440), 700, 520,
            stars.At(0, 180),
            Text(out result.txtMessage, "", TextStyle.Body.Sized(22), width: 620, height: 56).At(0, 122),
            Line("time", "", out result.txtTime, out result.txtTimeB).At(-Column, 64),
            Line("round", "", out result.txtRound, out result.txtRoundB).At(Column, 64),
            Line("", "coin", out result.txtGold, out result.txtGoldB).At(-Column, 6),
            Line("", "soul", out result.txtSoul, out result.txtSoulB).At(Column, 6),
            Line("", "bonusexp", out result.txtEXP, out result.txtEXPB).At(-Column, -52),
            Growth(result).At(Column, -52),
            Revive(result).At(0, -126),
            GoOn(result).At(0, -126),
            Doors(result).At(0, -206));
    }

    static SceneObject Star() => Image("star0", 46);

    /// <summary>
    /// An empty key puts the icon in front of the value, any other key puts its text there. So a
    /// caller fills one of the two: time has a word, coin a picture.
    /// </summary>
    static SceneObject Line(string key, string icon, out Label value, out Label beside) => Card(LineWidth, 50,
        (key == "" ? Image(icon, 36) : Text(key, TextStyle.Small, width: 70, height: 28)).At(-112, 0),
        Text(out value, "", TextStyle.Reward.Sized(24), Left, 100, 32).At(-72, 0),
        Text(out beside, "", TextStyle.Gain, Left, 100, 30).At(44, 0));

    static SceneObject Growth(ControlUIDialogWinLose result) => Beside(Near,
        Text("level", TextStyle.Small),
        Text(out result.txtLevel, "", TextStyle.Number),
        Bar(out result.silderEXP, Fill.Gold, 120, 20),
        Image("event_coin", 30),
        Text(out result.txtEventCoin, "", TextStyle.Number));

    static SceneObject Revive(ControlUIDialogWinLose result)
    {
        var watched = Text(out result.txtReviveVideo, "", TextStyle.Button, width: 230, height: 40);
        result.canRevive = Row(Apart,
            Button("revive", result.OnClickRevive, Tone.Purple, 190).Into(out result.btnGemRevive),
            Button(watched, result.OnClickReviveVideo, width: 260).Into(out result.btnVideoRevive));
        // Revive and GoOn lie at the same place, (0, -126). This row begins hidden so that the two
        // do not cover each other before the controller chooses.
        result.canRevive.On = false;
        return result.canRevive;
    }

    static SceneObject GoOn(ControlUIDialogWinLose result) => result.canNotRevive = Row(Apart,
        Button("replay", result.OnClickReplayButton, width: 190),
        Button("next", result.OnClickNextButton, Tone.Green, 190));

    static SceneObject Doors(ControlUIDialogWinLose result) => Row(Apart,
        IconButton("armour", result.OpenUpdateChar),
        IconButton("fire_slash", result.OpenUpdateSkill),
        IconButton("feature_accessories", result.OpenAccessories));
}
