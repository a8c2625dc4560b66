/*
 * Draws a globe with a face and hangs two poles on it as nodes of their own. Add builds globe and
 * poles at one scale. After that, setting Heat swaps the globe's sprite for one with other colours
 * and another face, while the ice on the poles stays as it is. BlinkAround lays a pulsing outline
 * on a pole. Look paints the globe and its shrinking ice into one still picture, without any
 * nodes.
 */
namespace Tovana.Contents.Exp;

/// <summary>The earth, with a face that tells how hot it is. Both poles are white, and can be touched.</summary>
public sealed class Earth : Component
{
    /// <summary>
    /// Also the last index of s_colors, so a higher value needs another pair of colours there.
    /// </summary>
    public const int Hottest = 2;

    private const float Radius = 380, PoleY = 300, MeltsBy = 36, EdgeWidth = 14, BlinkSeconds = 0.5f;

    private static readonly Vector2 s_poleSize = new(650, 180);

    /// <summary>Of sea and land, the hotter the redder.</summary>
    private static readonly (Color Sea, Color Land)[] s_colors = [(Color.Rgb(0x4FA9E0), Color.Rgb(0x7CC35F)), (Color.Rgb(0xF4BE63), Color.Rgb(0xA9BE4C)), (Color.Rgb(0xF2724B), Color.Rgb(0xD99A3F))];

    private SpriteRenderer _look = null!;

    public Node NorthPole { get; private set; } = null!;
    public Node SouthPole { get; private set; } = null!;

    /// <summary>From 0, where it is well, to <see cref="Hottest"/>.</summary>
    public int Heat
    {
        get;
        set
        {
            field = value;
            // Heat has to lie between 0 and Hottest, as Globe looks up its colours by it. The new
            // sprite takes over the old one's pixels per unit, so that an earth keeps the size it
            // was added with.
            _look.Sprite = new Sprite(Globe(value)) { PixelsPerUnit = _look.Sprite!.PixelsPerUnit };
        }
    }

    public static Earth Add(Node parent, Vector2 at, float size = 1, int order = 0)
    {
        var look = parent.Picture(Globe(0), at, (Radius * 2) * size, order);
        return look.Node.Add<Earth>(earth =>
        {
            earth._look = look;
            (earth.NorthPole, earth.SouthPole) = (Pole("north pole", 1), Pole("south pole", -1));
        });

        Node Pole(string name, int side)
        {
            // Uses the same PoleY as Ice and DrawIce, so the ice meets the globe's edge. At size
            // 0.5 the poles lie 150 above and below the middle.
            var pole = new Node(name, look.Node) { LocalPosition = new(0, side * PoleY * size, 0) };
            pole.Area(s_poleSize * size * 0.85f);
            pole.Picture(Ice(side), default, s_poleSize.Y * size, order + 1);
            return pole;
        }
    }

    /// <summary>Lets the edge of a pole blink, as long as what it gives is there.</summary>
    public Node BlinkAround(Node pole)
    {
        var edge = Ice(pole == NorthPole ? 1 : -1).Outline(Colors.Yellow, EdgeWidth);
        // Dividing by the globe's pixels per unit gives the outline the globe's scale, although it
        // is taller than the ice it surrounds. It takes the globe's order, one below the ice.
        var look = pole.Picture(edge, default, edge.Size.Y / _look.Sprite!.PixelsPerUnit, _look.SortingOrder);
        look.FadeTo(1, BlinkSeconds).From(0).BackAndForth();
        return look.Node;
    }

    /// <summary>The earth as a picture, for films. The hotter it is, the less ice it has.</summary>
    public static Picture Look(int heat) => Engine.Picture.Draw($"earth with ice {heat}", Radius * 2, Radius * 2, p =>
    {
        Globe(heat).Draw(p);
        foreach (var side in new[] { -1, 1 })
            DrawIce(p, side, heat * MeltsBy);
    });

