namespace Tovana.Stock;

/// <summary>What stands on a button.</summary>
public enum Symbol
{
    Left,
    Right,
    Up,
    Down,
    Play,
    Pause,
    Stop,
    Again,
    Check,
    Close,
    Plus,
    Minus,
    Home,
    Sound,
    Eraser,
    Hint,
    Menu,

    /// <summary>Means "yes", where a tick would say that all is done.</summary>
    Ring,
}
