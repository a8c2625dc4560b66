/*
 * Draws the pictures of the crossing from shapes: the river, the stepping stones, the pebbles to
 * choose from and the sign. The river is built once and kept, while the others are asked for by
 * number. Stone, Pebble and Sign leave the digits and their dots to Write, so a change there shows
 * on all three.
 */
namespace Tovana.Contents.Math.MO430;

/// <summary>A river, its stones, and numbers with as many dots.</summary>
internal static class StonePictures
{
    private static readonly Color s_dots = Color.Rgb(0xE8705C);

    /// <summary>It comes in a bend from far away, and is wide where the stones are.</summary>
    public static Picture River { get; } = Picture.Draw("river with two stones", 1300, 480, static p =>
    {
        var water = Color.Rgb(0x4FB3E8);
        // The bed goes first with a shore of 26 and the water over it with 0, which leaves a rim
        // of the first colour along both banks.
        p.Fill(Bed(26), Color.Rgb(0xF2DDA4));
        p.Fill(Bed(0), water);
        foreach (var (x, y, width) in new[] { (30, 158, 60), (-40, 118, 80), (-300, 10, 90), (0, 40, 110), (280, 0, 90), (-20, -60, 110), (330, -110, 130), (-380, -90, 120), (-60, -130, 150), (120, -205, 130), (-330, -210, 110) })
            p.Fill(Craft.Box(x, y, width, 9, 4), water.Lighter(0.45f));

        // A larger shore pushes the outline outwards: with 26, the lower left corner goes from
        // -590 to -616. At the far end only a fifth or a third of it is added to the height, so
        // the rim gets thinner there. The lower corners stay at -240, the bottom edge of a picture
        // 480 high.
        static Shape Bed(float shore) => Shape.Draw(o => o.Move(250, 222 + (shore / 5))
            .Curve(40 - shore, 214 + (shore / 5), -70 - shore, 190 + (shore / 3), -100 - shore, 150)
            .Curve(-140 - shore, 100 + shore, -400 - shore, 110 + shore, -430 - shore, -10)
            .Curve(-450 - shore, -100, -560 - shore, -130, -590 - shore, -240).Line(590 + shore, -240)
            .Curve(560 + shore, -130, 450 + shore, -100, 430 + shore, -10)
            .Curve(400 + shore, 110 + shore, 160 + shore, 90 + shore, 110 + shore, 150)
            .Curve(90 + shore, 185, 150 + shore, 205, 250, 212 - (shore / 5)).Close());
    });

    /// <summary>A stone to stand on; 0 stands for a lost number.</summary>
    public static Picture Stone(int number) => Picture.Draw($"stepping stone {number}", 310, 210, p =>
    {
        // A lost number gives the stone another base colour, and its side and top are made from
        // that by darkening and lightening, so they change along with it.
        var grey = number == 0 ? Color.Rgb(0xB9A9D9) : Color.Rgb(0xB8BEC9);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -78), new(306, 52))), Color.White.WithAlpha(0.45f));
        p.Fill(Shape.Rounded(46, new(-138, -92), new(138, -92), new(146, 50), new(-146, 50)), grey.Darker(0.14f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 55), new(292, 84))), grey.Lighter(0.35f));
        p.Fill(Craft.Box(0, -33, 210, 108, 30), Color.White);
        Write(p, number, new(0, -33), 86);
    });

    /// <summary>A number to choose; 0 leaves it empty.</summary>
    public static Picture Pebble(int number) => Picture.Draw($"pebble {number}", 200, 190, p =>
    {
        var pebble = Shape.Ellipse(Rect.Around(default, new(190, 180)));
        p.Fill(pebble.Move(0, -5), Color.Rgb(0xC98D2E));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 5), new(190, 172))), Color.Rgb(0xFFD25E));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 6), new(152, 138))), Color.White);
        // Write draws a question mark for 0, so a pebble that is to stay empty must not call it.
        if (number > 0)
            Write(p, number, new(0, 8), 88, isTall: true);
    });

    /// <summary>The sign with the number that both stones make.</summary>
    public static Picture Sign(int number) => Picture.Draw($"sign of a river {number}", 360, 440, p =>
    {
        p.Fill(Craft.Box(0, -120, 38, 196, 8), Colors.Wood.Darker(0.25f));
        var board = Craft.Box(0, 90, 350, 234, 44);
        p.Solid(board, Colors.Wood, 14);
        p.Fill(Craft.Box(0, 94, 300, 184, 30), Color.Rgb(0xFFF4DA));
        Write(p, number, new(0, 94), 140, isTall: true);
    });

    /// <summary>A number with its dots beside it, or below it.</summary>
    private static void Write(Painter p, int number, Vector2 at, float size, bool isTall = false)
    {
        var style = new TextStyle { Size = size, Color = Colors.Ink, Align = new(0.5f) };
        if (number == 0)
        {
            p.Text("?", Rect.Around(at, new(size * 1.5f)), style);
            return;
        }
        // The tall form sets the digit above its dots, with distances that grow with the size: at
        // 88, the digit goes up by about 14, the dots go down by about 42 and lie about 26 apart.
        // The other form sets them side by side with fixed distances, 58 to the left and 38 to the
        // right, so these don't follow a change of size.
        var (letter, dots, apart) = isTall ? (at + new Vector2(0, size * 0.16f), at - new Vector2(0, size * 0.48f), size * 0.3f) : (at - new Vector2(58, 0), at + new Vector2(38, 0), 34);
        p.Text($"{number}", Rect.Around(letter, new(size * 1.5f)), style);
        foreach (var spot in isTall ? Arrange.Row(number, apart) : Arrange.Rows(number, number > 2 ? 2 : 1, new(apart, apart)))
            p.Fill(Shape.Circle(dots + spot, isTall ? size * 0.11f : 13), s_dots);
    }
}
