/*
 * Builds the lesson as a chain of stages, in the order in which Build registers them: the choice,
 * the printing, the decorating, then a film, a swim game and its film for each level, the
 * invitation, the photo and the farewell. One ClayHome, made before the stages, is handed to the
 * print, decorate and photo stages, so what is done to it in one is still there in the next. The
 * static helpers lay out one stage each and fill its public fields. Positions are worked out from
 * the constants at the top, so moving one moves what hangs on it.
 */
namespace Tovana.Contents.Exp.E0663;

/// <summary>A little fish needs a home. The child prints one and decorates it, and leads Bimo to corals that have to be mended.</summary>
[SoundsOf(typeof(CodingScene))]
public sealed class E0663Scene : MissionScene
{
    private const float Floor = -400, BedX = 60, BedY = -330, HomeY = -85, ButtonSize = 150, TrayY = 100, PieceSize = 124, FallSeconds = 0.7f;
    /// <summary>
    /// Drawing order, where a higher number lies in front. The helpers add 1 to 3 to Behind, which
    /// reaches 8 and so stays below Home at 15. BeforeMirror at 22 lies between Home and Tray at
    /// 30.
    /// </summary>
    private const int Behind = 5, Home = 15, Tray = 30, Buttons = 60, BeforeMirror = 22;

    /// <summary>Bimo's.</summary>
    private static readonly Color s_fur = Color.Rgb(0x6EC1F2);

    /// <summary>What one sees after each part of the sea.</summary>
    private static readonly Func<Storyboard>[] s_swims = [BimoSwimsOn.MeetsTheTurtle, BimoSwimsOn.SeesTheSunset, BimoSwimsOn.RacesTheSquid, BimoSwimsOn.HasFixedThemAll];

