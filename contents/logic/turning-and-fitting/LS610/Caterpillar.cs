namespace Tovana.Contents.Logic.LS610;

/// <summary>A caterpillar that crawls from place to place. Its body follows the way of its head.</summary>
public sealed class Caterpillar : Component
{
    private const int Segments = 5;
    private const float Apart = 34, HeadSize = 124, Thickest = 74, Thinner = 7, HeadBelow = 46;

    private readonly List<Node> _body = [];
    private readonly List<Vector3> _way = [];
    private Track _track = null!;
    private float _nose;

    public SkeletonRenderer Head { get; private set; } = null!;

    public float Speed { get; set; } = 620;

    public bool IsCrawling => _nose < _track.Length;

    /// <param name="from">Where its head comes from, and its tail before it.</param>
    public static Caterpillar Add(Node parent, Vector2 from, int order)
    {
        var caterpillar = new Node("caterpillar", parent).Add<Caterpillar>();
        for (var i = Segments; i > 0; i--)
        {
            var size = Thickest - (i * Thinner);
            caterpillar._body.Insert(0, caterpillar.Node.Picture(i % 2 == 0 ? s_light : s_dark, from, size, order).Node);
        }
        caterpillar.Head = caterpillar.Node.Figure(s_head, from, 1, order + 1);
        caterpillar._way.Add(new(from, 0));
        caterpillar.Measure();
        return caterpillar;
    }

    /// <summary>Crawls on to a place, as soon as it has arrived where it wanted to go before.</summary>
    public void GoTo(Vector3 place)
    {
        _way.Add(Node.ToLocal(place));
        Measure();
    }

    protected override void OnUpdate()
    {
        if (!IsCrawling)
            return;
        _nose = MathF.Min(_track.Length, _nose + (Speed * Game.Clock.Step));
        Head.Node.LocalPosition = _track.At(_nose).Place - new Vector3(0, HeadBelow, 0);
        for (var i = 0; i < Segments; i++)
            _body[i].LocalPosition = _track.At(_nose - ((i + 1) * Apart)).Place;
    }

    private void Measure() => _track = Route.Straight([.. _way.Skip(1)]).From(_way[0]);

    private static readonly Picture s_light = Segment(Color.Rgb(0xC6E66B)), s_dark = Segment(Color.Rgb(0x9CCB3F));

    private static readonly SkeletonData s_head = Rigs.Prop(Picture.Draw("head of a caterpillar", 160, 190, static p =>
    {
        var skin = Color.Rgb(0xB5DC55);
        foreach (var side in new[] { -1, 1 })
        {
            p.Stroke(Shape.Draw(o => o.Move(side * 18, 40).Curve(side * 22, 70, side * 40, 78)), skin.Darker(0.3f), 7);
            p.Fill(Shape.Circle(new(side * 42, 80), 11), Colors.Orange);
        }
        p.Solid(Shape.Circle(new(0, -20), 68), skin, 8);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Circle(new(side * 26, -4), 17), Color.White);
            p.Fill(Shape.Circle(new(side * 24, -6), 10), Colors.Ink);
            p.Fill(Shape.Circle(new((side * 24) + 3, -2), 3.5f), Color.White);
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 46, -34), new(22, 14))), Color.Rgb(0xFF8FA3, 0.7f));
        }
        p.Stroke(Shape.Draw(static o => o.Move(-20, -40).Curve(-8, -58, 8, -58, 20, -40)), Colors.Ink, 6);
    }), HeadSize);

    private static Picture Segment(Color color) => Picture.Draw($"segment of a caterpillar {color}", 80, 80, p => p.Solid(Shape.Circle(37), color, 6));
}
