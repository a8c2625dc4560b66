using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.LectureState;

/// <summary>What flies over the whole screen when a lecture is done.</summary>
internal static class Celebration
{
    private const float DarkenSeconds = 0.5f;

    private static readonly Vector2 s_top = new(0.5f, 1.06f), s_middle = new(0.5f), s_bottom = new(0.5f, -0.06f);
    private static readonly Curve s_stay = new(static _ => 1);

    /// <summary>Bits of paper, already in the air when it begins.</summary>
    private static readonly ParticleSettings s_rain = Particles.Confetti with
    {
        Bursts = [],
        Loops = true,
        Rate = 26,
        Area = new(2400, 0),
        Direction = -90,
        Spread = 20,
        Speed = (170, 330),
        Drag = 0,
        Gravity = 0,
        Life = 8,
        RunsAhead = 2.5f,
    };

    private static readonly Dictionary<string, Shower[]> s_all = new()
    {
        ["confetti"] = [new(Cannon(62), new(0, 0)), new(Cannon(118), new(1, 0)), new(s_rain with { Rate = 9 }, s_top)],
        ["paper rain"] = [new(s_rain with { Rate = 45 }, s_top), new(Particles.Stars with { Loops = true, Duration = 2, Rate = 14, Speed = (1100, 1500) }, s_bottom)],
        ["blossoms"] = [new(Falling("cherry-blossom", "white-flower"), s_top)],
        ["flowers"] =
        [
            new(Falling("tulip", "hibiscus", "sunflower"), s_top),
            new(Particles.Hearts with { Loops = true, Area = new(1800, 0), Speed = (420, 620), Life = (2, 3) }, s_bottom),
        ],
        ["fireworks"] =
        [
            new(Forever(Particles.Firework), new(0.32f, 0.62f)) { Darkness = 0.25f },
            new(Forever(Particles.Firework) with { Delay = 0.2f }, new(0.7f, 0.7f)),
        ],
        ["balloons"] = [new(Rising(), s_bottom), new(s_rain with { Rate = 12 }, s_top)],
        ["stars"] = [new(Falling("star", "glowing-star"), s_top), new(Particles.Sparkle with { Area = new(1700, 900), Rate = 16 }, s_middle)],
    };

    /// <summary>Lets it fly over a canvas; destroying the nodes ends it.</summary>
    public static void Begin(Canvas canvas, string name)
    {
        if (!s_all.TryGetValue(name, out var showers))
        {
            FWDebug.LogError($"[LectureState] There is no celebration \"{name}\"");
            return;
        }
        foreach (var shower in showers)
        {
            var source = canvas.Box(name).Place(shower.Place, Vector2.Zero, Vector2.Zero);
            source.Node.Add<ParticleSystem>(system => (system.Settings, system.SortingOrder) = (shower.Settings, canvas.SortingOrder + 1));
            if (shower.Darkness <= 0)
                continue;
            var night = canvas.Panel(Palette.Night.WithAlpha(0)).Fill();
            night.IsTarget = false;
            night.FadeTo(shower.Darkness, DarkenSeconds);
        }
    }

    private static ParticleSettings Forever(ParticleSettings settings) =>
        settings with { Loops = true, Also = [.. settings.Also.Select(static other => other with { Loops = true })] };

    private static ParticleSettings Cannon(float direction) => Particles.Confetti with
    {
        Loops = true,
        Duration = 2.2f,
        Bursts = [new(0, 90), new(0.25f, 60)],
        Direction = direction,
        Spread = 46,
        Speed = (1400, 4600),
    };

    private static ParticleSettings Falling(params string[] pictures) => s_rain with
    {
        Looks = [.. pictures.Select(Pictures.Get)],
        Colors = [Color.White],
        Rate = 9,
        Size = (60, 110),
        Tumble = 0,
        Spin = (-50, 50),
        Sway = 40,
        Opacity = s_stay,
    };

    private static ParticleSettings Rising() => Falling("balloon") with
    {
        Looks = [.. new[] { Colors.Red, Colors.Orange, Colors.Green, Colors.Blue, Colors.Purple }.Select(static color => Pictures.Get("balloon").Tint(color))],
        Direction = 90,
        Rate = 5,
        Size = (150, 220),
        Speed = (330, 470),
        Angle = (-8, 8),
        Spin = 0,
        Sway = 26,
    };

    /// <summary>Particles and the place of the screen from which they come.</summary>
    private sealed record Shower(ParticleSettings Settings, Vector2 Place)
    {
        /// <summary>How dark the scene becomes, so that it shines.</summary>
        public float Darkness { get; init; }
    }
}
