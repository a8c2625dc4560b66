namespace Tovana.Modules.Drives;

/// <summary>Something that the car drives through, for fun.</summary>
/// <param name="Look">Its picture.</param>
/// <param name="Height">Of the picture.</param>
/// <param name="Y">Its middle above the road.</param>
/// <param name="Sound">What is heard.</param>
/// <param name="Burst">What flies about.</param>
public sealed record RoadThing(Picture Look, float Height, float Y, string Sound, ParticleSettings Burst)
{
    private const float BesideRoad = Road.Edge - Road.Lane, ChangedSeconds = 4, FlightSeconds = 2.5f;

    private static readonly Vector2 s_away = new(900, 800);

    /// <summary>Whether it is gone after the first time.</summary>
    public bool IsTaken { get; init; }

    /// <summary>Whether it flies up and away when it is taken; else it is gone at once.</summary>
    public bool FliesOff { get; init; }

    /// <summary>Whether who sits in the car is startled.</summary>
    public bool Startles { get; init; }

    /// <summary>How it looks for a moment when the car has come; null when that changes nothing.</summary>
    public Picture? Then { get; init; }

    /// <summary>To be collected.</summary>
    public static RoadThing Coin { get; } = new(Things.Coin("★"), 110, 330, Driving_SoundKey.coin, Particles.Sparkle with { Loops = false, Duration = 0.4f, Rate = 30 }) { IsTaken = true };

    public static RoadThing Balloon { get; } = new(Pictures.Get("balloon"), 210, 350, Driving_SoundKey.balloon, Particles.Pop) { IsTaken = true, Startles = true };

    public static RoadThing Puddle { get; } = new(Flat("puddle", Color.Rgb(0x7CC8F2)), 60, 4, Driving_SoundKey.puddle, Particles.Splash);

    public static RoadThing Mud { get; } = new(Flat("mud", Color.Rgb(0x9A6B4A)), 60, 4, Driving_SoundKey.mud, Particles.Splash with { Colors = [Color.Rgb(0x9A6B4A), Color.Rgb(0x7D5439)], Also = [] }) { Startles = true };

    public static RoadThing Cake { get; } = new(Pictures.Get("shortcake"), 190, 80, Driving_SoundKey.cake, Particles.Splash with { Colors = [Color.Rgb(0xFFF3E0), Color.Rgb(0xFF8FA3), Color.Rgb(0xFFE08A)] }) { IsTaken = true, Startles = true };

    public static RoadThing Leaves { get; } = new(Heap("leaves", Color.Rgb(0xC9772F), Color.Rgb(0xE88A3C), Color.Rgb(0xD9573F), Color.Rgb(0xF3B640)), 150, 60, Driving_SoundKey.leaves,
        Particles.Confetti with { Colors = [Color.Rgb(0xE88A3C), Color.Rgb(0xD9573F), Color.Rgb(0xF3B640)], Bursts = [new(0, 40)], Speed = (500, 1300) })
    { IsTaken = true };

    public static RoadThing Snow { get; } = new(Heap("snow", Color.Rgb(0xF6FBFF), Color.White, Color.Rgb(0xD9EAF7)), 150, 60, Driving_SoundKey.snow, Particles.Puff) { IsTaken = true, Startles = true };

    public static RoadThing RainCloud { get; } = new(Pictures.Get("cloud with rain"), 300, 640, Driving_SoundKey.rain, Particles.Splash with { Direction = 270, Spread = 12, Area = new(280, 0), Bursts = [], Rate = 45, Duration = 1.4f, Also = [] }) { Startles = true };

    /// <summary>Its bird looks out while the car passes.</summary>
    public static RoadThing BirdHouse { get; } = new(BesideTheRoad.BirdHouse(looksOut: false), 420, BesideRoad + 210, Driving_SoundKey.bird, Particles.Notes with { Loops = false, Duration = 1 })
    {
        Then = BesideTheRoad.BirdHouse(looksOut: true),
    };

    /// <summary>Its seeds fly off, and have grown again when the car comes back.</summary>
    public static RoadThing Dandelion { get; } = new(BesideTheRoad.Dandelion(hasSeeds: true), 230, BesideRoad + 115, Driving_SoundKey.seeds, Particles.Snow with
    {
        Loops = false,
        Duration = 0.3f,
        Rate = 60,
        Area = new(90, 90),
        Direction = 30,
        Speed = (120, 320),
        Life = (1.2f, 2),
        RunsAhead = 0,
    })
    {
        Then = BesideTheRoad.Dandelion(hasSeeds: false),
    };

    internal void AddTo(Node parent, Drive drive, Vector2 at, Action<RoadThing> met)
    {
        var thing = parent.Picture(Look, at + new Vector2(0, Y), Height, order: 8);
        var effect = parent.Effect(Burst, at: at + new Vector2(0, Y));
        var (before, changes, isGone) = (thing.Sprite, 0, false);
        if (IsTaken && Y > 200)
            thing.Node.MoveBy(new(0, 40), 1).Ease(Ease.InOutSine).BackAndForth();
        drive.Meet(at.X - 260, at.X + 120, () =>
        {
            if (isGone)
                return;
            isGone = IsTaken;
            SoundLoader.PlaySfxFromKey(Sound);
            effect.PlayOnce();
            if (FliesOff)
                FlyOff();
            else
                thing.Node.IsSwitchedOn = !IsTaken;
            if (Then is { } changed)
                Change(changed);
            met(this);
        });

        void FlyOff()
        {
            drive.Game.Tweens.Kill(thing.Node);
            thing.Node.MoveBy(s_away, FlightSeconds).Ease(Ease.OutQuad).OnComplete(() => thing.Node.IsSwitchedOn = false);
        }

        void Change(Picture changed)
        {
            thing.Sprite = new Sprite(changed) { PixelsPerUnit = changed.Size.Y / Height };
            thing.Node.ShakeTurn(5);
            // It waits anew when the car comes back meanwhile.
            var change = ++changes;
            DelayCallUtils.DelayCallCoroutine(thing, ChangedSeconds, () => thing.Sprite = change == changes ? before : thing.Sprite);
        }
    }

    private static Picture Flat(string name, Color color) => Picture.Draw(name, 330, 60, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(326, 56))), color.Darker(0.12f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -3), new(312, 46))), color);
        p.Fill(Shape.Ellipse(Rect.Around(new(-70, 8), new(90, 12))), Color.White.WithAlpha(0.5f));
    });

    /// <summary>A soft mound, with a few pieces that lie loosely on it.</summary>
    private static Picture Heap(string name, Color mound, params Color[] pieces) => Picture.Draw($"heap of {name}", 360, 150, p =>
    {
        var heap = Shape.Soft(new(-174, -66), new(-120, -26), new(-66, 28), new(6, 58), new(80, 24), new(128, -28), new(174, -66), new(0, -72));
        p.Fill(heap, mound.Darker(0.14f));
        p.Within(heap, p => p.Fill(heap.Move(-10, 12), mound));
        for (var i = 0; i < 22; i++)
        {
            var x = ((i * 37 % 100) - 50) * 2.9f;
            var y = -58 + ((1 - (x * x / 25_000)) * (i * 53 % 100));
            p.At(Matrix3x2.CreateRotation(i * 1.3f) * Matrix3x2.CreateTranslation(x, y), p => p.Fill(Shape.Soft(new(-24, -2), new(0, 15), new(25, 3), new(2, -13)), pieces[i % pieces.Length]));
        }
    });
}
