using static Content.Kit;

namespace Content;

/// <summary>Asks whether a fallen hero shall stand up again.</summary>
static class ReviveDialog
{
    const float Width = 640, Height = 390, WordsAt = -18;

    public static SceneObject Build(out ControlUIContinue revive)
    {
        var dialog = revive = new ControlUIContinue();
        var paid = Beside(Near, Text("revive", TextStyle.Button), Text(out dialog.txtGem, "", TextStyle.Button));
        var watched = Beside(Near, Image("postcard", 44), Text("revive", TextStyle.Button));
        dialog.btnCancel = Button("give_up", dialog.OnClickCancel, width: 170);
        dialog.btnGem = Button(paid, dialog.OnClickGem, Tone.Purple, 250);
        dialog.btnWatchVideo = Button(watched, dialog.OnClickVideo, width: 220);
        dialog.btnX = CloseButton(dialog.OnClickCancel).At(Width / 2 - 16, Height / 2 - 14);
        dialog.buttons = new SceneObject("Buttons",
            Beside(Apart, dialog.btnCancel, dialog.btnGem, dialog.btnWatchVideo).At(0, -128),
            dialog.btnX);
        dialog.groupTimeOut = Beside(Near, Image("icon_loading", 40), Text("time_over", TextStyle.Warning));
        var left = Text(out dialog.txtNumReviveVip, "", TextStyle.Heading, Left);
        left.Add(Image("premium", 40).At(-28, 0));
        return Dialog(dialog, Ribbon("revive_title", 420), Width, Height,
            Image("price_of_power", 124).At(0, 74),
            Text(out dialog.notification, "revive_ask", TextStyle.Body.Sized(26), width: 560, height: 40).At(0, WordsAt),
            dialog.groupTimeOut.At(0, WordsAt),
            left.At(-Width / 2 + 74, Height / 2 - 50),
            dialog.buttons);
    }
}
