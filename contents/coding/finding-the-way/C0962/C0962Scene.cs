namespace Tovana.Contents.Coding.C0962;

/// <summary>A garage: the child paints Vezo's car, and then he drives it on a road without an end.</summary>
public sealed class C0962Scene : PaintAndCodeScene
{
    private const float CarSize = 1.42f;

    private static readonly Vector2 s_stand = new(0, -268);

    private static readonly (ESpeedStep Step, string Picture)[] s_speeds = [(ESpeedStep.x2, "rabbit"), (ESpeedStep.x3, "rocket"), (ESpeedStep.x1, "turtle")];

    private static readonly EWheelType[] s_wheels = [EWheelType.Dump, EWheelType.Rock, EWheelType.Star, EWheelType.Tank, EWheelType.Float, EWheelType.Basic];

    private static readonly ECarType[] s_cars = [ECarType.Suv, ECarType.Delorean, ECarType.Truck, ECarType.Bus, ECarType.Motorcycle, ECarType.Sedan];

    protected override void Build()
    {
        var scene = Begin<PlavoCodingPaint_Entry>();
        scene.Stage<C0962IntroStage>(static stage =>
        {
            Garage(stage.Node);
            stage.mechanic = stage.Node.Figure(Cast.Zoder, new(560, -214), 1.2f, order: 6);
            stage.car = C0962CarObject.Add(stage.Node, new(), s_stand, CarSize, order: 10, Cast.Vezo);
        });
        scene.Stage<C0962PlayStage>(stage =>
        {
            var info = new C0962CarShareInfo();
            AddPhases<C0962PaintBrushController, C0962RoadPhase>(stage, paint => AddGarage(paint, info), phase => stage.carManager = phase.carManager = C0962Road.Add(phase.Node, info));
            stage.AddProgram(
                5,
                BlockKind.Choice(ECodingActionType.Car, Colors.Orange, [.. s_cars.Select(static car => ((Enum)car, Icon(car)))]),
                BlockKind.Choice(ECodingActionType.Wheel, Colors.Blue, [.. s_wheels.Select(static wheel => ((Enum)wheel, C0962Wheels.LookOf(wheel)))]),
                BlockKind.Choice(ECodingActionType.Speed, Colors.Green, [.. s_speeds.Select(static speed => ((Enum)speed.Step, Pictures.Get(speed.Picture)))]));
            stage.answer = [stage.Step(ECodingActionType.Wheel, EWheelType.Float), stage.Step(ECodingActionType.Car, ECarType.Bus), stage.Step(ECodingActionType.Speed, ESpeedStep.x3)];
        });
        scene.Stage<AdmiredPhotoStage>(static stage =>
        {
            Garage(stage.Node);
            stage.photo = FramedPhoto.Add(stage.Node, new(110, 40), order: 300);
            stage.friend = Onlooker(stage.Node, Cast.Zoder, 1.25f, feet: 60, order: 320);
            stage.cheer = C0962_SoundKey.C0962GuideClap;
            (stage.praise, stage.tick, stage.goodbye) = (C0962_SoundKey.NarLectureOutro1St, C0962_SoundKey.NarTapTick, C0962_SoundKey.NarGoodbye);
        });
    }

    /// <summary>The car on its stand, pots below it, and patterns beside it.</summary>
    private static void AddGarage(C0962PaintBrushController paint, C0962CarShareInfo info)
    {
        Garage(paint.Node);
        paint.mechanic = paint.Node.Figure(Cast.Zoder, new(-600, -206), 1.05f, order: 6);
        paint.car = C0962CarObject.Add(paint.Node, info, s_stand, CarSize, order: 10, Cast.Vezo);
        paint.highlight = paint.car.Node.Picture(Pictures.Get("star"), default, order: 18);
        paint.activeBrush = paint.Node.Picture(Picture.Draw("ring", 150, 150, static p => p.Stroke(Shape.Circle(66), Colors.Orange, 12)), default, order: 31);
        paint.Node.Picture(Bench, new(0, -488), Bench.Size.Y, order: 28);
        foreach (var (at, brush) in Arrange.Row(C0962Brushes.Colored.Count(), 130).Zip(C0962Brushes.Colored))
            paint.brushes[brush] = Brush(paint.Node, brush, new(at.X, -404), 116);
        paint.Node.Picture(Board, new(630, 52), Board.Size.Y, order: 28);
        foreach (var (i, brush) in C0962Brushes.Patterned.Index())
            paint.brushes[brush] = Brush(paint.Node, brush, new(630, 250 - (i * 132)), 116);
    }

    private static ClickableObject Brush(Node parent, EBrush brush, Vector2 at, float size)
    {
        var node = parent.Picture(C0962Brushes.ToPicture(brush), at, size, order: 30).Node;
        node.Area(new(size));
        return node.Add<ClickableObject>();
    }

    private static Picture Icon(ECarType type) => Picture.Draw($"icon of {type}", 720, 620, p => p.At(0, -190, p =>
    {
        var car = C0962Cars.Get(type);
        foreach (var (part, shape) in car.Parts)
            C0962Brushes.Fill(p, shape, part == EPartsType.Body ? EBrush.ColorBlue : part is EPartsType.FrontDoor or EPartsType.BackDoor ? EBrush.ColorYellow : EBrush.ColorGrey);
        car.Details(p);
        foreach (var axle in new[] { car.Axles.Back, car.Axles.Front })
            p.Draw(C0962Wheels.LookOf(EWheelType.Basic), Rect.Around(new(axle, C0962CarShape.WheelRadius), C0962Wheels.LookOf(EWheelType.Basic).Size));
    }));

    private static void Garage(Node parent)
    {
        Backdrops.EmptyRoom.AddTo(parent);
        foreach (var (i, thing) in new[] { "toolbox", "wrench", "oil drum", "hammer", "screwdriver", "gear" }.Index())
            parent.Picture(Pictures.Get(thing), new(-540 + (i * 190), 304), 130, order: 2);
        parent.Picture(Stand, new(0, -266), Stand.Size.Y, order: 5);
    }

    /// <summary>A round plate in the floor, on which cars are turned.</summary>
    private static Picture Stand { get; } = Picture.Draw("turning plate", 1180, 160, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -12), new(1160, 124))), Color.Rgb(0x6D6880));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 4), new(1160, 124))), Color.Rgb(0xB4B0C4));
        p.Stroke(Shape.Ellipse(Rect.Around(new(0, 4), new(1060, 96))), Colors.Yellow, 10);
    });

    private static Picture Board { get; } = Picture.Draw("pattern board", 180, 580, static p => p.Board(Color.Rgb(0xC98F5C), 28, new(-78, -272), new(78, -272), new(78, 272), new(-78, 272)));

    private static Picture Bench { get; } = Picture.Draw("work bench", 1480, 120, static p => p.Board(Color.Rgb(0xC98F5C), 24, new(-735, -54), new(735, -54), new(735, 54), new(-735, 54)));
}
