using System.Numerics;

namespace Engine;

/// <summary>What has the keyboard's focus: keys are text then, no controls.</summary>
public interface ITextReader
{
    void Typed(string text);

    /// <summary>
    /// Every key, repeated while it is held: "Backspace", "Left", "Return", "Escape", … and "Copy", "Cut", "Paste", "SelectAll",
    /// "SelectLeft", … False leaves it to the controls.
    /// </summary>
    bool KeyPressed(string key);

    /// <summary>Where the next letter goes, in units of the interface: input methods open their lists there.</summary>
    Vector2 CaretPlace { get; }
}
