/*
 * Gives each side a bit of its own, so a corner joins two: RightUp is 1 | 4 = 5.
 */
namespace Tovana.Common.Extensions;

/// <summary>Sides and corners.</summary>
[Flags]
public enum EDirection
{
    None = 0,
    Right = 1,
    Left = 2,
    Up = 4,
    Down = 8,
    RightUp = Right | Up,
    LeftUp = Left | Up,
    RightDown = Right | Down,
    LeftDown = Left | Down,
}
