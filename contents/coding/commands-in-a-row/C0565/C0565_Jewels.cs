/*
 * Draws the jewels and fastens them to a fairy. Icon gives the picture for a block and PutOn
 * places a jewel on the skeleton, both from the same pictures except for the earrings, which have
 * a narrower version for the block. The pictures drawn here are made on first use and then kept.
 */
using Jewel = Tovana.Contents.Coding.C0565.C0565_CodingStage.C0565_Accessory;

namespace Tovana.Contents.Coding.C0565;

/// <summary>What a fairy wears at a ball beside her dress.</summary>
internal static class C0565_Jewels
{
    /// <summary>
    /// Goes from the outer flowers inwards, so the middle one is drawn last and lies on top. The
    /// row is an arch: i = 3 gives (99, -31.6) and i = 0 gives (0, 8).
    /// </summary>
    private static Picture Wreath => field ??= Picture.Draw("wreath of flowers", 280, 130, static p =>
    {
        var (pink, white) = (Pictures.Get("cherry blossom"), Pictures.Get("blossom"));
        foreach (var i in new[] { -3, 3, -2, 2, -1, 1, 0 })
            p.Draw(i % 2 == 0 ? pink : white, Rect.Around(new(i * 33, 8 - (i * i * 4.4f)), new(58)));
    });

    private static Picture Earrings => field ??= Drops(98);

    /// <summary>Close together, since there is no head between them.</summary>
    private static Picture EarringsAlone => field ??= Drops(24);

    private static Picture Necklace => field ??= Picture.Draw("necklace", 150, 100, static p =>
    {
        // The beads hang in a curve, from (-60, 21.2) at i = -4 down to (0, -14) in the middle,
        // where the heart is drawn over them.
        for (var i = -4; i <= 4; i++)
            p.Solid(Shape.Circle(new(i * 15, (i * i * 2.2f) - 14), 9), Color.Rgb(0xF3B7DC), 3);
        p.Draw(Things.Piece(Form.Heart, Colors.Red, 40), Rect.Around(new(0, -32), new(40)));
    });

    /// <summary>As a picture on a block.</summary>
    public static Picture Icon(Jewel jewel) => jewel switch
    {
        Jewel.Wreath => Wreath,
        Jewel.Crown => Pictures.Get("crown"),
        Jewel.Bow => Pictures.Get("ribbon"),
        Jewel.Earrings => EarringsAlone,
        Jewel.Necklace => Necklace,
        _ => Pictures.Get("magic wand"),
    };

    public static void PutOn(Skeleton fairy, Jewel jewel)
    {
        switch (jewel)
        {
            case Jewel.Wreath:
                fairy.Wear(Wreath, 230);
                break;
            case Jewel.Crown or Jewel.Bow:
                fairy.Wear(Icon(jewel), 120);
                break;
            case Jewel.Earrings:
                // Earrings and necklace share the eyes as their anchor, so only the offset sets
                // the necklace lower.
                fairy.Put(Fit.Eyes, Earrings, 90, new(0, -34));
                break;
            case Jewel.Necklace:
                fairy.Put(Fit.Eyes, Necklace, 90, new(0, -104));
                break;
            default:
                fairy.Hold(Icon(jewel), 130);
                break;
        }
    }

    /// <summary>
    /// The 22 leaves room for a drop's half width of 17 and its outline: side 98 gives a picture
    /// 240 wide, side 24 one of 92. The side is in the name too, so the two versions have different
    /// names.
    /// </summary>
    private static Picture Drops(float side) => Picture.Draw($"earrings {side}", (side + 22) * 2, 90, p =>
    {
        foreach (var x in new[] { -side, side })
        {
            p.Stroke(Shape.Circle(new(x, 34), 7), Things.Gold, 5);
            p.Solid(Shape.Soft(new(x, 28), new(x + 17, -10), new(x, -32), new(x - 17, -10)), Color.Rgb(0x3FA9F0), 5);
        }
    });
}