    private static Picture Globe(int heat) => Engine.Picture.Draw($"earth {heat}", Radius * 2, Radius * 2, p =>
    {
        var (sea, land) = s_colors[heat];
        var globe = Shape.Circle(Radius - 4);
        p.Fill(globe, sea);
        p.Within(globe, p =>
        {
            foreach (var shape in Lands)
            {
                p.Fill(shape.Move(0, -10), land.Darker(0.16f));
                p.Fill(shape, land);
            }
            // Cutting a circle moved up and to the left out of one of equal size leaves a crescent
            // of shade at the lower right.
            p.Fill(Shape.Circle(Radius).Cut(Shape.Circle(new(-46, 46), Radius)), Colors.Ink.WithAlpha(0.16f));
            p.Fill(Shape.Ellipse(Rect.Around(new(-190, 170), new(150, 80))), Color.White.WithAlpha(0.22f));
        });
        Face(p, heat);
    });

    private static void Face(Painter p, int heat)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // At Hottest the eyes shrink from 62 to 22 in height, and their glints to almost
            // nothing.
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 96, 34), new(46, heat == Hottest ? 22 : 62))), Colors.Ink);
            p.Fill(Shape.Circle(new((side * 96) - 8, 48), heat == Hottest ? 0.1f : 9), Color.White);
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 166, -26), new(70, 42))), Color.Rgb(0xFF7A6B).WithAlpha(0.35f + (heat * 0.25f)));
        }
        // The earth smiles only at 0. At any other heat the curve bends upwards, and the mouth
        // droops.
        var mouth = heat == 0
            ? Shape.Draw(static o => o.Move(-46, -34).Curve(-24, -74, 24, -74, 46, -34))
            : Shape.Draw(static o => o.Move(-40, -66).Curve(-20, -36, 20, -36, 40, -66));
        p.Stroke(mouth, Colors.Ink, 13);
        // No sweat at 0, two drops at 1, four at 2. Even ones run down the left around x = -160,
        // odd ones down the right around 180, each 26 lower than the one before.
        for (var drop = 0; drop < heat * 2; drop++)
            p.Fill(Shape.Soft(new((drop % 2 * 340) - 180, 96 - (drop * 26)), new((drop % 2 * 340) - 160, 130 - (drop * 26)), new((drop % 2 * 340) - 140, 96 - (drop * 26)), new((drop % 2 * 340) - 160, 78 - (drop * 26))), Color.Rgb(0xD8F1FF));
    }

    private static Shape[] Lands =>
    [
        Shape.Soft(new(-330, 190), new(-210, 250), new(-90, 220), new(-130, 130), new(-190, 90), new(-220, 20), new(-300, 60)),
        Shape.Soft(new(-210, -20), new(-130, -10), new(-110, -90), new(-160, -230), new(-200, -250), new(-230, -120)),
        Shape.Soft(new(20, 230), new(130, 260), new(290, 220), new(350, 120), new(260, 90), new(190, 130), new(80, 140), new(10, 170)),
        Shape.Soft(new(40, 100), new(150, 110), new(210, 20), new(150, -130), new(100, -210), new(60, -90), new(0, 20)),
        Shape.Soft(new(250, -110), new(330, -90), new(330, -170), new(260, -190)),
    ];

    /// <summary>The ice at one end, alone.</summary>
    private static Picture Ice(int side) => Engine.Picture.Draw($"polar ice {side}", s_poleSize.X, s_poleSize.Y, p => p.At(0, -side * PoleY, p => DrawIce(p, side, 0)));

    /// <param name="p">Its origin is the middle of the earth, whose edge is the edge of the ice.</param>
    /// <param name="melted">How much narrower it has become.</param>
    private static void DrawIce(Painter p, int side, float melted) => p.Within(Shape.Circle(Radius - 2), p =>
    {
        var ice = Shape.Soft(new(-330, -40), new(-230, -60), new(-150, -34), new(-80, -64), new(0, -40), new(80, -70), new(160, -36), new(240, -62), new(330, -40), new(330, 120), new(-330, 120));
        // The scale comes before the move, so the south ice is mirrored first and then set below
        // the middle. Melting pushes the ice outwards, where the circle cuts it off: at heat 2 it
        // is placed at 300 + 72 = 372, with the edge at 378.
        p.At(Matrix3x2.CreateScale(1, side) * Matrix3x2.CreateTranslation(0, side * (PoleY + melted)), p =>
        {
            p.Fill(ice.Move(0, -9), Color.Rgb(0xB5DAEE));
            p.Fill(ice, Color.Rgb(0xF8FCFF));
        });
    });
}
