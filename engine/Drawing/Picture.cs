using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>
/// Something that can be drawn sharply at any size: y upwards, the origin in its middle.
/// On the screen it is drawn once for each size in use.
/// </summary>
public abstract class Picture
{
    /// <summary>So few rows of pixels tell what of it can be seen.</summary>
    private const float Rows = 96;

    private StrongBox<Rect>? _seen;
    private string[]? _texts;

    protected Picture(string name, Vector2 size) => (Name, Size) = (name, size);

    public string Name { get; }

    /// <summary>Its natural size in units.</summary>
    public Vector2 Size { get; }

    /// <summary>What of it can be seen, around its middle: many pictures have empty edges, and some are mostly empty. All of it where nothing can.</summary>
    public Rect Seen => (_seen ??= new(SeenIn(ToTexture(Rows / Size.Y)))).Value;

    /// <summary>How much of its height is empty below what can be seen: 0 is nothing, 0.5 the lower half.</summary>
    public float Foot => (Seen.Bottom / Size.Y) + 0.5f;

    /// <summary>All that is written on it, once each, such as the number of a ticket.</summary>
    public IReadOnlyList<string> Texts => _texts ??= FindTexts();

    /// <summary>A picture drawn by code.</summary>
    public static Picture Draw(string name, float width, float height, Action<Painter> draw) => new DrawnPicture(name, new Vector2(width, height), draw);

    /// <summary>A picture in the vector format of the web; its longer side becomes this many units.</summary>
    public static Picture FromSvg(string name, string svg, float size) => new SvgPicture(name, svg, size);

    public abstract void Draw(Painter painter);

    /// <summary>Draws it into pixels of its own.</summary>
    public Texture ToTexture(float scale = 1) => new(RasterCache.Draw(this, scale));

    /// <summary>Finds out on another thread what of it can be seen, for whoever will soon ask.</summary>
    public Task LookMeanwhile(BackgroundWork work)
    {
        if (_seen is not null)
            return Task.CompletedTask;
        var draw = RasterCache.Record(this, Rows / Size.Y);
        return work.Run(() => _seen = new(SeenIn(new(draw()))));
    }

    public override string ToString() => Name;

    private string[] FindTexts()
    {
        var texts = new HashSet<string>();
        using var canvas = new SKNoDrawCanvas(1, 1);
        using var reader = new Painter(canvas) { Texts = texts };
        Draw(reader);
        return [.. texts];
    }

    private Rect SeenIn(Texture texture)
    {
        using var small = texture;
        var all = Rect.Around(Vector2.Zero, Size);
        var pixels = small.GetPixels();
        var (left, bottom, right, top) = (small.Width, small.Height, 0, 0);
        for (var i = 0; i < pixels.Length; i++)
        {
            if (pixels[i].A <= 100)
                continue;
            var (x, y) = (i % small.Width, i / small.Width);
            (left, bottom, right, top) = (Math.Min(left, x), Math.Min(bottom, y), Math.Max(right, x + 1), Math.Max(top, y + 1));
        }
        var (width, height) = (Size.X / small.Width, Size.Y / small.Height);
        return right == 0 ? all : Rect.FromEdges(all.Left + (left * width), all.Bottom + (bottom * height), all.Left + (right * width), all.Bottom + (top * height));
    }
}
