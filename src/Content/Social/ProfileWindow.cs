/*
 * Builds the profile window and the small cards around it: fetching heroes by number and secret,
 * choosing the folder of copies, and entering a name. The profile has two contents in the same
 * place, one for a player without an account and one for a player with it, and ControlSocial holds
 * both. AskForCopy leads from either of them to the fetching card. Place makes the line with the
 * folder for the profile and for that card. In the text boxes, Enter is tied to a method of the
 * window or card, mostly the one its button calls.
 */
using static Content.Kit;

namespace Content;

/// <summary>The player's profile, and the way to one from another computer.</summary>
static class ProfileWindow
{
    [Template("UI/Login")]
    static SceneObject Profile()
    {
        var window = new ControlSocial();
        var box = TextBox(out window.name, "profile_name_hint", 320, ProfileNameCard.LongestName);
        // Enter in the box does the same as the button "profile_name_take" below.
        window.name.Entered.Add(window.LoginGame);
        // The box and its hint are grouped apart from the rest of "No account", so the window can
        // hide the question for a name and leave the other buttons.
        window.asks = new SceneObject("Name",
            box.At(0, 40),
            Text("profile_name_says", TextStyle.Small.Sized(18), width: 560, height: 30).At(0, -8));
        window.objLogin = new SceneObject("No account",
            Text(out window.says, "", TextStyle.Body.Sized(22), width: 520, height: 64).At(0, 116),
            window.asks,
            Button("profile_name_take", window.LoginGame, Tone.Green, 220).At(0, -66),
            Button("heroes_elsewhere", AskForCopy, Tone.Blue, 300).At(0, -136));
        window.objUserInfo = new SceneObject("Account",
            OwnPortrait(out window.avatar, 84).At(-270, 164),
            Text(out window.lbName, "", TextStyle.Heading.Sized(30), Left, 300, 40).At(-212, 164),
            Button("best_days", window.OpenLeaderboard, Tone.Green, 190).At(224, 164),
            Numbers(window).At(0, 22),
            Beside(16,
                Button("profile_keep", window.Backup, Tone.Blue, 190).Into(out window.btnBackUp),
                Button("profile_fetch", window.Restore, Tone.Blue, 190).Into(out window.btnRestore),
                Button("profile_other", AskForCopy, Tone.Blue, 210)).At(0, -124));
        // Both contents lie at (0, 22), so one has to be off. The window starts as for a player
        // without an account.
        window.objUserInfo.On = false;
        window.lbName.Markup = false;
        return Window(window, "profile", 720, 560,
            window.objLogin.At(0, 22), window.objUserInfo.At(0, 22),
            Button("heroes_before", window.OpenHeroesBefore, Tone.Blue, 300, 50).Into(out window.btnBefore).At(0, -180),
            Text(out window.note, "", TextStyle.Small.Sized(19), width: 600, height: 30).At(0, -220),
            Text(out window.versionName, "", TextStyle.Small, width: 200, height: 24).At(0, -246));
    }

    /// <summary>
    /// Takes the card from the PopupManager and opens it. It needs no window, so it can serve as
    /// the action of buttons in both contents. The card must be known under PopupType.FetchCopy, as
    /// a null here would throw.
    /// </summary>
    public static void AskForCopy() => PopupManager.Instance.GetPoup<FetchCopyCard>(PopupType.FetchCopy)!.Open();

    /// <summary>The two numbers that open his heroes on another computer.</summary>
    static SceneObject Numbers(ControlSocial window)
    {
        // The well is 640 wide, so -296 leaves a margin of 24, and the line "needed" with its 592
        // ends at 296 with the same margin. The captions end at -166, 6 before the values.
        const float left = -296, value = -160;
        window.places = Place(out window.place, window.ChooseFolder);
        return Well(640, 176,
            Text("profile_number", TextStyle.Body, Left, 130, 28).At(left, 60),
            Text(out window.lbIdentification, "", TextStyle.Number.Sized(24), Left, 400, 30).At(value, 60),
            Text("profile_secret", TextStyle.Body, Left, 130, 28).At(left, 26),
            Text(out window.lbSecret, "", TextStyle.Number.Sized(24), Left, 400, 30).At(value, 26),
            Text(out window.needed, "", TextStyle.Small.Sized(18), Left, 592, 26).At(left, -8),
            window.places.At(0, -50));
    }

    /// <summary>The folder of the copies, and the button to choose another one.</summary>
    static SceneObject Place(out Label folder, Action choose)
    {
        // The label for the folder is handed out empty for the caller's window to fill. It runs
        // from -160 to 156, and the button starts at 171, so a long path has 316 to fit in.
        var place = new SceneObject("Folder",
            Text("copies_lie_in", TextStyle.Small.Sized(18), Left, 130, 26).At(-296, 0),
            Text(out folder, "", TextStyle.Small.Sized(18).In(0xffffff), Left, 316, 26).At(-160, 0),
            Button("copy_folder", choose, Tone.Blue, 130, 44).At(236, 0));
        // A path may hold signs that would otherwise be read as markup.
        folder.Markup = false;
        return place;
    }

    [Template("UI/Popup/FetchCopy")]
    static SceneObject FetchCopy()
    {
        var card = new FetchCopyCard();
        const float left = -296;
        // Both boxes are made before the window, since their fields are needed for the Enter
        // handlers. The last numbers limit the input to 12 and 24 characters.
        var (number, secret) = (TextBox(out card.number, "profile_number_hint", 380, 12), TextBox(out card.secret, "profile_secret_hint", 380, 24));
        // Enter in the first box calls GoOn and does not fetch yet, because the secret is still to
        // come; Enter in the second fetches like the button.
        card.number.Entered.Add(card.GoOn);
        card.secret.Entered.Add(card.Fetch);
        card.places = Place(out card.place, card.ChooseFolder);
        return Window(card, "heroes_elsewhere", 680, 450,
            Text(out card.says, "", TextStyle.Body.Sized(21), width: 600, height: 56).At(0, 128),
            Text("profile_number", TextStyle.Body, Left, 130, 28).At(left, 66), number.At(30, 66),
            Text("profile_secret", TextStyle.Body, Left, 130, 28).At(left, 2), secret.At(30, 2),
            card.places.At(0, -62),
            Button("profile_fetch", card.Fetch, Tone.Green, 240).Into(out card.fetch).At(0, -144));
    }

    [Template("UI/Popup/CopyFolder")]
    static SceneObject Folder()
    {
        var card = new TravelFolderCard();
        // No greatest length is given here, unlike in the boxes for names and numbers, as a path
        // can be long.
        var box = TextBox(out card.folder, "copy_folder", 560);
        card.folder.Entered.Add(card.Take);
        return Window(card, "copy_folder", 660, 300,
            Text("copy_folder_says", TextStyle.Body.Sized(21), width: 580, height: 56).At(0, 54),
            box.At(0, -12),
            Button("ok", card.Take, Tone.Green, 200).At(0, -82));
    }

    [Template("UI/Popup/ProfileName")]
    static SceneObject Name()
    {
        var card = new ProfileNameCard();
        // Uses the same LongestName as the box in the profile window, so a name that fits in one
        // fits in the other.
        var box = TextBox(out card.name, "profile_name_hint", 320, ProfileNameCard.LongestName);
        card.name.Entered.Add(card.Take);
        return Window(card, "profile_name_title", 560, 330,
            Text("profile_name_says", TextStyle.Body.Sized(22), width: 480, height: 60).At(0, 62),
            box.At(0, -8),
            Button("profile_name_take", card.Take, Tone.Green, 220).At(0, -92));
    }
}
