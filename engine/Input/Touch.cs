namespace Tovana.Engine;

/// <summary>A finger on the screen, as it is in this frame.</summary>
/// <param name="Finger">The finger's number, from 0.</param>
/// <param name="Delta">The movement since the last frame.</param>
public readonly record struct Touch(int Finger, TouchPhase Phase, Vector2 Position, Vector2 Delta);
