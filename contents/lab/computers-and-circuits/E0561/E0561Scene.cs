namespace Tovana.Contents.Exp.E0561;

/// <summary>What is inside a computer? The child plays with two guesses, and then sees how it really is.</summary>
[SoundsOf(typeof(Laptop))]
public sealed class E0561Scene : MissionScene
{
    private const int LaptopOrder = 10, InsideOrder = LaptopOrder + 10, ButtonOrder = 70;
    private const float LaptopSize = 0.9f, BubbleSize = 290, FairyHeight = 150;

    private static readonly Vector2 s_button = new(620, -430);

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        ParcelStory.Calls, ParcelStory.WaitsForTheScissors, ParcelStory.Opens,
        ParcelStory.WhatIsInside, ParcelStory.IsQuiteDifferent, ParcelStory.WaitsForAHighFive,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF7C46C), steps: 3);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(560, 250), new(440, 330)));
        scene.Stage<E0561_Message>(Write);
        scene.Stage<E0561_Interactive>(Guess);
        scene.Stage<FarewellStage>(static stage =>
        {
            Backdrops.Nursery.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.films = [ParcelStory.IsQuiteDifferent];
            stage.AskForHighFive(Color.Rgb(0x9C7BD8), new(130, -60), E0561_SoundKey.HighFive, waits: ParcelStory.WaitsForAHighFive, isOnLeft: true, goesOnAtOnce: true);
            stage.LastWords(Cast.Zerodavi, Color.Rgb(0xF7C46C).Lighter(0.4f), E0561_SoundKey.Goodbye);
        });
    }

    private static void Write(E0561_Message stage)
    {
        Backdrops.Room.AddTo(stage.Node);
        stage.messageManager = EXPMessageManager.Add(stage.Node, new(-230, 0));
        stage.messageManager.pauseSeconds = 1;
        stage.buttons = stage.Node.Add<FilmButtons>();
        (stage.yes, stage.no) = (Answer("thumbs up", 165), Answer("thumbs down", -165));
        stage.call = IncomingCall.Add(stage.Node, Cast.Bimo, Color.Rgb(0xFFD98A));
        stage.scissors = FilmButton.Add(stage.Node.OverFilm(), Pictures.Get("scissors").OnCard(Colors.Orange, 260, 260), new(0, 120), 260, E0561_SoundKey.Cut);

        Node Answer(string picture, float y)
        {
            var bubble = stage.Node.Picture(Pictures.Get(picture).InBubble(), new(370, y), BubbleSize, order: 30).Node;
            bubble.Area(new(BubbleSize * 0.8f));
            bubble.IsSwitchedOn = false;
            return bubble;
        }
    }

    private static void Guess(E0561_Interactive stage)
    {
        stage.behindFilms = new Node("room", stage.Node) { IsSwitchedOn = false };
        Backdrops.Nursery.AddTo(stage.behindFilms);
        foreach (var (friend, x) in new[] { (Cast.Vezez, -590), (Cast.Zerodavi, 590) })
            stage.behindFilms.Figure(friend, new(x, -300), 1.25f, order: 2);
        stage.behindFilms.AddTabletop(Colors.Wood.Lighter(0.15f), order: 5);
        stage.laptop = Laptop.Add(stage.behindFilms, new(0, -90), LaptopOrder, LaptopSize);
        stage.laptop.Screen.Picture(LaptopPictures.Wallpaper(Colors.Green.Lighter(0.2f)), default, order: LaptopOrder + 2);
        var (gears, fairies) = (Pictures.Get("gear"), Guests.Get("bee fairy").ToPicture());
        // The hand is at the fairy first.
        stage.choice = FilmChoice.Add(stage.Node, fairies, gears);
        stage.choice.beginsWithExample = true;
        stage.guesses = [(Fairies(stage), FilmChoice.Add(stage.Node, gears)), (Gears(stage), FilmChoice.Add(stage.Node, fairies))];
    }

    /// <summary>Five in a row, whose teeth fit into each other.</summary>
    private static E0561_InteractiveGear Gears(E0561_Interactive stage)
    {
        const int Large = 12, Small = 8;
        var node = new Node("gears", stage.laptop.Inside) { LocalPosition = new(0, -178, 0) };
        var near = Gear.RadiusOf(Large) + Gear.RadiusOf(Small);
        var far = near + (2 * Gear.RadiusOf(Small));
        var gap = 180f / Small;
        return node.Add<E0561_InteractiveGear>(own =>
        {
            own.gears =
            [
                (Gear.Add(node, Large, Colors.Orange, default, InsideOrder), 1),
                (Gear.Add(node, Small, Colors.Blue, new(-near, 0), InsideOrder, gap), -(float)Large / Small),
                (Gear.Add(node, Small, Colors.Green, new(near, 0), InsideOrder, gap), -(float)Large / Small),
                (Gear.Add(node, Small, Colors.Red, new(-far, 0), InsideOrder), (float)Large / Small),
                (Gear.Add(node, Small, Colors.Purple, new(far, 0), InsideOrder), (float)Large / Small),
            ];
            own.things = TellingThings.Add(stage.Node, s_button, ButtonOrder, enough: 1, [.. own.gears.Select(static one => one.Gear.Node)]).GoesOn(answersAgain: true);
        });
    }

    private static E0561_InteractiveFairy Fairies(E0561_Interactive stage)
    {
        (string Name, string[] Lines)[] all =
        [
            ("bee fairy", [E0561_SoundKey.kr_E0561_fa_01_01, E0561_SoundKey.kr_E0561_fa_01_02]),
            ("beetle boy", [E0561_SoundKey.kr_E0561_fa_04_01, E0561_SoundKey.kr_E0561_fa_04_02]),
            ("ladybird fairy", [E0561_SoundKey.kr_E0561_fa_02_01, E0561_SoundKey.kr_E0561_fa_02_02]),
            ("snail fairy", [E0561_SoundKey.kr_E0561_fa_05_01, E0561_SoundKey.kr_E0561_fa_05_02]),
            ("ant boy", [E0561_SoundKey.kr_E0561_fa_05_03, E0561_SoundKey.kr_E0561_fa_05_04]),
            ("fairy", [E0561_SoundKey.kr_E0561_fa_03_01, E0561_SoundKey.kr_E0561_fa_03_02]),
        ];
        var node = new Node("fairies", stage.laptop.Inside);
        return node.Add<E0561_InteractiveFairy>(own =>
        {
            own.fairies = all.Zip(Arrange.Row(all.Length, 145), (fairy, at) => (Figure: node.Figure(Guests.Get(fairy.Name), at - new Vector2(0, 260), order: InsideOrder, height: FairyHeight), fairy.Lines))
                .ToDictionary(static fairy => fairy.Figure.Node, static fairy => (fairy.Figure, new Sayings(fairy.Lines)));
            own.front = new(0, 90);
            own.things = TellingThings.Add(stage.Node, s_button, ButtonOrder, enough: 3, [.. own.fairies.Keys]).GoesOn();
        });
    }
}
