/*
 * Builds the settings window and the credits window. Setting makes the rows through Row, lays five
 * of them beside the card of keys and the rest below, and enlarges the window for those. The
 * controls are written into ControlUISetting, whose methods run on a change. Keys and Key form a
 * group of their own around a KeyChoice, which lists its keys and is known by them.
 */
using static Content.Kit;

namespace Content;

/// <summary>Sound, picture and keys, and the ways to language, record and credits.</summary>
static class SettingsWindow
{
    const float Width = 860, Height = 550, Column = 394, Line = 56, Top = 186, Way = 192, Spare = 24;
    const int KeyRows = 5;
    /// <summary>
    /// Five rows of 56 less the last gap of 4 make 276, so the card of keys is as high as the five
    /// rows beside it.
    /// </summary>
    const float KeysHeight = KeyRows * Line - 4, KeyStep = 38;

    [Template("UI/Setting")]
    static SceneObject Setting()
    {
        var settings = new ControlUISetting();
        var (music, effects) = (Slider(out settings.soundBGM, 200), Slider(out settings.soundSE, 200));
        settings.soundBGM.Changed.Add(settings.SetSoundBGMUI);
        settings.soundSE.Changed.Add(settings.SetSoundSEUI);
        // The click sounds when the slider has settled and not at each step, so the player hears
        // the new loudness once.
        settings.soundSE.Settled.Add(static () => PopupManager.Instance.ClickButtonSound());
        SceneObject[] rows =
        [
            Row("music", music),
            Row("sound_effects", effects),
            Row("pace", Pace(out settings.btnQuality)),
            Row("full_screen", Switch(out settings.btnFullScreen, settings.SetFullScreen)),
            .. NotificationManager.Instance.MayRemind ? Reminders(settings) : [],
            settings.autoMode = Row("auto_button", Switch(out settings.btnAutoMode, settings.SetAutoMode)),
        ];
        // What has no room beside the keys stands below them, two in each line: the window grows.
        var more = Math.Max(0, (rows.Length - KeyRows + 1) / 2 * Line - Spare);
        // With reminders there are 8 rows: (8 - 5 + 1) / 2 = 2 lines in whole numbers, so the
        // window grows by 2 * 56 - 24 = 88 and top rises by 44 to 230. With 5 rows the growth
        // would be -24 and is held at 0.
        var top = Top + more / 2;
        for (var i = 0; i < rows.Length; i++)
        {
            var below = i - KeyRows;
            var (column, line) = below < 0 ? (0, i) : (below % 2, KeyRows + below / 2);
            rows[i].At((column * 2 - 1) * (Column / 2 + 4), top - line * Line);
        }
        settings.btnLanguage = Button("language", settings.OpenLanguage, width: Way);
        // The order counts: the first three join the language button in the upper line, and
        // ways[3], quit, ends the lower one. A new entry before quit must change both the range
        // and the index.
        var ways = settings.menuWays =
        [
            Button("news", settings.OpenNewsFeed, width: Way),
            settings.giftCode = Button("gift_code", settings.OpenGiftCode, width: Way),
            Button("record", settings.OpenPersonalRecord, width: Way),
            Button("quit", settings.OnClickQuitButton, Tone.Red, Way),
        ];
        return Window(settings, "settings", Width, Height + more,
        [
            .. rows,
            Keys().At(Column / 2 + 4, top + Line / 2 - KeysHeight / 2 - 2),
            Beside(Apart / 2 + 2, [settings.btnLanguage, .. ways[..3]]).At(0, -142 - more / 2),
            Beside(Apart / 2 + 2,
                Button("help", settings.OpenContactUs, width: Way),
                Button("credits", settings.OpenCredit, width: Way),
                ways[3]).At(0, -214 - more / 2),
        ]);
    }

    static SceneObject[] Reminders(ControlUISetting settings) =>
    [
        Row("remind_offer", Switch(out settings.btnNotiHaveLimitedOffer, settings.SetNotiHaveLimitedOffer)),
        Row("remind_offer_ends", Switch(out settings.btnNotiBeforeEndLimitedOffer, settings.SetNotiBeforeEndLimitedOffer)),
        Row("remind_stamina", Switch(out settings.btnNotiFullStamina, settings.SetNotiFullStamina)),
    ];

    static SceneObject Pace(out ButtonQuality pace)
    {
        pace = new ButtonQuality();
        var text = Text(out pace.txtQuality, "", TextStyle.Button.Sized(21), width: 170, height: 28);
        return Button(text, pace.ButtonClick, width: 196, height: 48).With(pace);
    }

    static SceneObject Row(string key, SceneObject control)
    {
        // The label gets what the control leaves. A control 196 wide leaves it 394 - 196 - 40 =
        // 158, and 14 stay free at the right edge.
        var half = control.Get<Widget>()!.Width / 2;
        return Card(Column, Line - 4,
            Text(key, TextStyle.Body, Left, Column - 2 * half - 40, 40).At(16 - Column / 2, 0),
            control.At(Column / 2 - half - 14, 0));
    }

    static SceneObject Switch(out Toggle toggle, Action changed)
    {
        var piece = Toggle(out toggle);
        toggle.Changed.Add(changed);
        return piece;
    }

    /// <summary>The controls of a fight. The player presses one, and then the key that he wants for it.</summary>
    static SceneObject Keys()
    {
        var choice = new KeyChoice();
        (string Name, (string Control, string Usual)[] Keys)[] rows =
        [
            ("keys_move", [("Horizontal-", "A"), ("Horizontal+", "D")]),
            ("keys_jump", [(InputHandler.JumpActionName, "Space")]),
            ("keys_attack", [(InputHandler.AttackActionName, "J")]),
            ("keys_dash", [(InputHandler.DashActionName, "K")]),
            ("keys_skills", [("Skill1", "1"), ("Skill2", "2"), ("Skill3", "3"), ("Skill4", "4")]),
        ];
        var card = Card(Column, KeysHeight).With(choice);
        for (var i = 0; i < rows.Length; i++)
        {
            var y = KeysHeight / 2 - 28 - i * KeyStep;
            var caps = Beside(6, [.. rows[i].Keys.Select(key => Key(choice, rows[i].Name, key.Control, key.Usual))]).At(Column / 2 - 16, y);
            // With the pivot at the right edge, rows of one, two and four caps end at the same x.
            caps.Get<Widget>()!.Pivot = new(1, 0.5f);
            card.Add(Text(rows[i].Name, TextStyle.Body, Left, 170, 30).At(16 - Column / 2, y));
            card.Add(caps);
        }
        card.Add(Text(out choice.note, "", TextStyle.Small, width: Column - 28, height: 72).At(0, 44 - KeysHeight / 2));
        return card;
    }

    static SceneObject Key(KeyChoice choice, string caption, string control, string usual)
    {
        var key = new ChosenKey { choice = choice, control = control, caption = caption };
        choice.keys.Add(key);
        return Tappable(KeyCap.Of(control, usual), key.Press).With(key);
    }

    [Template("UI/Credit")]
    static SceneObject Credit()
    {
        const float width = 720, height = 540;
        var text = Text(out var label, "credits_text", TextStyle.Body.Sized(19), width: width - 80);
        // Pinned at its upper edge, the text starts at the top and grows downwards, however long
        // it is.
        label.Pivot = label.Align = new(0.5f, 1);
        return Window(
            new ControlUICredit(),
            "credits", width, height,
            Scroll(out _, width - 48, height - 84, sideways: false, text).At(0, -16));
    }
}
