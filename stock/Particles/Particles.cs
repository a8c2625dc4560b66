namespace Tovana.Stock;

/// <summary>
/// Particles ready to play: <c>Particles.Burst.PlayAt(basket.Position)</c>. Those that go on for ever (snow, leaves,
/// bubbles, smoke, sparkle) belong on a node of the scene.
/// </summary>
public static partial class Particles
{
    private static readonly Color s_coral = Color.Rgb(0xFF7769);
    private static readonly Color s_orange = Color.Rgb(0xFFA52D);
    private static readonly Color s_yellow = Color.Rgb(0xFFD23F);
    private static readonly Color s_green = Color.Rgb(0x3DBD97);
    private static readonly Color s_blue = Color.Rgb(0x5FA8FF);
    private static readonly Color s_violet = Color.Rgb(0x8F7CFF);
    private static readonly Color s_pink = Color.Rgb(0xFF8FB1);
    private static readonly Color[] s_party = [s_coral, s_orange, s_yellow, s_green, s_blue, s_violet, s_pink];

    /// <summary>Appears, stays, and goes.</summary>
    private static readonly Curve s_popUp = new((0, 0), (0.12f, 1.15f), (0.25f, 1), (0.7f, 1), (1, 0));
    private static readonly Curve s_shrink = new((0, 1), (0.5f, 0.9f), (1, 0));
    private static readonly Curve s_fadeOut = new((0, 1), (0.6f, 1), (1, 0));
    private static readonly Curve s_fadeInAndOut = new((0, 0), (0.15f, 1), (0.8f, 1), (1, 0));

    /// <summary>Coloured paper shoots up and flutters down: the end of a lecture.</summary>
    public static ParticleSettings Confetti { get; } = new()
    {
        Looks = ParticleLooks.Papers,
        Colors = s_party,
        Bursts = [new(0, 80), new(0.25f, 60)],
        Life = (2.4f, 3.8f),
        Size = (34, 62),
        Spread = 100,
        Speed = (900, 3000),
        Drag = 2.2f,
        Gravity = 700,
        Sway = 24,
        SwayPace = (0.5f, 1.1f),
        Angle = (0, 360),
        Spin = (-200, 200),
        Tumble = (0.6f, 1.8f),
        Opacity = new Curve((0, 1), (0.85f, 1), (1, 0)),
    };

    /// <summary>A fountain of stars.</summary>
    public static ParticleSettings Stars { get; } = new()
    {
        Looks = [ParticleLooks.Star],
        Colors = [s_yellow, s_orange, s_pink, s_blue],
        Duration = 0.6f,
        Rate = 60,
        Life = (0.9f, 1.4f),
        Size = (34, 72),
        Spread = 70,
        Speed = (700, 1150),
        Drag = 0.8f,
        Gravity = 1300,
        Angle = (0, 72),
        Spin = (-260, 260),
        Growth = s_popUp,
    };

    /// <summary>Soap bubbles that rise, for ever.</summary>
    public static ParticleSettings Bubbles { get; } = new()
    {
        Looks = [ParticleLooks.Bubble],
        Colors = [Color.White, Color.Rgb(0xD8F1FF), Color.Rgb(0xFFE3F0), Color.Rgb(0xE6E0FF)],
        Loops = true,
        Rate = 7,
        Area = new Vector2(260, 0),
        Life = (2.4f, 3.8f),
        Size = (26, 92),
        Spread = 24,
        Speed = (130, 230),
        Sway = 22,
        SwayPace = (0.25f, 0.5f),
        Growth = new Curve((0, 0), (0.12f, 1), (0.94f, 1.04f), (1, 1.25f)),
        Opacity = new Curve((0, 1), (0.95f, 1), (1, 0)),
    };

