using SkiaSharp;

namespace Tovana.Engine;

/// <summary>
/// Something that can be drawn sharply at any size: y upwards, the origin in its middle.
/// On the screen it is drawn once for each size in use.
/// </summary>
public abstract class Picture
{
    private float? _foot;
    private string[]? _texts;

    protected Picture(string name, Vector2 size) => (Name, Size) = (name, size);

    public string Name { get; }

    /// <summary>Its natural size in units.</summary>
    public Vector2 Size { get; }

    /// <summary>How much of its height is empty below what can be seen: 0 is nothing, 0.5 the lower half.</summary>
    public float Foot => _foot ??= FindFoot();

    /// <summary>All that is written on it, once each, such as the number of a ticket.</summary>
    public IReadOnlyList<string> Texts => _texts ??= FindTexts();

    /// <summary>A picture drawn by code.</summary>
    public static Picture Draw(string name, float width, float height, Action<Painter> draw) => new DrawnPicture(name, new Vector2(width, height), draw);

    /// <summary>A picture in the vector format of the web; its longer side becomes this many units.</summary>
    public static Picture FromSvg(string name, string svg, float size) => new SvgPicture(name, svg, size);

    public abstract void Draw(Painter painter);

    /// <summary>Draws it into pixels of its own.</summary>
    public Texture ToTexture(float scale = 1) => new(RasterCache.Draw(this, scale));

    public override string ToString() => Name;

    private string[] FindTexts()
    {
        var texts = new HashSet<string>();
        using var canvas = new SKNoDrawCanvas(1, 1);
        using var reader = new Painter(canvas) { Texts = texts };
        Draw(reader);
        return [.. texts];
    }

    private float FindFoot()
    {
        const float Rows = 96;
        using var small = ToTexture(Rows / Size.Y);
        var lowest = Array.FindIndex([.. small.GetPixels()], static pixel => pixel.A > 100);
        return lowest < 0 ? 0 : (float)(lowest / small.Width) / small.Height;
    }
}
