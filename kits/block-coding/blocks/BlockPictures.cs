namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

/// <summary>How blocks look: thick tiles, and a frame that is stretched around them.</summary>
public static class BlockPictures
{
    internal const float TileSize = 112, Spacing = 6, NarrowEdge = 20, WideEdge = 92, ChoicesAbove = 150;

    private const float PoseSize = 300, SignSize = 130, SignAt = 96, FrameHeight = 144, Corner = 32, Thickness = 10, TailLength = 26;

    /// <summary>What stands on a frame's right edge, below the number: once more.</summary>
    internal static Picture Badge { get; } = Picture.Draw("again", 72, 112, static p =>
    {
        p.Fill(Craft.Box(0, 0, 72, 112, 28), Color.White);
        p.Draw(Things.Button(Symbol.Again, Colors.Purple, 44), Rect.Around(new(0, -30), new(54)));
    });

    /// <summary>Below a condition.</summary>
    internal static Picture Plate { get; } = Picture.Draw("plate", 80, 112, static p => p.Fill(Craft.Box(0, 0, 80, 112, 28), Color.White));

    /// <summary>Somebody at a moment of an animation: what the block lets it do.</summary>
    /// <param name="figure">Who does it.</param>
    /// <param name="move">The name of the animation.</param>
    /// <param name="share">The moment, from 0 to 1.</param>
    /// <param name="sign">Tells the move apart from others at a glance, such as notes for a dance.</param>
    public static Picture Pose(SkeletonData figure, string move, float share, Picture? sign = null)
    {
        // The shadow of who jumps lies far below, and would make it small.
        var look = figure.ToPicture(move, share, static body => body.SetAttachment("shadow", null));
        var size = look.Size * PoseSize / MathF.Max(look.Size.X, look.Size.Y);
        return Picture.Draw(look.Name, 300, 300, p =>
        {
            p.Draw(look, Rect.Around(sign is null ? Vector2.Zero : new((size.X - PoseSize) / 4, 0), size));
            if (sign is not null)
                p.Draw(sign.Sticker(Color.White, 24), Rect.Around(new(SignAt, -SignAt), new(SignSize)));
        });
    }

    internal static Sprite Icon(Picture picture, float height) => new(picture) { PixelsPerUnit = picture.Size.Y / height };

    internal static Picture Tile(Color color) => Picture.Draw($"block {color}", TileSize, TileSize, p =>
    {
        p.Solid(Craft.Box(0, 0, TileSize, TileSize, 28), color, Thickness);
        p.Fill(Craft.Box(0, 4, TileSize - 20, TileSize - 28, 20), color.Lighter(0.72f));
    });

    /// <summary>An empty frame with room before and behind its blocks. Its edges keep their width when it is stretched.</summary>
    internal static Sprite Frame(Color color, float left, float right)
    {
        var width = left + TileSize + right;
        var picture = Picture.Draw($"frame {color} {left}", width, FrameHeight, p =>
        {
            p.Solid(Craft.Box(0, 0, width, FrameHeight, Corner), color, Thickness);
            p.Fill(Craft.Box((left - right) / 2, 2, TileSize + 8, TileSize + 8, Corner - 4), color.Lighter(0.62f));
        });
        return new Sprite(picture) { Border = new(left + Corner, (FrameHeight / 2) - 1, right + Corner, (FrameHeight / 2) - 1) };
    }

    /// <summary>A bubble whose tail points to the block at its left.</summary>
    internal static Picture Choices(float width, float height) => Picture.Draw($"choices {width}", width + (2 * TailLength), height + (2 * Things.ShadowMargin), p =>
    {
        var left = -width / 2;
        var bubble = Craft.Box(0, 0, width, height, height * 0.3f).Add(Shape.Polygon(new(left + 4, 26), new(left - TailLength, 0), new(left + 4, -26)));
        p.Lift(bubble);
        p.Fill(bubble, Color.White);
    });

    /// <summary>A lamp on a frame: it shines when the condition holds, and stays dark when it doesn't. Neither is right or wrong.</summary>
    internal static Picture Lamp(bool shines) => Picture.Draw($"lamp {shines}", 96, 96, p =>
    {
        if (shines)
        {
            p.Fill(Shape.Circle(46), Colors.Yellow.WithAlpha(0.35f));
            p.Fill(Shape.Circle(38), Colors.Yellow.WithAlpha(0.5f));
        }
        p.Solid(Shape.Circle(30), Colors.Steel.Darker(0.3f), 4);
        p.Fill(Shape.Circle(new(0, 2), 24), shines ? Color.Rgb(0xFFD93B) : Colors.Steel.Darker(0.62f));
        p.Fill(Shape.Ellipse(Rect.Around(new(-7, 10), new(16, 10))), Color.White.WithAlpha(shines ? 0.85f : 0.3f));
    });

    /// <summary>What lies below the script and the palette, down to the edge of the screen.</summary>
    internal static Picture Panel(float width, float height) => Picture.Draw("coding panel", width, height, p =>
    {
        p.Solid(Craft.Box(0, -30, width, height + 60, 48), Color.Rgb(0x7FB6E8), 0);
        p.Fill(Craft.Box(0, -36, width - 20, height + 52, 40), Color.Rgb(0xBFE0FA));
    });

    internal static Picture Tray(float width, float height) => Picture.Draw("script", width, height, p =>
    {
        p.Fill(Craft.Box(0, 0, width, height, 36), Color.Rgb(0x6FA3D4));
        p.Fill(Craft.Box(0, -4, width, height - 8, 36), Color.Rgb(0x8DBCE6));
    });

    /// <summary>A light behind the block at work, and an arrow that points at it.</summary>
    internal static Picture BarBack { get; } = Picture.Draw("bar", 18, 160, static p => p.Fill(Craft.Box(0, 0, 14, 156, 7), Colors.Yellow));

    internal static Picture BarFront { get; } = Picture.Draw("arrow", 56, 48, static p => p.Board(Colors.Red, 7, new(-18, 14), new(18, 14), new(0, -14)));

    /// <summary>A place for one block.</summary>
    internal static Picture Slot { get; } = Things.Slot(TileSize + 8, TileSize + 8);

    /// <summary>Lies over a script that can't be changed now.</summary>
    internal static Picture Lock(float width, float height) => Picture.Draw("locked script", width + 20, height, p =>
    {
        p.Fill(Craft.Box(0, 0, width + 20, height, 36), Colors.Ink.WithAlpha(0.45f));
        p.Draw(Pictures.Get("locked"), Rect.Around(Vector2.Zero, new(80)));
    });
}
