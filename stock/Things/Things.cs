using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Tovana.Stock;

/// <summary>
/// Things drawn by code, in any size and colour: boxes, doors, cards, coins, clocks, blocks.
/// Asked for twice, the same thing is the same picture, so that it is drawn only once.
/// </summary>
public static partial class Things
{
    private static readonly ConcurrentDictionary<string, Picture> s_made = new();

    private static Picture Make(float width, float height, Action<Painter> draw, string details, [CallerMemberName] string name = "") =>
        s_made.GetOrAdd($"{name} {width}x{height} {details}", full => Picture.Draw(full, width, height, draw));

    /// <summary>The look of digits and letters for little children.</summary>
    private static TextStyle Letters(float size, Color color) => new() { Font = Fonts.Letters, Size = size, Color = color, Shrinks = true, LineHeight = 1.1f };

    /// <summary>The largest place for a picture in the middle of this room.</summary>
    private static Rect Fit(Picture picture, Vector2 room) => Rect.Around(Vector2.Zero, picture.Size * MathF.Min(room.X / picture.Size.X, room.Y / picture.Size.Y));
}
