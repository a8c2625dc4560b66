namespace Tovana.Contents.Exp.E1163;

/// <summary>The sloth would like to go up a mountain. The child builds a cable car, makes it beautiful, and tells it what to do on the way.</summary>
[SoundsOf(typeof(CodingScene)), SoundsOf(typeof(DrivingScene)), SoundsOf(typeof(TraceInput)), SoundsOf(typeof(PartStage))]
public sealed class E1163Scene : MissionScene
{
    private static readonly CarRide[] s_rides =
    [
        new(Backdrops.Treetops, E1163_SoundKey.kr_E1163_ppi_03, E1163_SoundKey.kr_E1163_ppi_06, [When.Left], [InputType.Left, InputType.Right])
        {
            Sweets = [[-300, -650, -1000, -1350, -1700]],
            Press = E1163_SoundKey.kr_E1163_ppi_04,
        },
        new(Backdrops.Orchard, E1163_SoundKey.kr_E1163_ppi_28, E1163_SoundKey.kr_E1163_ppi_12, [When.Left, When.Right], [InputType.Left, InputType.Right])
        {
            // The second lot begins where the car is when it has the first one.
            Sweets = [[300, 620, 940, 1260, 1580], [1260, 940, 620, 300, -20]],
            Press = E1163_SoundKey.Orange,
        },
        new(Backdrops.Pasture, E1163_SoundKey.kr_E1163_ppi_14, E1163_SoundKey.kr_E1163_ppi_17, [When.Left, When.Candy], [InputType.Left, InputType.Sound, InputType.Effect])
        {
            Start = 800,
            // Farther apart at the end: the car has answered the sweet before, and answers the last one, too.
            Sweets = [[400, 0, -400, -800, -1260]],
        },
        new(Backdrops.SnowField, E1163_SoundKey.kr_E1163_ppi_19, E1163_SoundKey.kr_E1163_ppi_20, [When.Left, When.Arrive], [InputType.Left, InputType.Right, InputType.Stop])
        {
            Start = 560,
            Station = -100,
        },
        new(Backdrops.Sky, E1163_SoundKey.kr_E1163_ppi_22, E1163_SoundKey.kr_E1163_ppi_24, [When.Left, When.Right, When.Candy], [InputType.Left, InputType.Right, InputType.Sound, InputType.Effect, InputType.Stop])
        {
            Sweets = [[-1500, -1000, -500, 500, 1000, 1500]],
            IsFree = true,
        },
    ];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        UpTheMountain.WantsToGoUp, UpTheMountain.LooksPlain, UpTheMountain.ListensToBlocks, UpTheMountain.IsOnTop,
        OnTop.LooksAtThePhoto, OnTop.Waits, OnTop.IsGlad, OnTop.WillTryAgain,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x7FB8D6), steps: 10, coding: [4, 5, 6, 7, 8]);
        var car = CableCar.Add(scene.Share.Node);
        Film(UpTheMountain.WantsToGoUp);
        scene.Stage<E1163_Stage_1>(BuildStations);
        scene.Stage<E1163_Cable>(StretchCable);
        scene.Stage<E1163_Lever>(stage => HangCar(stage, car));
        Film(UpTheMountain.LooksPlain);
        scene.Stage<E1163_Stage_2>(stage => PaintShop.Set(stage, car));
        foreach (var ride in s_rides)
            scene.Stage<E1163_Stage_3>(stage => ride.Build(stage, car));
        scene.Stage<E1163_Summit>(stage =>
        {
            Summit.AddTo(stage.Node);
            stage.car = car;
        });
        scene.Stage<PlavoExpPhotoStage>(stage =>
        {
            Summit.AddTo(stage.Node);
            stage.AddPhotoBooth(Cast.Bimo, E1163_SoundKey.kr_E1163_bi_03, E1163_SoundKey.Again, E1163_SoundKey.kr_E1163_bi_04, GlobalStringKeyDefine.PhotoFrameTextGoMountainByAerialLift);
            stage.leaveSoundKey = E1163_SoundKey.ShowEverybody;
            (stage.smileSeconds, stage.isHeardOut) = (1, true);
            stage.work = (car.Node, new(250, -250), 0.62f);
        });
        scene.Stage<E1163_Stage_4>(static stage =>
        {
            Summit.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.Lay(new(0, 150), faces: (["star-struck", "smiling-face", "tired-face"], new(0, -405)), height: 480);
        });

        void Film(Func<Storyboard> film) => scene.Stage<FilmStage>(stage =>
        {
            Backdrops.Mountainside.AddTo(stage.Node);
            (stage.films, stage.music) = ([film], E1163_SoundKey.BGM001);
        });
    }

    private static void BuildStations(E1163_Stage_1 stage)
    {
        stage.Node.Add<NextMark>();
        stage.building = CableSite.Add(stage.Node);
        (stage.hero, stage.sloth) = AddBuilders(stage.Node);
        var bench = Bench.Add(stage.Node, new(30, CableSite.Front - 60), new(620, 130), Colors.Wood);
        (stage.hi, stage.smile) = ("", E1163_SoundKey.AllTurns);
        Offer(CableParts.Wheel, CableParts.Lower, CableParts.WheelSize, E1163_SoundKey.kr_E1163_po_03, E1163_SoundKey.Turns);
        Offer(CableParts.Wheel, CableParts.Upper, CableParts.WheelSize, E1163_SoundKey.SecondWheel, E1163_SoundKey.BothWheels);
        Offer(CableParts.ElectricMotor, CableParts.Motor, CableParts.MotorHeight, E1163_SoundKey.kr_E1163_po_04, "");

        void Offer(Picture part, Vector2 at, float height, string question, string praise) =>
            stage.Offer(new(PartPlace.On(stage.building, "body", part, at + new Vector2(0, CableParts.SiteHeight / 2), height, order: 10), question, praise), bench, 0, (part, null));
    }

    private static void StretchCable(E1163_Cable stage)
    {
        CableSite.Add(stage.Node, hasWheels: true);
        stage.wheels = CableSite.AddWheels(stage.Node);
        (stage.vezez, stage.sloth) = AddBuilders(stage.Node);
        Vector3[] loop = [.. CableParts.Loop().Select(static place => new Vector3(CableSite.At(place), 0))];
        stage.traceInput = stage.Node.Trace(loop[0].AsVector2(), Route.Straight(loop[1..]), Colors.Orange, width: 40, PullRing.Look);
        stage.lineResult = stage.Node.Picture(CableParts.Cable, CableSite.At((CableParts.Upper + CableParts.Lower) / 2), order: 9).Node;
    }

    private static void HangCar(E1163_Lever stage, CableCar car)
    {
        const float Radius = CableParts.WheelSize / 2, Gap = 250;
        CableSite.Add(stage.Node, hasWheels: true, hasCable: true);
        stage.wheels = CableSite.AddWheels(stage.Node);
        (stage.vezez, stage.car) = (stage.Node.Figure(Cast.Vezez, new(-545, CableSite.Front), order: 30), car);
        var (left, right) = (CableSite.At(CableParts.Upper) - new Vector2(0, Radius), CableSite.At(CableParts.Lower) - new Vector2(0, Radius));
        stage.cable = Ropeway.Add(stage.Node, left, right, sag: 0, order: 9);
        (stage.cable.Leftmost, stage.cable.Rightmost, stage.cable.pace) = (left.X + Gap, right.X - Gap, 260);
        stage.cable.Rope.Enabled = false;

        var carrier = new Node("car to hang up", stage.Node) { LocalPosition = new(60, -190, 0) };
        carrier.Area(new(200, 260), new(0, -130));
        stage.cableCarDrag = carrier.Add<LoosePiece>();
        var place = new Node("place on the cable", stage.Node) { LocalPosition = new(stage.cable.At(0), 0) };
        place.Area(new(1100, 360), new(0, -60));
        stage.cableCarTrigger = place.Add<DropPlace>(static own => own.Spot = static _ => default);

        stage.waiting = [stage.Node.Figure(Guests.Get("monkey"), CableSite.At(new(-480, -38)), 0.5f, order: 7), stage.Node.Figure(SlothTrees.Sloth, new(405, -355), 0.6f, order: 7)];
        stage.leverRoot = new("lever", stage.Node) { LocalPosition = new(0, -440, 0) };
        stage.leverRoot.Picture(LeverDesk.Picture, default, order: 50);
        stage.leverButtons = LeverDesk.AddButtons(stage.leverRoot, order: 51);
        var canvas = UiNodes.Canvas("lever", order: 55, parent: stage.leverRoot);
        canvas.SortingLayer = SortingLayers.Object;
        stage.lever = canvas.Slider(Colors.Red, 0.5f).Place(new(0.5f), new(0, -440), new(520, 120));
        stage.clearButton = FilmButton.Add(stage.Node, Things.Button(Symbol.Check, Colors.Green, 240), new(575, -370), 240, E1163_SoundKey.c0262_01_waterpop, order: 60);
    }

    /// <summary>Vezez builds, and the sloth can't wait: it sits in the car already.</summary>
    private static (SkeletonRenderer Vezez, SkeletonRenderer Sloth) AddBuilders(Node stage)
    {
        const float Size = 0.45f;
        var car = stage.Ride(CableCar.Make(), new(592, CableSite.Front - 14), order: 29);
        car.Node.LocalScale = new(Size, Size, 1);
        return (stage.Figure(Cast.Vezez, new(-440, CableSite.Front), order: 30), car.Seat(SlothTrees.Sloth, 0));
    }
}
