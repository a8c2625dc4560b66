namespace Tovana.Modules.LostNumbers;

/// <summary>The numbers hang on clouds, which laugh and cry with the child. In the end a rainbow appears behind them, and everything swings.</summary>
public sealed class MobilesStage : LostNumbersStage
{
    /// <summary>How far apart the strings of one cloud can be.</summary>
    private const float CloudReach = 300, CloudHeight = 215;

    /// <summary>All lectures with clouds have it in their sound tables: a gap blinks where a wrong number is let go.</summary>
    private const string Blink = "stage4_blink";

    /// <summary>Whether a rainbow appears in the end; there is none at night.</summary>
    public bool hasRainbow = true;

    /// <summary>They flash around a number that swings.</summary>
    private readonly Dictionary<LostNumber, ParticleSystem> _lights = [];

    private FriendlyCloud[] _clouds = [];
    private SpriteRenderer _rainbow = null!;

    /// <summary>Hangs the numbers that the stage has on clouds, those that are near each other on the same one.</summary>
    public void AddClouds(float y)
    {
        var strings = numbers.Select(static number => number.Node.LocalPosition.X).Order().ToArray();
        var (left, right) = (strings[0], strings[^1]);
        var most = strings.TakeWhile(x => x < left + CloudReach).Count();
        var clouds = (strings.Length + most - 1) / most;
        _clouds = [.. strings.Chunk((strings.Length + clouds - 1) / clouds).Select((together, i) =>
            FriendlyCloud.Add(Node, new((together[0] + together[^1]) / 2, y + (i % 2 * 24)), CloudHeight, order: 12))];
        foreach (var number in numbers)
        {
            var length = y - number.Node.LocalPosition.Y;
            number.Node.Picture(String(length), new(0, length / 2), length, order: 3);
        }
        _rainbow = Node.Picture(s_rainbow, new((left + right) / 2, y - 120), (right - left) * 0.66f, order: 1);
    }

    protected override void OnCreate()
    {
        _rainbow.Color = Color.White.WithAlpha(0);
        foreach (var number in numbers)
            _lights[number] = number.Node.Effect(Particles.SmallTwinkle, order: 13);
    }

    protected override void Greet(LostNumber number)
    {
        base.Greet(number);
        number.tile.ShakeTurn(14, 0.8f);
        _lights[number].PlayOnce();
        CloudOf(number).Laugh();
    }

    protected override void Refuse(LostNumber place)
    {
        // After two mistakes in a row it blinks already.
        if (!place.cross!.IsSwitchedOn)
        {
            SoundLoader.PlaySfxFromKey(Blink);
            place.gap!.ExFadeTo(0.5f, 0.15f).BackAndForth(4);
        }
        base.Refuse(place);
        CloudOf(place).Cry();
    }

    protected override async Task Celebrate()
    {
        const int Swings = 4;
        if (hasRainbow)
            _rainbow.FadeTo(1, 1.5f);
        foreach (var cloud in _clouds)
            cloud.Laugh(forGood: true);
        await ShowAll();
        for (var i = 0; i < Swings; i++)
        {
            if (i > 0)
                await Pause(1);
            SoundLoader.PlaySfxFromKey(sounds.Finale);
            foreach (var number in numbers)
            {
                number.tile.ShakeTurn(20, 1);
                _lights[number].PlayOnce();
            }
        }
    }

    private FriendlyCloud CloudOf(LostNumber number) => _clouds.MinBy(cloud => MathF.Abs(cloud.Node.Position.X - number.Node.Position.X))!;

    private static Picture String(float length) => Picture.Draw($"string {length}", 8, length, p =>
        p.Fill(Shape.Box(Rect.Around(default, new(6, length))), Color.Rgb(0xFFF3D6)));

    /// <summary>Its feet stand on clouds.</summary>
    private static readonly Picture s_rainbow = Picture.Draw("rainbow on clouds", 1240, 620, static p =>
    {
        const float Foot = -210;
        foreach (var (i, color) in new[] { Colors.Red, Colors.Orange, Colors.Yellow, Colors.Green, Colors.Blue, Colors.Purple }.Index())
            p.Stroke(Shape.Draw(o => o.Move(485 - (i * 24), Foot).Arc(Rect.Around(new(0, Foot), new(2 * (485 - (i * 24)))), 0, 180)), color, 25);
        foreach (var side in new[] { -1, 1 })
            foreach (var (x, y, r) in new[] { (-100f, -14f, 48f), (-40f, 12f, 66f), (40f, 6f, 60f), (100f, -14f, 46f), (0f, -26f, 54f) })
                p.Fill(Shape.Circle(new((side * 425) + x, Foot + y), r), Color.White);
    });
}
