namespace Tovana.Modules.Pouring;

/// <summary>A glass that fills up to a mark, out of a bottle or from above. It stands on its place.</summary>
public sealed class MeasuringGlass : Component
{
    private const float Edge = 46, ShineRoom = 40;
    private const int StreamOrder = 1, LiquidOrder = 2, GlassOrder = 5, MarkOrder = 6;

    private Liquid _liquid = null!;
    private SpriteRenderer _stream = null!, _shine = null!;

    public GlassLook Look { get; private set; } = null!;

    /// <summary>The marks, if it has some: they can be counted like those of a ruler.</summary>
    public Ruler? Scale { get; private set; }

    /// <summary>How much is in it.</summary>
    public float Amount => _liquid.Share * Look.Holds;

    /// <summary>How much still fits in.</summary>
    public float Room => Look.Holds - Amount;

    /// <summary>Whether it wants to be touched.</summary>
    public bool Shines { set => _shine.Enabled = value; }

    public static MeasuringGlass Add(Node parent, GlassLook look, Vector2 at, int order)
    {
        var glass = new Node("glass", parent) { LocalPosition = new(at, 0) }.Add<MeasuringGlass>();
        glass.Build(look, order);
        return glass;
    }

    /// <summary>How high so much would stand in it, in the world; in the middle of the glass.</summary>
    public Vector3 LevelOf(float amount)
    {
        var (bottom, room) = Look.Inside;
        return Node.ToWorld(new Vector3(0, bottom + (room * amount / Look.Holds), 0));
    }

    /// <summary>Has so much in it at once.</summary>
    public void Hold(float amount, Color drink)
    {
        _liquid.Color = drink;
        _liquid.Fill(amount / Look.Holds);
    }

    /// <summary>Lets something run in from above until there is so much in it.</summary>
    /// <param name="from">How high above the rim it comes from.</param>
    public async Task Fill(float amount, Color drink, float seconds, CancellationToken token, float from = 100)
    {
        var top = Look.Height + from;
        _liquid.Color = drink;
        // Glowing marks stand before the liquid, and the one at its level half above it.
        if (Scale is not null && !IsLight(drink))
            (Scale.GlowColor, Scale.EndColor) = (Color.White, Colors.Ink);
        _stream.Color = drink.Lighter(0.12f);
        _stream.Size = new(_stream.Size.X, top - Look.Inside.Bottom);
        _stream.Node.LocalPosition = new(0, (top + Look.Inside.Bottom) / 2, 0);
        _stream.Enabled = true;
        await Tween.Value(() => _liquid.Share, share => _liquid.Fill(share), amount / Look.Holds, seconds).On(Node).Finished(token);
        _stream.Enabled = false;
    }

    /// <summary>A bottle comes, tips over the glass, and pours out so much. It stays there, upright again, until somebody takes it away.</summary>
    /// <param name="sound">The key of what is heard as long as it flows.</param>
    public async Task Take(Bottle bottle, float amount, string sound, CancellationToken token)
    {
        await bottle.Tip(Node.ToWorld(new Vector3(0, Look.Height + Edge, 0)), token);
        var seconds = SoundLoader.PlaySfxFromKey(sound);
        await Task.WhenAll(Fill(Amount + amount, bottle.Look.Drink, seconds, token, Edge), bottle.Empty(amount, seconds, token));
        await bottle.Rise(token);
    }

    private static bool IsLight(Color color) => (color.R * 0.3f) + (color.G * 0.59f) + (color.B * 0.11f) > 0.75f;

    private void Build(GlassLook look, int order)
    {
        Look = look;
        Node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        Node.Area(new(look.Width + 40, look.Height + 30), new(0, look.Height / 2));
        var (outside, inside) = look.Outline();
        var (bottom, room) = look.Inside;
        var middle = new Vector2(0, look.Height / 2);
        _liquid = Liquid.Add(Node, inside, middle, new(-look.Width / 2, bottom - middle.Y, look.Width, room), Color.White, LiquidOrder);
        _stream = Node.Picture(s_stream, default, order: StreamOrder);
        _stream.Enabled = false;
        _shine = Node.Picture(Around(look, outside), middle, look.Height + (2 * ShineRoom), order: 0);
        _shine.Enabled = false;
        var back = Back(look, inside);
        Node.Picture(back, middle, order: 0);
        var glass = Draw(look, outside, inside);
        Node.Picture(glass, middle, order: GlassOrder);
        if (look.Marks > 0)
        {
            var marks = new RulerLook(look.Marks, room / look.Marks)
            {
                Stands = true,
                IsBare = true,
                Step = (int)(look.Holds / look.Marks),
                Parts = look.Parts,
                NumberSize = look.NumberSize,
                Width = look.MarksWidth,
            };
            Scale = Node.Ruler(marks, new((look.Width / 2) - GlassLook.MarksAside, bottom), MarkOrder);
        }
    }

    private static readonly Picture s_stream = Picture.Draw("stream", 24, 100, static p => p.Fill(Craft.Box(0, 0, 24, 100), Color.White));

    private static Picture Draw(GlassLook look, Shape outside, Shape inside) => Picture.Draw($"glass {look}", look.Width + 20, look.Height + 20, p =>
    {
        p.Fill(outside.Cut(inside), Color.Rgb(0xD3ECF8, 0.9f));
        p.Stroke(outside, Color.Rgb(0x7FB6D3), 5);
        if (look.Shape != GlassShape.Round)
            p.Fill(Craft.Box((-look.Width / 2) + 34, look.Height * 0.08f, 13, look.Height * 0.6f, 6), Color.White.WithAlpha(0.55f));
        else
            p.Fill(Shape.Circle(new(-look.Width * 0.27f, look.Height * 0.16f), 13), Color.White.WithAlpha(0.55f));
    });

    /// <summary>Marks can be read before it, whatever is behind the glass.</summary>
    private static Picture Back(GlassLook look, Shape inside) => Picture.Draw($"back of {look}", look.Width + 20, look.Height + 20, p => p.Fill(inside, Color.Rgb(0xF3FAFF, look.Marks > 0 ? 0.8f : 0.3f)));

    private static Picture Around(GlassLook look, Shape outside) => Picture.Draw($"shine around {look}", look.Width + (2 * ShineRoom), look.Height + (2 * ShineRoom), p =>
    {
        p.Stroke(outside, Color.Rgb(0xFFE45C, 0.5f), 52);
        p.Stroke(outside, Color.Rgb(0xFFC21E), 30);
    });
}
