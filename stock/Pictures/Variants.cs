using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Tovana.Stock;

/// <summary>Further pictures made from one. Asked for again, each is the same picture, so that it is drawn only once.</summary>
public static class Variants
{
    private static readonly ConditionalWeakTable<Picture, ConcurrentDictionary<string, Picture>> s_made = [];

    /// <summary>A picture with its main colour changed: a blue balloon, a green car. One that was drawn by code takes on the colour as a whole.</summary>
    public static Picture Tint(this Picture picture, Color color) => picture.Once($"{color}", name =>
        Pictures.IsDrawing(picture.Name) ? Pictures.Painted(picture.Name, name, color) : Filtered(picture, name, PictureFilter.Dye(color)));

    public static Picture Grey(this Picture picture) => picture.Once("grey", name => Filtered(picture, name, PictureFilter.Grey));

    /// <summary>Its shape in one colour: a shadow to match, or a secret.</summary>
    public static Picture Silhouette(this Picture picture, Color color) => picture.Once($"silhouette {color}", name => Filtered(picture, name, PictureFilter.Silhouette(color)));

    /// <summary>Only the edge around it, a little outside of it.</summary>
    public static Picture Outline(this Picture picture, Color color, float width = 8) =>
        picture.Once($"outline {color} {width}", name => Filtered(picture, name, PictureFilter.Edge(color, width), width));

    /// <summary>The picture with an edge around it, like a sticker.</summary>
    public static Picture Sticker(this Picture picture, Color color, float width = 8) => picture.Once($"sticker {color} {width}", name =>
        Grown(picture, name, width, p =>
        {
            p.Filtered(PictureFilter.Halo(color, width), picture.Draw);
            picture.Draw(p);
        }));

    /// <summary>A part of it as a picture of its own; (0, 0, 0.5, 1) is the left half.</summary>
    public static Picture Part(this Picture picture, Rect part) => picture.Once($"part {part}", name =>
    {
        var size = picture.Size * part.Size;
        return Picture.Draw(name, size.X, size.Y, p => p.Within(Shape.Box(Rect.Around(Vector2.Zero, size)), p =>
            p.At((0.5f - part.Center.X) * picture.Size.X, (0.5f - part.Center.Y) * picture.Size.Y, picture.Draw)));
    });

    public static Picture LeftHalf(this Picture picture) => picture.Part(new Rect(0, 0, 0.5f, 1));

    public static Picture RightHalf(this Picture picture) => picture.Part(new Rect(0.5f, 0, 0.5f, 1));

    private static Picture Filtered(Picture picture, string name, PictureFilter filter, float margin = 0) =>
        Grown(picture, name, margin, p => p.Filtered(filter, picture.Draw));

    private static Picture Grown(Picture picture, string name, float margin, Action<Painter> draw) =>
        Picture.Draw(name, picture.Size.X + (2 * margin), picture.Size.Y + (2 * margin), draw);

    internal static Picture Once(this Picture picture, string variant, Func<string, Picture> make) =>
        s_made.GetOrCreateValue(picture).GetOrAdd(variant, _ => make($"{picture.Name} {variant}"));
}