    /// <summary>A chimney, an engine or a hot pot, for ever.</summary>
    public static ParticleSettings Smoke { get; } = new()
    {
        Looks = ParticleLooks.Puffs,
        Colors = [Color.Rgb(0xFFFFFF), Color.Rgb(0xF3F1F6)],
        Loops = true,
        Rate = 3.5f,
        Life = (2, 2.6f),
        Size = (120, 170),
        Spread = 14,
        Speed = (170, 200),
        Sway = 14,
        Angle = (-25, 25),
        Spin = (-20, 20),
        Growth = new Curve((0, 0.2f), (0.5f, 1), (1, 0)),
        Opacity = new Curve((0, 0.95f), (1, 0.8f)),
    };

    /// <summary>Somebody sings, or a radio plays, for ever.</summary>
    public static ParticleSettings Notes { get; } = new()
    {
        Looks = ParticleLooks.Notes,
        Colors = [s_coral, s_violet, s_blue, s_green, s_orange],
        Loops = true,
        Rate = 3,
        Area = new Vector2(120, 0),
        Life = (1.7f, 2.3f),
        Size = (60, 88),
        Spread = 50,
        Speed = (130, 200),
        Sway = 22,
        SwayPace = (0.4f, 0.7f),
        Rocking = 14,
        Growth = s_popUp,
    };

    /// <summary>Something falls into the water.</summary>
    public static ParticleSettings Splash { get; } = new()
    {
        Looks = [ParticleLooks.Drop],
        Colors = [Color.Rgb(0x6CC4FF), Color.Rgb(0x9ADBFF), Color.Rgb(0x4DAEF5)],
        Bursts = [new(0, 22)],
        Area = new Vector2(60, 0),
        Life = (0.6f, 0.95f),
        Size = (26, 56),
        Spread = 110,
        Speed = (450, 900),
        Gravity = 1900,
        FacesAhead = true,
        Growth = s_shrink,
        Also =
        [
            new()
            {
                Looks = [ParticleLooks.Dot],
                Colors = [Color.White, Color.Rgb(0xDDF3FF)],
                Bursts = [new(0, 16)],
                Area = new Vector2(150, 0),
                Life = (0.3f, 0.6f),
                Size = (16, 44),
                Spread = 150,
                Speed = (120, 420),
                Gravity = 900,
                Growth = s_shrink,
            },
        ],
    };

    /// <summary>A sprinkler in the garden, for ever.</summary>
    public static ParticleSettings Sprinkler { get; } = Splash with { Bursts = [], Also = [], Loops = true, Rate = 45, Spread = 120, Speed = (420, 620), Size = (14, 28) };

    /// <summary>Snow over the whole picture, for ever. Its place is the middle of the upper edge.</summary>
    public static ParticleSettings Snow { get; } = new()
    {
        Looks = ParticleLooks.Flakes,
        Loops = true,
        Rate = 16,
        Area = new Vector2(2400, 0),
        Direction = -90,
        Spread = 12,
        Life = (11, 12),
        RunsAhead = 12,
        Size = (30, 62),
        Speed = (100, 170),
        Sway = 34,
        SwayPace = (0.12f, 0.28f),
        Angle = (0, 60),
        Spin = (-30, 30),
        Opacity = s_fadeInAndOut,
    };

    /// <summary>Rain over the whole picture, for ever. Its place is the middle of the upper edge; below a cloud take <see cref="Shower"/>.</summary>
    public static ParticleSettings Rain { get; } = new()
    {
        Looks = [ParticleLooks.Drop],
        Colors = [Color.Rgb(0x3F9BF0), Color.Rgb(0x6CB8F7), Color.Rgb(0xE4F5FF)],
        Loops = true,
        Rate = 110,
        Area = new Vector2(2400, 0),
        Direction = -90,
        Spread = 3,
        Life = (1, 1.1f),
        RunsAhead = 1,
        Size = (24, 46),
        Speed = (1050, 1300),
        FacesAhead = true,
        Opacity = new Curve((0, 0.9f), (0.9f, 0.9f), (1, 0)),
    };

