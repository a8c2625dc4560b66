/*
 * Cuts six dresses for whatever Look is given. Each public method hands Make a drawing, and Make
 * passes it to Sew with the numbers they share; the drawing then gets a painter and a GarmentCut,
 * whose measures it uses so that the dress follows the figure. The waist is a little above zero
 * and skirts hang down into negative y. Skirts come first, then Bodice, which covers their upper
 * ends, and sashes and ornaments last. Cloth is drawn with Cover and s_edge, trimmings with Yarn.
 */
using static Tovana.Stock.Sewing;

namespace Tovana.Stock;

/// <summary>Dresses that fairies make of what grows in a garden. They are white, to be dyed and printed on.</summary>
public static class FairyDresses
{
    private const float Room = 66, Middle = 22;

    private static readonly Color s_edge = Fold.Darker(0.14f);

    /// <summary>
    /// Holds the methods and not finished garments, since a dress can't be cut before its Look is
    /// known.
    /// </summary>
    public static IReadOnlyList<Func<Look, Garment>> All { get; } = [Plain, Leaves, Petals, Long, Bell, Ice];

    /// <summary>Short and simple, with a sash.</summary>
    public static Garment Plain(Look look) => Make("plain fairy dress", look, static (p, cut) =>
    {
        // The hem hangs at 56 % of Ground: -56 where Ground is 100. The point that bends it is 24
        // lower, so the middle sags by about 12.
        var hem = -cut.Ground * 0.56f;
        Cover(p, Shape.Draw(o => o.Move(-cut.Width + 8, 36).Line(-cut.Width - 26, hem).Curve(0, hem - 24, cut.Width + 26, hem).Line(cut.Width - 8, 36).Close()), s_edge);
        Bodice(p, cut);
        p.Fill(Craft.Box(0, 30, (cut.Width * 2) + 2, 14, 7), Yarn);
    });

    /// <summary>A skirt of pointed leaves.</summary>
    public static Garment Leaves(Look look) => Make("dress of leaves", look, static (p, cut) =>
    {
        // The longer leaves come first and the shorter ones over them. Seven turn by steps of
        // about 15 degrees from 0 to 46, six by 7.6, 22.8 and 38, so the front ones hang over the
        // gaps of those behind.
        Around(p, cut, count: 7, spread: 46, Leaf(34, cut.Ground * 1.24f));
        Around(p, cut, count: 6, spread: 38, Leaf(32, cut.Ground * 0.9f));
        Bodice(p, cut);
        p.Stroke(Shape.Draw(o => o.Move(-cut.Shoulder, cut.Top - 20).Curve(-10, 70, cut.Width - 6, 34)), Yarn, 5);
        foreach (var (x, y, turn) in new[] { (-30f, 88f, 40f), (0, 66, 80), (32, 50, 60) })
            p.At(Craft.Turned(x, y, turn, 0.34f), static p => p.Fill(Leaf(30, 84), Yarn));
    });

    /// <summary>A flower, upside down.</summary>
    public static Garment Petals(Look look) => Make("dress of petals", look, static (p, cut) =>
    {
        // The petal hangs from the origin, around which it is turned. Its end bulges to about 1.1
        // times Ground, not to 1.16, as that is only where the curve is pulled to.
        var petal = Shape.Draw(o => o.Move(0, 14).Curve(20, 0, 44, -cut.Ground * 0.5f, 30, -cut.Ground * 0.9f).Curve(18, -cut.Ground * 1.16f, -18, -cut.Ground * 1.16f, -30, -cut.Ground * 0.9f).Curve(-44, -cut.Ground * 0.5f, -20, 0, 0, 14).Close());
        Around(p, cut, count: 6, spread: 50, petal);
        // Scaling keeps the origin in place, so the smaller petals in front still hang from the
        // waist and let the tips behind show.
        Around(p, cut, count: 5, spread: 34, petal.Transform(Matrix3x2.CreateScale(0.86f)));
        Bodice(p, cut);
        // Taking away a negative number lifts the outer dots: they are at 32 in the middle, then
        // 34, then 36.
        foreach (var i in new[] { -2, -1, 0, 1, 2 })
            p.Fill(Shape.Circle(new(i * cut.Width * 0.42f, 32 - (MathF.Abs(i) * -2)), 8), Yarn);
    });

