namespace Engine;

/// What has the keyboard's focus: keys are text then, no controls.
public interface ITextReader
{
    void Typed(string text);

    /// Every key, repeated while it is held: "Backspace", "Left", "Return", "Escape", … False leaves it to the controls.
    bool KeyPressed(string key);
}