    /// <summary>Rain that falls out of one cloud as far as the ground below it, for ever. Its place is the lower edge of the cloud.</summary>
    public static ParticleSettings Shower(float width, float height) => Rain with { Area = new(width, 0), Rate = width / 9, RunsAhead = 0, Speed = (700, 860), Life = (height / 860, height / 780) };

    /// <summary>Autumn leaves, for ever. Their place is the middle of the upper edge.</summary>
    public static ParticleSettings Leaves { get; } = new()
    {
        Looks = ParticleLooks.Leaves,
        Colors = [s_orange, Color.Rgb(0xE8743B), Color.Rgb(0xF2C23D), Color.Rgb(0xC9573A), Color.Rgb(0x9DBB4B)],
        Loops = true,
        Rate = 4,
        Area = new Vector2(2400, 0),
        Direction = -80,
        Spread = 24,
        Life = (10, 11),
        RunsAhead = 11,
        Size = (54, 88),
        Speed = (110, 170),
        Sway = 80,
        SwayPace = (0.25f, 0.42f),
        Rocking = 50,
        Angle = (-60, 60),
        Spin = (-25, 25),
        Opacity = s_fadeInAndOut,
    };

    /// <summary>Something is new, clean or magic, for ever.</summary>
    public static ParticleSettings Sparkle { get; } = new()
    {
        Looks = [ParticleLooks.Glint],
        Colors = [Color.White, Color.Rgb(0xFFF2B8), s_yellow],
        Loops = true,
        Rate = 9,
        Area = new Vector2(220, 220),
        Life = (0.5f, 0.9f),
        Size = (40, 84),
        Angle = (-10, 10),
        Spin = (-40, 40),
        Growth = new Curve((0, 0), (0.45f, 1), (1, 0)),
    };

    /// <summary>Stays in the air behind whoever flies by magic: let it play as long as somebody is on the way.</summary>
    public static ParticleSettings FairyDust { get; } = Sparkle with { StaysBehind = true, Area = new(80, 130), Rate = 18, Size = (26, 56) };

    /// <summary>Rockets burst in the sky, one after the other. Their place is the middle of it.</summary>
    public static ParticleSettings Firework { get; } = Rockets(new()
    {
        Looks = [ParticleLooks.Spark],
        Colors = [s_coral, s_violet, s_pink, s_green, s_orange],
        Life = (0.9f, 1.2f),
        Size = (80, 120),
        Speed = (850, 1000),
        Drag = 2.4f,
        Gravity = 260,
        FacesAhead = true,
        Growth = s_shrink,
        Opacity = s_fadeOut,
    }, 22) with
    {
        Also =
        [
            Rockets(new()
            {
                Looks = [ParticleLooks.Spark],
                Colors = [s_yellow],
                Life = (0.7f, 1),
                Size = (60, 90),
                Speed = (420, 560),
                Drag = 2.4f,
                Gravity = 260,
                FacesAhead = true,
                Growth = s_shrink,
                Opacity = s_fadeOut,
            }, 13),
            Rockets(new()
            {
                Looks = [ParticleLooks.Glint],
                Colors = [Color.White],
                Life = (0.8f, 1.5f),
                Size = (36, 70),
                Speed = (100, 900),
                Drag = 2.6f,
                Gravity = 120,
                Growth = new Curve((0, 0), (0.4f, 0), (0.6f, 1), (0.75f, 0.3f), (0.88f, 0.9f), (1, 0)),
            }, 16),
        ],
    };

    private static ParticleSettings Rockets(ParticleSettings spark, int count) => spark with
    {
        Duration = 2,
        Bursts = [.. new[] { 0, 0.4f, 0.8f, 1.3f }.Select(time => new ParticleBurst(time, count))],
        BurstsTogether = true,
        Area = new Vector2(1000, 360),
    };
}