    /// <summary>Down to the feet, with a ruffle.</summary>
    public static Garment Long(Look look) => Make("long fairy dress", look, static (p, cut) =>
    {
        var (hem, waist) = (12 - cut.Ground, cut.Width);
        Cover(p, Shape.Draw(o => o.Move(-waist + 8, 36).Curve(-waist - 4, 0, -waist - 44, hem).Curve(0, hem - 16, waist + 44, hem).Curve(waist + 4, 0, waist - 8, 36).Close()), s_edge);
        foreach (var x in new[] { -0.5f, 0, 0.5f })
            p.Stroke(Shape.Draw(o => o.Move(x * waist, 24).Line(x * waist * 1.7f, hem + 20)), s_edge, 5);
        // The ruffle is nine circles, the outermost 6 higher than the middle one. It has to follow
        // the pleats, whose ends it hides: the middle pleat stops at hem + 20 and the middle
        // circle reaches hem + 21.
        for (var i = -4; i <= 4; i++)
            Cover(p, Shape.Circle(new(i * (waist + 34) / 4, hem + 4 - (MathF.Abs(i) * -1.5f)), 17), s_edge);
        Bodice(p, cut);
        p.Fill(Craft.Box(0, 30, (waist * 2) + 2, 18, 8), Yarn);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Rounded(6, new(0, 30), new(side * 36, 52), new(side * 36, 8)), Yarn);
    });

    /// <summary>A bellflower: round, with tips that turn up.</summary>
    public static Garment Bell(Look look) => Make("dress like a bellflower", look, static (p, cut) =>
    {
        var (hem, wide) = (-cut.Ground * 0.74f, cut.Width + 40);
        Cover(p, Shape.Draw(o =>
        {
            o.Move(-cut.Width + 14, 36).Curve(-wide - 6, 30, -wide + 8, hem + 30, -wide - 18, hem + 6);
            // Four scallops continue one outline, so each must begin where the last ended. With
            // wide at 100 they begin at -118, -59, 0 and 59 and end at 118, where the closing
            // curve goes on. Another number of them needs another divisor.
            for (var i = 0; i < 4; i++)
            {
                var (from, width) = (-wide - 18 + (i * (wide + 18) / 2), (wide + 18) / 2);
                o.Curve(from + (width * 0.3f), hem - 4, from + (width * 0.5f), hem - 30).Curve(from + (width * 0.7f), hem - 4, from + width, hem + 6);
            }
            o.Curve(wide - 8, hem + 30, wide + 6, 30, cut.Width - 14, 36).Close();
        }), s_edge);
        foreach (var x in new[] { -0.52f, 0, 0.52f })
            p.Stroke(Shape.Draw(o => o.Move(x * cut.Width, 22).Curve(x * wide * 1.3f, 0, x * wide, hem + 8)), Yarn, Seam);
        Bodice(p, cut);
    });

    /// <summary>Icicles, and a snowflake on the chest.</summary>
    public static Garment Ice(Look look) => Make("dress of ice", look, static (p, cut) =>
    {
        Around(p, cut, count: 9, spread: 40, Icicle(19, cut.Ground * 1.2f));
        Around(p, cut, count: 8, spread: 34, Icicle(18, cut.Ground * 0.84f));
        Bodice(p, cut);
        // Six arms, one every 60 degrees, around a point on the chest; they come after the bodice,
        // which would cover them.
        for (var turn = 0; turn < 360; turn += 60)
            p.At(Craft.Turned(0, 68, turn), static p =>
            {
                p.Stroke(Shape.Draw(static o => o.Move(0, 0).Line(0, 25)), Yarn, 5);
                p.Stroke(Shape.Draw(static o => o.Move(-8, 24).Line(0, 15).Line(8, 24)), Yarn, 4);
            });
    });

    /// <summary>
    /// All six dresses go through here, so a change to these numbers changes every one of them.
    /// </summary>
    private static Garment Make(string name, Look look, Action<Painter, GarmentCut> draw) => Sew(name, look, Room, Middle, 0.24f, 15, draw);

    /// <summary>The upper half, narrow in the middle.</summary>
    private static void Bodice(Painter p, GarmentCut cut)
    {
        var bodice = cut.Body(room: 2, hem: 26, flare: -3);
        Cover(p, bodice, s_edge);
        // An oval around the neckline, clipped to the bodice so that only the part on the cloth is
        // seen.
        p.Within(bodice, p => p.Stroke(Shape.Ellipse(Rect.Around(new(0, cut.Top + 2), new(84, 50))), Yarn, Seam));
    }

    /// <summary>Pieces that hang from the waist side by side, the outer ones first.</summary>
    private static void Around(Painter p, GarmentCut cut, int count, float spread, Shape piece)
    {
        // Two neighbours in the count form a pair, as i / 2 drops the remainder: a count of 6
        // gives 1, -1, 0.6, -0.6, 0.2, -0.2, and an odd count ends with 0. The count must be above
        // 1, because count - 1 divides.
        for (var i = 0; i < count; i++)
        {
            // From both sides to the middle.
            var share = (i % 2 == 0 ? 1 : -1) * (1 - (i / 2 * 2f / (count - 1)));
            // The share sets both place and turn, so pieces fan out more the farther they are from
            // the middle.
            p.At(Craft.Turned(share * (cut.Width - 18), 34, share * spread), p => Cover(p, piece, s_edge));
        }
    }

    /// <summary>
    /// The tip is at -length and the stem 10 above the origin, which puts the stem under the bodice
    /// when Around hangs the leaf at 34.
    /// </summary>
    private static Shape Leaf(float width, float length) => Shape.Draw(o => o.Move(0, 10).Curve(width, -length * 0.3f, width * 0.7f, -length * 0.7f, 0, -length).Curve(-width * 0.7f, -length * 0.7f, -width, -length * 0.3f, 0, 10).Close());

    private static Shape Icicle(float width, float length) => Shape.Polygon(new(-width, 8), new(width, 8), new(width * 0.8f, -length * 0.6f), new(0, -length), new(-width * 0.8f, -length * 0.6f));
}
