namespace Tovana.Engine;

/// <summary>The keys that the app hears of.</summary>
public enum Key
{
    None,
    Escape,
    Enter,
    Space,
    LeftControl,
    Left,
    Right,
    Up,
    Down,
    A,
    B,
    F1,
    F11,
}
