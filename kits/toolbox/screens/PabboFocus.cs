namespace Tovana.Modules.Pabbo.Screens;

/// <summary>What a finger does.</summary>
/// <param name="Index">Its number, from 0. The mouse is the first finger.</param>
/// <param name="Position">Where it is in the world.</param>
public readonly record struct PabboFocus(int Index, bool IsDown, Vector2 Position);
