namespace Tovana.Engine;

internal enum InputKind
{
    Press,
    Move,
    Release,
    Scroll,
    KeyDown,
    KeyUp,
    Tilt,
    Letters,
    Composition,
}
