/*
 * Settings for effects that end by themselves, each built once when the class is initialised and
 * then handed out as the same object by its property. The outer settings are one layer, and Also
 * adds layers that bring their own looks, bursts and lives. Most fire Bursts given as time and
 * count; Hearts uses Rate over a Duration instead. Twinkle sends 6, 5, 5 and 4 lights, the last at
 * 0.4 with up to 0.7 to live, so it is over by 1.1. SmallTwinkle copies it and must stay below it,
 * because static initialisers run from top to bottom.
 */
namespace Tovana.Stock;

/// <content>What is over in a moment.</content>
public static partial class Particles
{
    /// <summary>"Right!": stars and dots fly apart from the place that was hit.</summary>
    public static ParticleSettings Burst { get; } = new()
    {
        Looks = [ParticleLooks.Ring],
        Colors = [s_yellow],
        Bursts = [new(0, 1)],
        Life = 0.4f,
        Size = 330,
        Growth = new Curve((0, 0.2f), (0.5f, 0.85f), (1, 1)),
        Opacity = new Curve((0, 0.9f), (1, 0)),
        Also =
        [
            new()
            {
                // The dots start together with the ring but live 0.4 to 0.7 against its 0.4, so
                // they are still flying when it has faded. The stars in the next layer last
                // longest, up to 0.9. s_shrink keeps a dot at 0.9 of its size until half its life
                // and only then takes it to nothing, so no Opacity is needed.
                Looks = [ParticleLooks.Dot],
                Colors = s_party,
                Bursts = [new(0, 14)],
                Life = (0.4f, 0.7f),
                Size = (14, 26),
                Distance = 30,
                Speed = (500, 900),
                Drag = 4,
                Growth = s_shrink,
            },
            new()
            {
                Looks = [ParticleLooks.Star],
                Colors = [s_yellow, s_orange, s_yellow, s_coral],
                Bursts = [new(0, 9)],
                Life = (0.6f, 0.9f),
                Size = (44, 70),
                Distance = 40,
                Speed = (600, 800),
                Drag = 4.5f,
                Gravity = 500,
                Angle = (0, 72),
                Spin = (-220, 220),
                Growth = s_popUp,
            },
        ],
    };

    /// <summary>A stage is done: stars fly out over half the picture.</summary>
    public static ParticleSettings Clear { get; } = new()
    {
        Looks = [ParticleLooks.Ring],
        Colors = [s_yellow, s_pink],
        Bursts = [new(0, 1), new(0.12f, 1)],
        Life = 0.55f,
        Size = (700, 980),
        Growth = new Curve((0, 0.15f), (0.5f, 0.85f), (1, 1)),
        Opacity = new Curve((0, 0.9f), (1, 0)),
        Also =
        [
            new()
            {
                // The second ring starts at 0.12 and lasts 0.55, so both are gone by 0.67, before
                // the first paper ends at 0.8. Speeds from 700 to 2200 scatter the papers from
                // near to far, while the stars, at 1300 to 2000, stay closer together. s_party and
                // s_shrink are shared with other effects, so a change to them shows there too.
                Looks = ParticleLooks.Papers,
                Colors = s_party,
                Bursts = [new(0, 40)],
                Life = (0.8f, 1.3f),
                Size = (26, 48),
                Distance = 40,
                Speed = (700, 2200),
                Drag = 3.6f,
                Gravity = 500,
                Angle = (0, 360),
                Spin = (-300, 300),
                Tumble = (0.8f, 2),
                Growth = s_shrink,
            },
            new()
            {
                Looks = [ParticleLooks.Star],
                Colors = [s_yellow, s_orange, s_yellow, s_coral, s_blue],
                Bursts = [new(0, 18)],
                Life = (0.9f, 1.3f),
                Size = (70, 120),
                Distance = 60,
                Speed = (1300, 2000),
                Drag = 4,
                Gravity = 400,
                Angle = (0, 72),
                Spin = (-220, 220),
                Growth = s_popUp,
            },
        ],
    };

    /// <summary>Found, clean, new: lights flash here and there.</summary>
    public static ParticleSettings Twinkle { get; } = new()
    {
        Looks = [ParticleLooks.Glint],
        Colors = [Color.White, Color.Rgb(0xFFF2B8), s_yellow],
        Bursts = [new(0, 6), new(0.12f, 5), new(0.25f, 5), new(0.4f, 4)],
        Area = new Vector2(360, 280),
        Life = (0.45f, 0.7f),
        Size = (70, 150),
        Angle = (-10, 10),
        Spin = (-60, 60),
        Growth = new Curve((0, 0), (0.4f, 1), (1, 0)),
    };

    /// <summary>The same around a single small thing.</summary>
    public static ParticleSettings SmallTwinkle { get; } = Twinkle with { Area = new(200, 180), Size = (40, 90) };

    /// <summary>A cloud behind which one thing becomes another, or is gone.</summary>
    public static ParticleSettings Puff { get; } = new()
    {
        Looks = ParticleLooks.Puffs,
        Colors = [Color.Rgb(0xFFFFFF), Color.Rgb(0xF3F1F6)],
        Bursts = [new(0, 14)],
        Life = (0.5f, 0.85f),
        Size = (130, 210),
        Distance = (0, 40),
        Speed = (120, 480),
        Drag = 4,
        Angle = (0, 360),
        Spin = (-60, 60),
        Growth = new Curve((0, 0.5f), (0.2f, 1), (1, 0)),
    };

    /// <summary>A bubble or a balloon bursts.</summary>
    public static ParticleSettings Pop { get; } = new()
    {
        Looks = [ParticleLooks.Ring],
        Bursts = [new(0, 1)],
        Life = 0.22f,
        Size = 240,
        Growth = new Curve((0, 0.6f), (1, 1)),
        Opacity = new Curve((0, 1), (1, 0)),
        Also =
        [
            new()
            {
                // FacesAhead turns each drop along its flight, so this layer sets no Angle or
                // Spin. The drops carry colours of their own while the ring sets none: a copy made
                // by "with" and new Colors changes the ring only, since Also is taken over as it
                // is. To recolour the drops, give the copy a new Also.
                Looks = [ParticleLooks.Drop],
                Colors = [Color.White, Color.Rgb(0xD8F1FF), Color.Rgb(0xFFE3F0)],
                Bursts = [new(0, 12)],
                Life = (0.3f, 0.5f),
                Size = (24, 44),
                Distance = 80,
                Speed = (350, 600),
                Drag = 2,
                Gravity = 700,
                FacesAhead = true,
                Growth = s_shrink,
            },
        ],
    };

    /// <summary>Love, thanks, a friend who is happy.</summary>
    public static ParticleSettings Hearts { get; } = new()
    {
        Looks = [ParticleLooks.Heart],
        Colors = [s_coral, s_pink, Color.Rgb(0xFF5D7E)],
        Duration = 0.9f,
        Rate = 11,
        Area = new Vector2(120, 30),
        Life = (1.3f, 1.9f),
        Size = (36, 78),
        Spread = 40,
        Speed = (180, 290),
        Drag = 0.4f,
        Sway = 18,
        SwayPace = (0.5f, 0.9f),
        Rocking = 14,
        Growth = s_popUp,
    };
}
