namespace Tovana.Contents.Exp.E1962;

/// <summary>A house flies to the moon: the child loads it, flies the rocket, and sets up the domes.</summary>
public sealed class E1962Scene : MissionScene
{
    private const int Rocket = 20, Desk = 60, OnDesk = 70;

    private static readonly Vector2 s_desk = new(-400, -350);

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 5);

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        MoonFlight.IsPacked, RocketCabin.IsEntered, RocketCabin.FliesOverTheBeach, RocketCabin.IsLighter, RocketCabin.SeesStars, RocketCabin.SeesItsHouse,
        MoonFlight.Lands, MoonFlight.MovesIn,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x5B6FC4), steps: 5);
        scene.Share.Node.Add<MoonBase>();
        scene.Stage<E1962Stage1>(LoadTheRocket);
        scene.Stage<E1962Game1>(Fly);
        scene.Stage<E1962Game2>(BuildTheBase);
        scene.Stage<FarewellStage>(static stage =>
        {
            MoonFlight.Base.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.films = [MoonFlight.MovesIn];
            stage.LastWords(Guests.Get("spacewoman"), Color.Rgb(0x8A7FD0), E1962_SoundKey.Goodbye, breath: 0.5f);
        });
    }

    /// <summary>High up on the tower, beside the tip of the rocket.</summary>
    private static void LoadTheRocket(E1962Stage1 stage)
    {
        const float Deck = -330, HatchSize = 320, LampSize = 56;
        Vector2 hatch = new(430, 10);
        Backdrops.Sky.AddTo(stage.Node);
        CarrierRocket.Add(stage.Node, new(hatch.X, -1700), 2200, order: 5);
        SpeakerWindow.Add(stage.Node, Cast.Bimo, Color.Rgb(0xFFE2A8), new(hatch.X, 322), 144, order: 18);
        stage.Node.Picture(s_deck, new(-360, Deck - 40), order: 12);
        stage.Node.Figure(Guests.Get("spacewoman"), new(60, Deck), order: 15);
        stage.Node.Picture(Things.Board(620, 460), new(-385, Deck + 330), order: 13).OnPostsFrom(Deck);
        stage.itemRoot = new(-385, Deck + 330);
        var open = stage.Node.Picture(Hatch(isOpen: true), hatch, HatchSize, order: 18).Node;
        open.Area(new(HatchSize + 100));
        stage.gauge = open.Add<DropPlace>(static place => place.Room = PackedModules.Room);
        stage.cover = stage.Node.Picture(Hatch(isOpen: false), hatch, HatchSize, order: 45).Node;
        stage.gaugeEffect = [.. Enumerable.Range(0, PackedModules.Room).Select(i =>
        {
            var (sin, cos) = MathF.SinCos((150 - (i * 24)) * MathF.PI / 180);
            var lamp = stage.Node.Picture(s_lamp, hatch + (new Vector2(cos, sin) * 205), LampSize, order: 19);
            lamp.Color = Color.Rgb(0x6A6F8C);
            return lamp;
        })];
        stage.clearEffect = stage.Node.Effect(Particles.Confetti);
    }

    private static void Fly(E1962Game1 stage)
    {
        const float RocketX = 260;
        stage.Node.Add<NextMark>();
        var (ground, sky) = (stage.spaceLaunchRoot = new("launch pad", stage.Node), stage.spaceShipRoot = new("sky", stage.Node));
        Backdrops.WideBay.AddTo(ground);
        stage.spaceLaunch = LaunchPad.Add(ground, new(RocketX, -420), 680, Rocket);
        stage.countImage = ground.Numeral(5, new(-200, 60), 260, Colors.Red, Rocket);
        stage.bg2 = sky.Picture(Ascent.Sky, new(0, Ascent.Start)).Node;
        stage.spaceShip = CarrierRocket.Add(sky, new(RocketX, -380), 800, Rocket);
        SpeakerWindow.Add(stage.Node, Guests.Get("spacewoman"), Color.Rgb(0xFFE2A8), new(-580, 270), 230, Desk);
        SpeakerWindow.Add(stage.Node, Cast.Bimo, Color.Rgb(0xCFE8FF), new(-330, 270), 230, Desk);
        stage.Node.Picture(s_console, s_desk, order: Desk);
        stage.button1 = FilmButton.Add(stage.Node, Things.Button(Symbol.Up, Colors.Red, 220), s_desk + new Vector2(0, 20), 220, E1962_SoundKey.Button2, OnDesk);
        stage.lever = FilmButton.Add(stage.Node, Things.Lever(), s_desk + new Vector2(0, 30), 250, E1962_SoundKey.Lever, OnDesk);
        stage.pulledLever = stage.Node.Picture(Things.Lever(isOn: true), s_desk + new Vector2(0, 30), 250, OnDesk).Node;
        stage.button2 = FilmButton.Add(stage.Node, Things.Button(Symbol.Check, Colors.Green, 220), s_desk + new Vector2(0, 20), 220, E1962_SoundKey.Button2, OnDesk);
        stage.switchRoot = new("switches", stage.Node) { LocalPosition = new(s_desk, 0) };
        stage.switchActions = [.. Arrange.Row(3, 170).Select(at =>
        {
            stage.switchRoot.Picture(s_slot, at + new Vector2(0, 20), order: OnDesk);
            var knob = stage.switchRoot.Rail(at + new Vector2(0, 80), Route.Straight(new Vector3(at + new Vector2(0, -40), 0)), s_knob, 110, OnDesk + 1);
            knob.endSlack = 8;
            return knob;
        })];
        stage.clearEffect = stage.Node.Effect(Particles.Confetti);
    }

    private static void BuildTheBase(E1962Game2 stage)
    {
        stage.records = 2;
        Backdrops.Moon.AddTo(stage.Node);
        stage.dim = stage.Node.Picture(E1961.MoonPictures.Dark, default, order: 3).Node;
        stage.tileList = [.. Enumerable.Range(0, 2 * E1962Game2.InARow).Select(place =>
        {
            var tile = stage.Node.Picture(s_tile, MoonBase.At(place) - new Vector2(0, 68), order: 5).Node;
            tile.Area(new(E1962Game2.Apart, 215), new(0, 68));
            return tile.Add<DropPlace>(static place => (place.LetsGo, place.Swelling, place.Spot) = (true, 1.2f, static _ => new(0, 68)));
        })];
        stage.Node.Picture(s_rack, new(-511, -120), order: 8);
        stage.buttonList = [.. Enumerable.Range(0, PackedModules.Room).Select(static i => new Vector2(-614 + (i % 2 * 206), 92 - (i / 2 * 212)))];
        stage.completeButton = stage.Node.Picture(Things.Button(Symbol.Check, Colors.Green, 160), new(600, 60), order: Desk).Node;
        stage.completeButton.Area(new(170));
        stage.clearEffect = stage.Node.Effect(Particles.Confetti);
    }

    /// <summary>A gangway of steel.</summary>
    private static readonly Picture s_deck = Picture.Draw("gangway", 1300, 110, static p =>
    {
        p.Solid(Craft.Box(0, 30, 1300, 44, 6), Color.Rgb(0x7C86A3), 10);
        for (var x = -620; x < 640; x += 80)
            p.Stroke(Shape.Draw(o => o.Move(x, 8).Line(x + 40, -48).Line(x + 80, 8)), Color.Rgb(0x9AA4BF), 9);
        p.Fill(Craft.Box(0, -48, 1300, 14, 4), Colors.Red);
    });

    private static readonly Picture s_lamp = Picture.Draw("lamp of a rocket", 60, 60, static p =>
    {
        p.Fill(Shape.Circle(28), Color.White);
        p.Fill(Shape.Circle(21), Color.Rgb(0x9CF07A));
    });

    private static readonly Picture s_console = Picture.Draw("control desk", 640, 400, static p =>
    {
        p.Solid(Shape.Rounded(30, new(-270, 170), new(270, 170), new(318, -220), new(-318, -220)), Color.Rgb(0x5A6796), 14);
        p.Fill(Shape.Rounded(22, new(-240, 140), new(240, 140), new(276, -200), new(-276, -200)), Color.Rgb(0x3B4570));
    });

    private static readonly Picture s_slot = Picture.Draw("slot of a switch", 120, 230, static p =>
    {
        p.Fill(Craft.Box(0, 0, 112, 224, 30), Color.Rgb(0x2A3158));
        p.Fill(Craft.Box(0, 0, 16, 150, 8), Color.Rgb(0x8C97C4));
    });

    /// <summary>It looks to where it is pushed.</summary>
    private static readonly Picture s_knob = Picture.Draw("knob of a switch", 110, 110, static p =>
    {
        p.Fill(Craft.Box(0, 0, 78, 100, 20), Colors.Orange);
        p.Fill(Craft.Box(33, 0, 12, 84, 6), Colors.Orange.Darker(0.16f));
        p.Fill(Shape.Polygon(new(-14, 18), new(-14, -18), new(12, 0)), Color.White);
    });

    /// <summary>Flat ground for a dome.</summary>
    private static readonly Picture s_tile = Picture.Draw("place for a dome", 210, 64, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(206, 60))), Color.Rgb(0x5C5290, 0.5f));
        p.Stroke(Shape.Ellipse(Rect.Around(default, new(196, 52))), Color.Rgb(0xE9E4FF, 0.75f), 5);
    });

    private static readonly Picture s_rack = Picture.Draw("rack for domes", 440, 680, static p =>
    {
        foreach (var x in new[] { -210, 210 })
            p.Solid(Craft.Box(x, 0, 20, 676, 6), Color.Rgb(0x7C86A3), 6);
        for (var i = 0; i < 3; i++)
            p.Solid(Craft.Box(0, 112 - (i * 212), 436, 24, 6), Color.Rgb(0x9AA4BF), 8);
    });

    private static Picture Hatch(bool isOpen) => Picture.Draw($"hatch {isOpen}", 320, 320, p =>
    {
        p.Solid(Shape.Circle(156), Color.Rgb(0x9AA4BF), 12);
        p.Fill(Shape.Circle(132), isOpen ? Color.Rgb(0x2F2A5C) : Color.Rgb(0xF6F3F8));
        if (isOpen)
            p.Fill(Shape.Circle(new(0, -16), 104), Color.Rgb(0xFFD98A, 0.5f));
        else
            p.Fill(Craft.Box(0, 0, 120, 26, 13), Colors.Red);
    });
}
