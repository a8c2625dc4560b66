namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

/// <summary>How blocks look: thick tiles, and a frame that is stretched around them.</summary>
public static class BlockPictures
{
    internal const float TileSize = 112, Spacing = 6, FrameLeft = 20, FrameRight = 92, ChoicesAbove = 150;

    private const float FrameHeight = 144, Corner = 32, Thickness = 10;

    /// <summary>The edges of a frame that keep their width: left, bottom, right, top.</summary>
    internal static Vector4 FrameBorder { get; } = new(FrameLeft + Corner, FrameHeight / 2 - 1, FrameRight + Corner, FrameHeight / 2 - 1);

    /// <summary>What stands on a frame's right edge, below the number: once more.</summary>
    internal static Picture Badge { get; } = Picture.Draw("again", 72, 112, static p =>
    {
        p.Fill(Craft.Box(0, 0, 72, 112, 28), Color.White);
        p.Draw(Things.Button(Symbol.Again, Colors.Purple, 44), Rect.Around(new(0, -30), new(54)));
    });

    internal static Picture Tile(Color color) => Picture.Draw($"block {color}", TileSize, TileSize, p =>
    {
        p.Solid(Craft.Box(0, 0, TileSize, TileSize, 28), color, Thickness);
        p.Fill(Craft.Box(0, 4, TileSize - 20, TileSize - 28, 20), color.Lighter(0.72f));
    });

    /// <summary>An empty frame.</summary>
    internal static Picture Frame(Color color)
    {
        const float Width = FrameLeft + TileSize + FrameRight;
        return Picture.Draw($"frame {color}", Width, FrameHeight, p =>
        {
            p.Solid(Craft.Box(0, 0, Width, FrameHeight, Corner), color, Thickness);
            p.Fill(Craft.Box((FrameLeft - FrameRight) / 2, 2, TileSize + 8, TileSize + 8, Corner - 4), color.Lighter(0.62f));
        });
    }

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
}