    /// <summary>
    /// Made at the first reading and then kept. The films stand in the order in which the stages
    /// show them, and s_swims is spread into the middle. Waits has no stage of its own: it is
    /// reached only as the detour of the hourglass card, but is listed too.
    /// </summary>
    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        FishNeedsAHome.IsTired, FishNeedsAHome.Wonders, FishNeedsAHome.Waits, FishNeedsAHome.HasAPrinter,
        FishMovesIn.FindsBrokenCorals, .. s_swims, FishMovesIn.IsInvited, FishMovesIn.ShowsThePhoto, FishMovesIn.WaitsForAHighFive, FishMovesIn.IsHappy, FishMovesIn.SaysGoodNight,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x6CC7E6), steps: 10, coding: [5, 6, 7, 8]);
        // Hangs on the shared node, not on a stage, and is caught by the lambdas of three stages.
        // A home made inside one of them would lose its shape and its decorations on the way to
        // the next.
        var home = ClayHome.Add(scene.Share.Node, Home);
        scene.Stage<E0663Stage2>(static stage =>
        {
            stage.records = 4;
            Reef.Place.At(Daytime.Evening).AddTo(stage.Node);
            stage.choice = FilmChoice.Add(stage.Node, new FilmCard(Pictures.Get("hourglass-not-done"), Detour: FishNeedsAHome.Waits, MayBeTried: true), Pictures.Get("printer"));
            stage.choice.beginsWithExample = stage.choice.comesOneByOne = stage.choice.popsUp = true;
            (stage.choice.swells, stage.choice.secondsToSee) = (0, 0);
        });
        scene.Stage<E0663PrintGame>(stage => Print(stage, home));
        scene.Stage<E0663Stage10>(stage => Decorate(stage, home));
        scene.Stage<FilmStage>(static stage =>
        {
            Tell(stage, FishMovesIn.FindsBrokenCorals, E0663_SoundKey.BGM001);
            stage.Node.Add<NextMark>();
        });
        // Each level gives two stages, the game and then the film with the same index. So s_swims
        // needs an entry for each level: with four films the indexes 0 to 3 work, and a fifth
        // level would run past the end. Only the film at index 3 sets endsPart.
        foreach (var (i, level) in SwimLevel.All.Index())
        {
            scene.Stage<E0663SwimGame>(stage => level.Lay(stage, i == 0));
            scene.Stage<FilmStage>(stage =>
            {
                Tell(stage, s_swims[i], "");
                (stage.keepsMusic, stage.endsPart) = (true, i == s_swims.Length - 1);
            });
        }
        scene.Stage<FilmStage>(static stage =>
        {
            Tell(stage, FishMovesIn.IsInvited, E0663_SoundKey.BGM002);
            stage.Node.Add<NextMark>();
        });
        scene.Stage<PlavoExpPhotoStage>(stage => TakePhoto(stage, home));
        scene.Stage<E0663Stage22>(static stage =>
        {
            stage.records = 3;
            Reef.Place.At(Daytime.Evening).AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.Lay(new(-320, 150), (s_fur, new(330, -40)), s_splash, (["smiling-face-with-hearts", "star-struck", "relieved-face"], new(0, -340)));
        });
    }

    /// <summary>
    /// Gives a stage one film, its music and the reef by day behind it. It leaves the other
    /// settings alone, so callers add the next mark or the music flags themselves.
    /// </summary>
    private static void Tell(FilmStage stage, Func<Storyboard> film, string music)
    {
        Reef.Place.AddTo(stage.Node);
        (stage.films, stage.music) = ([film], music);
    }

    private static void Print(E0663PrintGame stage, ClayHome home)
    {
        stage.records = 4;
        Backdrops.ConveyorHall.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        stage.home = home;
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(560, Floor), 1.2f, order: Behind);
        stage.Node.Picture(s_bed, new(BedX, BedY), order: Behind + 1);
        // Pictures are placed by their middle. The bed's upper edge is 26 above BedY, so adding
        // half of the height sets the plan right on it: -330 + 26 + 190 = -114, with its lower
        // edge at -304. Shape 0 is only there to begin with, as Select puts in the chosen one.
        stage.plan = stage.Node.Picture(ClayHome.Plan(0), new(BedX, BedY + 26 + (ClayHome.Height / 2)), order: Behind + 2);
        // The frame reaches from -230 to 350, and the plan, 420 wide around 60, from -150 to 270,
        // which leaves 80 on either side. The nozzle's colour is the one that ClayHome draws with
        // and E0663PrintGame sprays, so change all three together.
        stage.printer = PrinterFrame.Add(stage.Node, Rect.FromEdges(BedX - 290, Floor, BedX + 290, 300), Behind, Home, Colors.Orange, (ClayTool.Nozzle, Things.Nozzle(Color.Rgb(0xD98A5F))));
        stage.shapes = [.. Enumerable.Range(0, ClayHome.Count).Select(i =>
        {
            // Two columns, filled row by row: index 3 gives column 1 and row 1, so (-380, -70).
            // The index is also the number of the shape in ClayHome, so this order must stay. The
            // play button's -485 is halfway between the columns.
            var card = stage.Node.Picture(ClayHome.Look(i).OnCard(Colors.Orange, 190, 190), new(-590 + (i % 2 * 210), 150 - (i / 2 * 220)), 196, Tray).Node;
            card.Area(new(196));
            return card;
        })];
        // Starts in the middle and is moved onto a card by Select. Its line runs from 96 to 110
        // from the middle and a card ends at 98, so the two overlap by 2 and no gap shows.
        stage.frame = stage.Node.Picture(s_frame, default, order: Tray + 1).Node;
        stage.playButton = Button(stage.Node, Symbol.Play, new(-485, -300));
        stage.clearEffect = stage.Node.Effect(Particles.Clear, order: Buttons);
    }

    private static void Decorate(E0663Stage10 stage, ClayHome home)
    {
        Reef.Place.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        stage.home = home;
        // The home hangs on the shared node, so this stage has to put it in its place itself. The
        // stone below is reckoned from the same HomeY.
        home.Node.LocalPosition = new(0, HomeY, 0);
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(520, -350), 1.2f, order: Behind).Dive();
        stage.Node.Figure(Reef.LittleFish, new(-500, 60), 1.2f, order: Behind);
        // The stone's middle comes to -85 - 190 - 20 = -295 and its top to -243, while the home's
        // picture ends at -275. The home is drawn in front, so it seems to stand on the stone and
        // not behind it.
        stage.Node.Picture(s_stone, new(0, HomeY - (ClayHome.Height / 2) - 20), order: Behind);
        stage.neighbor = AddNeighbor(stage.Node, new(-570, -350));
        // The tray and the confirm button both hang on this node at the lower edge, so they keep
        // their distance to each other wherever the edge lies.
        var edge = new Node("shelf", stage.Node).Add<AtEdge>(static edge => edge.Side = new(0, -1)).Node;
        var shelf = new Node("tray", edge) { LocalPosition = new(0, TrayY, 0) };
        shelf.Picture(Things.Board(1020, 176), default, order: Tray);
        stage.tray = shelf.Add<DecorTray>(tray =>
        {
            (tray.thing, tray.spots, tray.size, tray.order, tray.hasOneOfEach) = (home.Node.Add<DropPlace>(), Arrange.Row(5, 190), PieceSize, Tray + 1, true);
            tray.fallSeconds = FallSeconds;
            tray.kinds = [Pictures.Get("spiral-shell"), Reef.Starfish, .. Enumerable.Range(0, Corals.Count).Select(Corals.Get)];
            (tray.takeKey, tray.stickKey, tray.fallKey) = (E0663_SoundKey.SelectTouch, E0663_SoundKey.Wheel, E0663_SoundKey.Down);
        });
        // The board ends at 510 and the button, 150 wide, begins at 535, so they stay 25 apart.
        stage.confirmButton = Button(edge, Symbol.Check, new(610, TrayY));
        stage.clearEffect = stage.Node.Effect(Particles.Clear, order: Buttons);
    }

    private static E0663QuizItem AddNeighbor(Node parent, Vector2 foot)
    {
        var rock = parent.Picture(CoralRock.Look, foot + new Vector2(0, CoralRock.Height / 2), order: Behind).Node;
        rock.Area(new(220, 160));
        // CoralRock.Top is counted from the foot, but children of the rock are placed from its
        // middle, so half of the height is taken off. Light and crab both start from this point,
        // and the light lies one order behind the crab.
        var top = new Vector2(0, CoralRock.Top - (CoralRock.Height / 2));
        return rock.Add<E0663QuizItem>(item =>
        {
            item.selectImage = rock.Picture(s_light, top + new Vector2(0, 50), order: Behind + 1).Node;
            item.figure = rock.Figure(Rigs.Animal(Pictures.Get("crab")), top, height: 110, order: Behind + 2);
            (item.effect, item.clearSoundKey) = (parent.Effect(Particles.Bubbles, order: Behind + 3), E0663_SoundKey.Fish);
        });
    }

    private static void TakePhoto(PlavoExpPhotoStage stage, ClayHome home)
    {
        Reef.Place.At(Daytime.Evening).AddTo(stage.Node);
        stage.AddPhotoBooth(Cast.Bimo, E0663_SoundKey.TakePhoto, E0663_SoundKey.TakeAnother, E0663_SoundKey.PhotoTaken, GlobalStringKeyDefine.E0663PhotoText);
        (stage.work, stage.isHeardOut) = ((home.Node, new(245, -80), 0.72f), true);
        stage.photoFrame.Picture(s_palm, new(225, -230), order: BeforeMirror);
        stage.besideChild = stage.photoFrame.Picture(s_arm, new(150, -270), order: BeforeMirror).Node;
        // Off to begin with, while the palm is there from the start. The stage gets the arm as
        // besideChild to switch it on.
        stage.besideChild.IsSwitchedOn = false;
    }

    private static Node Button(Node parent, Symbol symbol, Vector2 at)
    {
        var button = parent.Picture(Things.Button(symbol, Colors.Green, ButtonSize), at, order: Buttons).Node;
        button.Area(new(ButtonSize));
        return button;
    }

    /// <summary>What rises when two hands meet under water.</summary>
    private static readonly ParticleSettings s_splash = Particles.Bubbles with { Bursts = [new(0, 36)], Rate = 30, Area = new(1300, 360), Speed = (260, 620) };

    /// <summary>Bimo holds the home into the photo. Where he is in it himself, he has an arm already.</summary>
    private static readonly Picture s_arm = Picture.Draw("arm that holds a home", 120, 140, static p =>
        p.Stroke(Shape.Draw(static o => o.Move(-20, -70).Curve(-20, -10, 0, 20, 30, 40)), s_fur, 50));

    /// <summary>
    /// The radius of 23 is half of the height of 46, so both ends are round.
    /// </summary>
    private static readonly Picture s_palm = Picture.Draw("hand that holds a home", 200, 60, static p => p.Fill(Craft.Box(0, 0, 190, 46, 23), s_fur));

    /// <summary>Behind whoever has been found.</summary>
    private static readonly Picture s_light = Picture.Draw("light around somebody", 240, 240, static p => p.Fill(Shape.Circle(default, 120), Paint.Radial(default, 120, Color.White.WithAlpha(0.7f), Color.White.WithAlpha(0))));

    /// <summary>Around a card.</summary>
    private static readonly Picture s_frame = Picture.Draw("frame around a card", 240, 240, static p => p.Stroke(Craft.Box(0, 0, 206, 206, 40), Colors.Green, 14));

    /// <summary>What the printer prints on.</summary>
    private static readonly Picture s_bed = Picture.Draw("bed of a printer", 560, 60, static p =>
    {
        // The middle at 8 plus half of 36 puts the upper edge at 26, the number with which Print
        // sets the plan on the bed. Change both together.
        p.Solid(Craft.Box(0, 8, 550, 36, 12), Colors.Steel.Lighter(0.2f), 9);
        foreach (var x in new[] { -220, 220 })
            p.Fill(Craft.Box(x, -20, 46, 22, 6), Colors.Steel.Darker(0.3f));
    });

    /// <summary>A flat stone on which the home stands.</summary>
    private static readonly Picture s_stone = Picture.Draw("flat stone", 620, 120, static p =>
        p.Solid(Shape.Draw(static o => o.Move(-300, -50).Curve(-300, 40, -180, 52, 0, 52).Curve(180, 52, 300, 40, 300, -50).Close()), Color.Rgb(0xA79AD6), 14));
}
