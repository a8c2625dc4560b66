namespace Tovana.Contents.Exp.E0763;

/// <summary>The child packs a box for the goat, hangs it on the drone, and programs five flights up the mountain.</summary>
[SoundsOf(typeof(CodingScene))]
public sealed class E0763Scene : MissionScene
{
    private const float Floor = -330, ShelfStep = 208;
    private const int Behind = 5, BoxOrder = 20, ThingOrder = 40, Buttons = 60;

    private static readonly string[] s_faces = ["star-struck", "smiling-face-with-hearts", "relieved-face"];
    private static readonly Vector2 s_facesAt = new(0, -405);

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        ParcelStory.IsHungry, ParcelStory.IsOnItsWay, ParcelStory.IsLost, ParcelStory.ClimbsDown,
        ParcelStory.LooksAtThePhoto, ParcelStory.IsGlad, ParcelStory.HoldsUpAHand, ParcelStory.SaysGoodbye,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xBFD9F2), steps: 9, coding: [3, 4, 5, 6, 7]);
        var packed = scene.Share.Node.Add<PackedThings>();
        var milo = new Node("Milo", scene.Share.Node, active: false);
        milo.Figure(MountainRescue.Milo, default);
        scene.Stage<E0763_Stage_1>(stage => Pack(stage, packed));
        scene.Stage<E0763_Stage_2>(HookOn);
        foreach (var (parcel, map) in FlightMap.All.Index())
            scene.Stage<E0763_Stage_3>(stage => map.Lay(stage, parcel, packed));
        scene.Stage<FilmStage>(static stage =>
        {
            Backdrops.AmongPeaks.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            (stage.films, stage.music) = ([ParcelStory.ClimbsDown], E0763_SoundKey.BGM002);
        });
        scene.Stage<PlavoExpPhotoStage>(stage =>
        {
            ParcelStory.Valley.AddTo(stage.Node);
            stage.AddPhotoBooth(Cast.Bimo, E0763_SoundKey.E0763_119_1, E0763_SoundKey.E0763_119_2, E0763_SoundKey.E0763_119_3, GlobalStringKeyDefine.E0763PhotoText);
            stage.work = (milo, new(230, -250), 1);
            (stage.smileSeconds, stage.isHeardOut) = (1, true);
        });
        scene.Stage<E0763_Stage_4>(static stage =>
        {
            ParcelStory.Valley.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.Lay(new(-340, 120), (Color.Rgb(0x6EC1F2), new(190, -40)), faces: (s_faces, s_facesAt), height: 560);
        });
    }

    /// <summary>Nine things on a shelf, and a box for them.</summary>
    private static void Pack(E0763_Stage_1 stage, PackedThings packed)
    {
        const float ShelfX = -330, ThingHeight = 136, Apart = 200;
        Backdrops.Room.In(Season.Winter).AddTo(stage.Node);
        stage.Node.Picture(s_shelf, new(ShelfX, Floor + (s_shelf.Size.Y / 2)), order: Behind);
        stage.things = Game.Current.Random.Shuffle(Supply.All).Index().Select(one =>
        {
            var at = new Vector2(ShelfX + ((one.Index % 3) - 1) * Apart, Floor + 46 + (one.Index / 3 * ShelfStep) + (ThingHeight / 2));
            var thing = stage.Node.Picture(one.Item.Look, at, ThingHeight, ThingOrder).Node;
            thing.Area(new(Apart - 20, ThingHeight + 20));
            return (Piece: thing.Add<LoosePiece>(), one.Item);
        }).ToDictionary(static one => one.Piece, static one => one.Item);
        stage.biAnim = stage.Node.Figure(Cast.Bimo, new(150, Floor + 40), 1.1f, order: Behind + 1);
        stage.box = stage.Node.Container(Vessels.Box(Colors.Orange), new(440, Floor + 110), 420, order: BoxOrder);
        stage.box.Node.Area(new(440, 400));
        stage.boxTrigger = stage.box.Node.Add<DropPlace>();
        stage.clearButton = stage.Node.Picture(Things.Button(Symbol.Check, Colors.Green, 150), new(570, 160), order: Buttons).Node;
        stage.clearButton.Area(new(160));
        stage.packed = packed;
    }

    private static void HookOn(E0763_Stage_2 stage)
    {
        const float Box = 250;
        ParcelStory.Garden.AddTo(stage.Node);
        stage.miniAnim = stage.Node.Figure(Cast.Vezo, new(-600, Floor), 1.3f, order: Behind);
        stage.dron = stage.Node.Figure(Vehicles.Get("drone"), new(260, 0), 1.1f, order: BoxOrder);
        stage.dron.Skeleton.SetAttachment("tool", "hook");
        var hook = new Node("hook", stage.dron.Node) { LocalPosition = new(0, -110, 0) };
        hook.Area(new(340, 340));
        stage.colliderTrigger = hook.Add<DropPlace>(static place => (place.Spot, place.TakesAlong) = (static _ => new(0, -125), true));
        var box = stage.Node.Container(Vessels.Box(Colors.Orange), new(-210, Floor + 60), Box, isOpen: false, order: ThingOrder).Node;
        box.Picture(ParcelStory.Loop, new(0, (Box / 2) + 22), order: ThingOrder - 1);
        box.Area(new(Box));
        box.Add<LoosePiece>().Sounds(E0763_SoundKey.clank, E0763_SoundKey.blockfail);
        stage.clearEffect = stage.Node.Effect(Particles.Clear);
        stage.smileButton = PlavoExpEmoticonSelection.Add(stage.Node, [.. s_faces.Select(Pictures.Get)], s_facesAt);
    }

    private static readonly Picture s_shelf = Picture.Draw("shelf for nine things", 660, (ShelfStep * 3) + 60, static p =>
    {
        var height = (ShelfStep * 3) + 50;
        p.Solid(Craft.Box(0, 0, 650, height, 16), Colors.Wood, 10);
        for (var row = 0; row < 3; row++)
            p.Fill(Craft.Box(0, (row - 1) * ShelfStep, 610, ShelfStep - 26, 10), Color.Rgb(0xFFF3DE));
    });
}
