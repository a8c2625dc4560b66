namespace Tovana.Contents.Math.Seasons;

/// <summary>How a part looks on a figure.</summary>
/// <param name="Type">The number by which the lecture keeps it.</param>
/// <param name="Kind">What it is: a figure has one of each kind.</param>
/// <param name="Picture">As large as it is on the figure.</param>
/// <param name="At">Its middle, seen from where parts of its kind belong.</param>
public sealed record PartLook(int Type, int Kind, Picture Picture, Vector2 At = default)
{
    /// <summary>How it lies in the tray, where that is clearer.</summary>
    public Picture InTray { get; init; } = Picture;

    /// <summary>Both ends of something wide, close together: whole, it would be tiny in the tray.</summary>
    public static Picture Narrow(Picture wide, float width) => Tovana.Engine.Picture.Draw($"narrow {wide}", width, wide.Size.Y, p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Within(Shape.Box(new(side < 0 ? -width / 2 : 0, -wide.Size.Y / 2, width / 2, wide.Size.Y)), p => p.At(side * (width - wide.Size.X) / 2, 0, wide.Draw));
    });
}
