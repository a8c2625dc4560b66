namespace Tovana.Contents.Math.MO640;

/// <summary>An alien in its saucer. On the right lies a star, on the left is room for two; lights on its hull show the sum.</summary>
public sealed class MO640_Alien : Component
{
    private const float SlantedUfoRotationZ = -20, Width = 1180, Height = 230, TurnSeconds = 1, AlienHeight = 250, RightX = 370;

    private static readonly float[] s_leftXs = [-450, -265];

    private readonly HashSet<int> _matched = [];
    private SkeletonRenderer _alien = null!;
    private Node _beam = null!;

    /// <summary>The two places of the missing stars: they blink when something is to be put there.</summary>
    public Node[] LeftLights { get; private set; } = [];

    /// <summary>The stars that lie on the saucer when they are found, and the one on its right.</summary>
    public Node[] UfoStars { get; private set; } = [];

    public DropPlace LeftArea { get; private set; } = null!;

    public Formula Board { get; private set; } = null!;

    /// <summary>The numbers of the two missing stars.</summary>
    public int[] Pair { get; private set; } = [];

    /// <summary>As much as lies on the left.</summary>
    public int Found => _matched.Sum(own => Pair[own]);

    public bool IsComplete => _matched.Count == UfoStars.Length - 1;

    public static MO640_Alien Add(Node stage, Vector2 at, string sum, Color color)
    {
        var node = new Node("saucer", stage) { LocalPosition = new(at, 0) };
        int[] numbers = [.. sum.Split(' ').Where(static part => int.TryParse(part, out _)).Select(int.Parse)];
        return node.Add<MO640_Alien>(own =>
        {
            own.Pair = numbers[..^1];
            own._beam = node.Picture(s_beam, new(0, -330), order: 6).Node;
            var guest = Guests.Get("alien");
            node.Picture(s_dome, new(0, 130), order: 8);
            own._alien = node.Figure(guest, new(0, 10), height: AlienHeight, order: 9);
            var hull = Hull(color);
            node.Picture(hull, default, order: 14);
            own.LeftLights = [.. numbers[..^1].Select((number, i) => node.Picture(s_place, On(s_leftXs[i], number), MO640_Star.SizeOf(number), order: 10).Node)];
            own.UfoStars = [.. numbers.Select((number, i) => MO640_Star.Draw(node, number, On(i < s_leftXs.Length ? s_leftXs[i] : RightX, number), order: 11))];
            own.Board = new Node("sum", node) { LocalPosition = new(0, -8, 0) }.Add<Formula>().Write(sum, 96, Colors.Ink, order: 15);
            var area = new Node("left", node) { LocalPosition = new((s_leftXs[0] + s_leftXs[1]) / 2, 110, 0) };
            area.Area(new(460, 420));
            own.LeftArea = area.Add<DropPlace>(place => (place.Room, place.Spot, place.Takes) = (s_leftXs.Length, null, piece => own.Find(((MO640_Star)piece).Number) >= 0));
        });
    }

    /// <summary>A star is put on the saucer.</summary>
    /// <returns>Which of the missing ones it is.</returns>
    public int Match(MO640_Star star)
    {
        var item = Find(star.Number);
        _matched.Add(item);
        var (place, there) = (UfoStars[item], UfoStars[item].LocalPosition);
        star.Node.IsSwitchedOn = false;
        place.IsSwitchedOn = true;
        place.Position = star.Node.Position;
        place.MoveLocalTo(there, 0.3f).Ease(Ease.OutQuad);
        LeftLights[item].IsSwitchedOn = false;
        Play("correct");
        return item;
    }

    /// <summary>As much as lies on the left, so much it rises on the right. The number of the new star lights up in the sum.</summary>
    public void Turn(int item)
    {
        Board.Show(item * 2);
        Board.Parts[item * 2].Pulse(1.4f);
        Play("clear");
        var share = (float)Found / Pair.Sum();
        Node.TurnLocalTo(SlantedUfoRotationZ * (1 - share), TurnSeconds).Ease(Ease.OutBack);
    }

    public void Play(string animation) => _alien.State.PlayOnce(animation);

    /// <summary>Does so only when it has nothing else to do.</summary>
    public void LookAround()
    {
        if (_alien.State.Current()?.Name == "idle")
            Play("curious");
    }

    public void Beam()
    {
        _alien.State.Set(0, "clear", loop: true);
        _beam.ExFadeActive(true, 0.5f);
    }

    protected override void OnCreate()
    {
        Node.LocalAngles = new(0, 0, SlantedUfoRotationZ);
        _beam.IsSwitchedOn = false;
        for (var i = 0; i < Pair.Length; i++)
        {
            UfoStars[i].IsSwitchedOn = false;
            Board.Ask(i * 2);
        }
    }

    /// <summary>Which of the missing stars has this number; -1 when none has.</summary>
    private int Find(int number) => Array.FindIndex(Pair, 0, own => own == number) is var first && !_matched.Contains(first) ? first : -1;

    /// <summary>Where a star stands on the hull.</summary>
    private static Vector2 On(float x, int number) => new(x, (Height / 2 * MathF.Sqrt(1 - (4 * x * x / (Width * Width)))) - 24 + (MO640_Star.SizeOf(number) / 2));

    private static Picture Hull(Color color) => Picture.Draw($"hull of a saucer {color}", Width + 10, Height + 60, p =>
    {
        var hull = Shape.Ellipse(Rect.Around(default, new(Width, Height)));
        p.Solid(hull, color, 26);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 66), new(Width * 0.72f, 60))), Color.White.WithAlpha(0.2f));
        for (var i = -4; i <= 4; i++)
            p.Fill(Shape.Circle(new(i * 112, -74 + (i * i * 4.2f)), 13), i % 2 == 0 ? Colors.Yellow : Color.White);
        p.Fill(Craft.Box(0, -4, 570, 124, 58), color.Darker(0.25f));
        p.Fill(Craft.Box(0, -4, 546, 100, 48), Color.Rgb(0xFFF8DC));
    });

    private static readonly Picture s_dome = Picture.Draw("dome of a saucer", 330, 330, static p =>
    {
        p.Fill(Shape.Circle(160), Color.Rgb(0xCDEFFF, 0.55f));
        p.Stroke(Shape.Circle(156), Color.White.WithAlpha(0.7f), 8);
        p.Fill(Shape.Ellipse(new(-100, 60, 60, 36)), Color.White.WithAlpha(0.7f));
    });

    private static readonly Picture s_place = Picture.Draw("place for a star", 200, 200, static p =>
    {
        p.Fill(MO640_Star.Outline, Color.White.WithAlpha(0.7f));
        p.Stroke(MO640_Star.Outline, Colors.Purple, 9);
    });

    private static readonly Picture s_beam = Picture.Draw("beam", 900, 620, static p =>
        p.Fill(Shape.Polygon(new(-170, 300), new(170, 300), new(440, -300), new(-440, -300)), Paint.Linear(new(0, 300), new(0, -300), Color.Rgb(0xFFF3A0, 0.8f), Color.Rgb(0xFFF3A0, 0.05f))));
}
