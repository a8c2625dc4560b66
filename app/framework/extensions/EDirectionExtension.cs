namespace Tovana.Common.Extensions.Selk;

/// <summary>Directions as steps on a grid.</summary>
public static class EDirectionExtension
{
    /// <summary>The other way round; nothing for what is no direction.</summary>
    public static EDirection ExGetCounterDirection(this EDirection direction) => direction switch
    {
        EDirection.Right => EDirection.Left,
        EDirection.Left => EDirection.Right,
        EDirection.Up => EDirection.Down,
        EDirection.Down => EDirection.Up,
        EDirection.RightUp => EDirection.LeftDown,
        EDirection.LeftDown => EDirection.RightUp,
        EDirection.LeftUp => EDirection.RightDown,
        EDirection.RightDown => EDirection.LeftUp,
        _ => EDirection.None,
    };

    /// <summary>One cell in this direction.</summary>
    public static Vector2 ExToVector(this EDirection direction) => direction switch
    {
        EDirection.None => Vector2.Zero,
        EDirection.Right => new(1, 0),
        EDirection.Left => new(-1, 0),
        EDirection.Up => new(0, 1),
        EDirection.Down => new(0, -1),
        EDirection.RightUp => new(1, 1),
        EDirection.LeftUp => new(-1, 1),
        EDirection.RightDown => new(1, -1),
        EDirection.LeftDown => new(-1, -1),
        _ => throw new KeyNotFoundException($"No step leads {direction}."),
    };
}
