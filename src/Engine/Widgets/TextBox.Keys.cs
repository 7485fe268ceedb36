using System.Globalization;

namespace Engine;

public partial class TextBox
{
    /// <summary>Begins the name of a key that moves the caret and selects what lies between.</summary>
    public const string Selecting = "Select";

    /// <summary>Where the next letter goes, and the other end of what is selected.</summary>
    int caret, anchor;

    int First => Math.Min(caret, anchor);
    int Last => Math.Max(caret, anchor);

    /// <summary>What the next letter replaces.</summary>
    public string Selected => Value[First..Last];

    void ITextReader.Typed(string text)
    {
        Suggested &= LeavesArrows;
        if (text != "") Insert(text);
    }

    bool ITextReader.KeyPressed(string key)
    {
        if (Suggested && IsForGame(key)) return false;
        Suggested &= LeavesArrows && !MovesCaret(key);
        switch (key)
        {
            case "Backspace": Erase(Step(-1)); break;
            case "Delete": Erase(Step(1)); break;
            case "Left": MoveTo(Selected == "" ? Step(-1) : First); break;
            case "Right": MoveTo(Selected == "" ? Step(1) : Last); break;
            case "Home": MoveTo(0); break;
            case "End": MoveTo(Value.Length); break;
            case Selecting + "Left": Select(anchor, Step(-1)); break;
            case Selecting + "Right": Select(anchor, Step(1)); break;
            case Selecting + "Home": Select(anchor, 0); break;
            case Selecting + "End": Select(anchor, Value.Length); break;
            case Selecting + "All": Select(0, Value.Length); break;
            case "Copy": Copy(); break;
            case "Cut": Copy(); Insert(""); break;
            case "Paste": ((ITextReader)this).Typed(Application.Current.Host.Clipboard.Trim()); break;
            case "Escape": Leave(); break;
            case "Return" or "KeypadEnter":
                Leave();
                Entered.Send();
                break;
        }
        return true;
    }

    /// <summary>Letters are keys, too, and so is what makes them capitals.</summary>
    static bool MovesCaret(string key) => key is "Left" or "Home" or "End" or "Delete" || key.StartsWith(Selecting, StringComparison.Ordinal);

    void Copy()
    {
        if (Selected != "") Application.Current.Host.Clipboard = Selected;
    }

    /// <summary>What is selected; else what lies between the caret and another place.</summary>
    void Erase(int place)
    {
        if (Selected == "") anchor = place;
        Insert("");
    }

    /// <summary>Takes the place of what is selected, as far as there is room.</summary>
    void Insert(string text)
    {
        var after = Value[Last..];
        var before = Fit(Value[..First] + text);
        while (Longest > 0 && Letters(before + after) > Longest) before = before[..Before(before, before.Length)];
        caret = anchor = before.Length;
        Value = before + after;
        hasTyped = Value != "";
        Refresh();
    }

    void MoveTo(int place) => Select(place, place);

    void Select(int from, int to)
    {
        anchor = from;
        caret = to;
        Refresh();
    }

    /// <summary>The next place between two letters; one letter may be several characters.</summary>
    int Step(int way)
    {
        if (way < 0) return Before(Value, caret);
        return caret < Value.Length ? caret + StringInfo.GetNextTextElementLength(Value, caret) : caret;
    }

    static int Before(string text, int place)
    {
        var start = 0;
        var next = 0;
        while (next < place)
        {
            start = next;
            next += StringInfo.GetNextTextElementLength(text, next);
        }
        return start;
    }
}
