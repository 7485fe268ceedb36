/*
 * Builds three windows: the community page with its deeds and links, the board of friends, and the
 * card for sharing a picture. Each method makes its window object first, then hands its methods to
 * the buttons and lets the out arguments fill its fields with the parts it must change later.
 * Place, Other, Deed and Friend make the repeated pieces. The pages of others come from FBManager
 * while the community window is being built.
 */
using static Content.Kit;

namespace Content;

/// <summary>Windows for telling friends of the game, and for seeing who of them plays.</summary>
static class FriendsWindows
{
    const float RowHeight = 58, PlaceWidth = 206;

    [Template("UI/Facebook")]
    static SceneObject Community()
    {
        var window = new ControlUIFacebook();
        window.btnLike = Place("description_like_facebook", window.OnClickLikeButton, out window.markLiked);
        window.btnJoin = Place("description_join_group_facebook", window.OnClickJoinGroupButton, out window.markJoined);
        window.btnCopy = Button("friends_copy", window.OnClickCopyButton, width: PlaceWidth);
        // The same grid object is kept in the window and attached to "Places" below, so the window
        // can reach the layout. A cell is one button and the usual gap.
        window.places = new Grid { CellWidth = PlaceWidth + Near };
        // Three deeds stand in a column, and below them a strip scrolls sideways with the three
        // fixed places first and then a button for each page in Others. The buttons for sharing
        // and inviting are kept in the window; the one for the friends' board is not needed again
        // and is dropped.
        return Window(window, "community", 720, 500,
            Column(Near,
                Deed("people", "friends_board", "friends_board_says", "friends_look", window.OpenFriends, out _, Tone.Green),
                Deed("postcard", "description_share_facebook", "friends_share_says", "friends_share", window.OnClickShareButton, out window.btnShare),
                Deed("emblem_note", "description_invite_facebook", "friends_invite_says", "friends_invite", window.OnClickInviteButton, out window.btnInvite)).At(0, 30),
            Scroll(out _, 660, 84, sideways: true, new SceneObject("Places",
                [window.btnLike, window.btnJoin, window.btnCopy, .. FBManager.Instance.Others.Select(Other)]).With(window.places)).At(0, -156),
            Text(out window.note, "", TextStyle.Small.Sized(18), width: 620, height: 28).At(0, -206));
    }

    /// <summary>
    /// A button with a tick in its upper right corner, at x = 206 / 2 - 16 = 87. The tick is handed
    /// out so that the window can switch it apart from the button.
    /// </summary>
    static SceneObject Place(string key, Action open, out SceneObject mark)
    {
        var button = Button(key, open, width: PlaceWidth);
        button.Add(mark = Image("tick", 30).At(PlaceWidth / 2 - 16, 20));
        return button;
    }

    static SceneObject Other(string page)
    {
        var button = Button(Text(out var name, "", TextStyle.Button.Sized(19), width: PlaceWidth - 24, height: 40),
            () => FBManager.AskToLeave(page), width: PlaceWidth);
        // Shows the host alone, without the path. The page must be an absolute address, as Uri
        // throws on anything else and the window would then not be built. The text is set
        // afterwards because it is a name and not a key.
        name.Text = new Uri(page).Host;
        return button;
    }

    /// <summary>
    /// The texts run from -222 to 118 and the button from 133 to 303, on a card that ends at 320. A
    /// wider button or longer text has just these 15 between them.
    /// </summary>
    static SceneObject Deed(string icon, string title, string says, string press, Action deed, out Button button, Tone tone = Tone.Blue) => Card(640, 92,
        Image(icon, 62).At(-270, 0),
        Text(title, TextStyle.Heading.Sized(24), Left, 340, 30).At(-222, 18),
        Text(says, TextStyle.Body.Sized(18), Left, 340, 40).At(-222, -18),
        Button(press, deed, tone, 170).Into(out button).At(218, 0));

    [Template("UI/FriendsLeaderboard")]
    static SceneObject Board()
    {
        const float width = 640;
        var window = new ControlUIFriendsLeaderBoard();
        // Stands in for the board while there is nobody to show, and offers the way to log in.
        window.empty = new SceneObject("Nobody",
            Image("people", 96).At(0, 70),
            Text("friends_none", TextStyle.Body.Sized(22), width: 460, height: 70).At(0, -20),
            Button("friends_begin", window.LoginFB, Tone.Green, 220).At(0, -100));
        // The list's rows are made by Friend at 640 - 90 = 550, which is 20 less than the list's
        // own width of 570.
        window.board = new SceneObject("Friends",
            OwnPortrait(out window.avatar, 96).At(-230, 150),
            Text(out window.lbName, "", TextStyle.Heading.Sized(28), Left, 280, 36).At(-166, 168),
            Text(out window.lbScrore, "", TextStyle.Number.In(0xffd95e), Left, 280, 30).At(-166, 134),
            Button("friends_leave", window.LogoutFB, width: 150, height: 52).At(214, 150),
            Text(out window.countFriends, "", TextStyle.Small, Left, 500, 26).At(34 - width / 2, 82),
            Rows(out window.listUserFriends, width - 70, 264, RowHeight + 6, () => Friend(width - 90)).At(-6, -72),
            Button("ok", window.Close, Tone.Green, 180, 54).At(0, -238));
        // Of the two contents the empty one is on at first, so the board has to be switched on by
        // the window.
        window.board.On = false;
        // A name is free text, so signs in it must be shown as they are and not read as markup.
        window.lbName.Markup = false;
        return Window(window, "friends_board", width, 600, window.empty, window.board.At(0, 26),
            Text(out window.note, "", TextStyle.Small.Sized(18), width: 560, height: 24).At(0, -272));
    }

    [Template("UI/ShareScreenShot")]
    static SceneObject SharedPicture()
    {
        // The picture exists before the scene because it is attached to an object there. It starts
        // without content, and the window holds it to fill it.
        var window = new ControlUIShareScreen { textureScreen = new Picture() };
        return Window(window, "friends_share", 720, 580,
            new SceneObject("Picture").With(window.textureScreen).At(0, 34),
            TextBox(out window.message, "friends_share_says", 430, ControlUIShareScreen.LongestMessage).At(-105, -200),
            Button("friends_share", window.Share, Tone.Green, 190).Into(out window.share).At(220, -200));
    }

    /// <summary>
    /// Positions count from the card's left edge. At a width of 550 the name starts at -141 and is
    /// 380 wide, so it ends 36 before the right edge.
    /// </summary>
    static SceneObject Friend(float width)
    {
        var row = new ItemFriendFacebook();
        var card = Card(width, RowHeight,
            Text(out row.txtId, "", TextStyle.Number, width: 56, height: 30).At(36 - width / 2, 0),
            OwnPortrait(out row.imgPic, 52).At(94 - width / 2, 0),
            Text(out row.txtName, "", TextStyle.Caption.Sized(21), Left, width - 170, 28).At(134 - width / 2, 0)).With(row);
        row.txtName.Markup = false;
        return card;
    }
}
