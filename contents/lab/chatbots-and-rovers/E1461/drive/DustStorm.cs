namespace Tovana.Contents.Exp.E1461;

/// <summary>Red dust that the wind drives towards the rover on a part of its way.</summary>
public sealed class DustStorm : Component
{
    private const float ComesIn = 0.8f, Lean = 5, Sway = 3, SwaySeconds = 0.35f, FromRight = 1300;

    private static readonly Color[] s_colors = [Color.Rgb(0xE9A27C), Color.Rgb(0xD98560), Color.Rgb(0xF3BE9C)];

    /// <summary>What flies up when somebody digs.</summary>
    public static ParticleSettings Cloud { get; } = Particles.Puff with { Colors = s_colors };

    /// <summary>Clouds of dust, and sand that shoots by between them.</summary>
    private static readonly ParticleSettings s_dust = Particles.Puff with
    {
        Colors = s_colors,
        Bursts = [],
        Loops = true,
        Rate = 40,
        Area = new(60, 1000),
        Direction = 182,
        Spread = 8,
        Speed = (1100, 1700),
        Drag = 0,
        Life = (1.6f, 2.2f),
        Size = (120, 360),
        Opacity = new Curve((0, 0), (0.1f, 0.6f), (0.8f, 0.55f), (1, 0)),
        Also =
        [
            new()
            {
                Looks = [Picture.Draw("sand in the wind", 400, 14, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(396, 10))), Color.White))],
                Colors = [.. s_colors.Select(static color => color.Lighter(0.45f))],
                Loops = true,
                Rate = 45,
                Area = new(60, 1000),
                Direction = 182,
                Spread = 2,
                Speed = (2300, 3000),
                Life = 1.2f,
                Size = (160, 420),
            },
        ],
    };

    private SpriteRenderer _haze = null!;
    private ParticleSystem _dust = null!;
    private Noise _wind = null!;
    private Drive _drive = null!;
    private Tween? _sway;

    /// <summary>Where it blows.</summary>
    public float From { get; private set; }
    public float To { get; private set; }

    public static DustStorm Add(Node stage, Drive drive, float from, float to)
    {
        var node = new Node("dust storm", stage);
        return node.Add<DustStorm>(storm =>
        {
            (storm._drive, storm.From, storm.To) = (drive, from, to);
            storm._haze = node.Picture(s_haze, default, Backdrop.Height, order: 180);
            storm._haze.Color = Color.White.WithAlpha(0);
            // Behind the arrows, which one still has to find.
            storm._dust = node.Effect(s_dust, at: new(FromRight, 0), order: 181);
            storm._dust.SortingLayer = SortingLayers.Object;
            storm._wind = node.Add<Noise>();
        });
    }

    /// <summary>The wind presses the rover back on its hind wheels, and shakes it as long as it blows.</summary>
    public void Blow(bool isBlowing)
    {
        _haze.FadeTo(isBlowing ? 1 : 0, ComesIn);
        _sway?.Kill();
        _sway = _drive.car.Node.TurnLocalTo(isBlowing ? Lean : 0, ComesIn);
        if (isBlowing)
        {
            _sway.OnComplete(() => _sway = _drive.car.Node.TurnLocalTo(Lean - Sway, SwaySeconds).Ease(Ease.InOutSine).BackAndForth());
            _dust.Play();
            _wind.Begin(E1461_SoundKey.storm);
            return;
        }
        _dust.Stop();
        _wind.Fade(Lifetime.Token).Quietly();
    }

    protected override void OnLateUpdate() => Node.ExSetPositionX(Game.Screen.MainCamera!.Node.Position.X);

    /// <summary>The thickest dust is near the ground.</summary>
    private static readonly Picture s_haze = Picture.Draw("red haze", Backdrop.Width, Backdrop.Height, static p =>
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Paint.Linear(new(0, 540), new(0, -540), Color.Rgb(0xD98A60, 0.5f), Color.Rgb(0xC76B45, 0.72f))));
}
