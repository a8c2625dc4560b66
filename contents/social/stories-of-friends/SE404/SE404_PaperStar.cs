namespace Tovana.Contents.Social.SE404.Scripts;

/// <summary>A sheet of paper with a star on it. Five cuts, and only the star is left.</summary>
public sealed class SE404_PaperStar : Component
{
    private const int Cuts = 5;
    private const float Side = 230, Points = 104, Sweep = 360f / Cuts, Round = 260, WaySeconds = 0.2f, SnipSeconds = 0.3f, FallSeconds = 0.6f, Fall = 150;

    private const int Strokes = 12;
    private const float StrokeSeconds = 0.4f, StrokeWidth = 46;

    /// <summary>The pencil's middle, seen from its tip.</summary>
    private static readonly Vector3 s_tip = new(45, 45, 0);

    private readonly List<Node> _scraps = [];
    private Node _color = null!;

    /// <summary>The star alone, painted.</summary>
    public Picture Look { get; private set; } = null!;

    public static SE404_PaperStar Add(Node parent, Vector2 at, Color color, int order)
    {
        var node = new Node("star", parent) { LocalPosition = new(at, 0) };
        var star = Shape.Star(5, Points, Points / 2);
        node.Picture(Star("blank", Color.White), default, Side, order);
        var look = Star("painted", color);
        return node.Add<SE404_PaperStar>(paper =>
        {
            (paper.Look, paper._color) = (look, node.Picture(look, default, Side, order + 1).Node);
            for (var i = 0; i < Cuts; i++)
            {
                var scrap = Craft.Box(0, 0, Side, Side, 10).Common(Shape.Pie(default, Round, StartOf(i), Sweep)).Cut(star);
                paper._scraps.Add(node.Picture(Draw($"scrap {i}", p => p.Fill(scrap, color.Lighter(0.6f))), default, Side, order - 1).Node);
            }
        });

        Picture Star(string name, Color paint) => Draw($"{name} star", p =>
        {
            p.Fill(star, paint);
            p.Stroke(star, color.Darker(0.25f), 6);
        });

        Picture Draw(string name, Action<Painter> draw) => Picture.Draw($"{name} {color}", Side + 8, Side + 8, draw);
    }

    /// <summary>Only its outline is there, until it is painted.</summary>
    public void Empty() => _color.IsSwitchedOn = false;

    /// <summary>The pencil goes to and fro, and the star gets its colour.</summary>
    public async Task Paint(Node pencil, CancellationToken token)
    {
        var rest = pencil.Position;
        _color.ExFadeActive(true, Strokes * StrokeSeconds);
        for (var i = 0; i < Strokes; i++)
        {
            var place = new Vector3(i % 2 == 0 ? StrokeWidth : -StrokeWidth, StrokeWidth - (i * 2 * StrokeWidth / Strokes), 0);
            await pencil.MoveTo(Node.ToWorld(place + s_tip), StrokeSeconds).Finished(token);
        }
        pencil.MoveTo(rest, StrokeSeconds);
    }

    /// <summary>The scissors go round the star; at each cut a scrap comes off.</summary>
    public async Task CutOut(Node scissors, CancellationToken token)
    {
        foreach (var (i, scrap) in _scraps.Index())
        {
            var way = Angles.Towards(StartOf(i));
            await scissors.MoveTo(Node.ToWorld(new Vector3(way * Points, 0)), WaySeconds).Finished(token);
            SoundLoader.PlaySfxFromKey(SE404_SoundKey.se404_cutting_edit);
            scissors.Pulse();
            await Wait.Seconds(SnipSeconds, token);
            scrap.MoveBy(Angles.Towards(StartOf(i) + (Sweep / 2)) * Fall, FallSeconds);
            scrap.ExFadeActive(false, FallSeconds);
        }
    }

    private static float StartOf(int cut) => 90 + (cut * Sweep);
}
