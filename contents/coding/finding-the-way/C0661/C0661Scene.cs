namespace Tovana.Contents.Coding.C0661;

/// <summary>Roads are missing everywhere. The child plans them, a paver builds them, and then the bus can come.</summary>
public sealed class C0661Scene : PathScene
{
    private const float PaverHeight = 104, VanHeight = 72, FilmRoadY = 130, FilmRoadHeight = 300;

    private static Round[] Rounds =>
    [
        new(Grounds.Lawn.In(Season.Spring), new("→↑→"), "grandmother", VansFromAbove.Get(Colors.Yellow, VanRoof.Hatches), ["cat", "dog"], ["house with garden", "deciduous tree"], "tulip", C0661_SoundKey.NarLectureIntroduce1St, C0661_SoundKey.GuideStage1Clear),
        new(Grounds.Snow, new("→→↓→"), "wolf", VansFromAbove.Get(Color.Rgb(0xF4F1EC), VanRoof.Cross), ["reindeer", "arctic fox"], ["evergreen tree", "snowman"], "rock", C0661_SoundKey.Ambulance, C0661_SoundKey.GuideStage2Clear),
        new(Grounds.Meadow, new("→↓↓→→", Sides.Left | Sides.Up), "pig", VansFromAbove.Get(Colors.Green, VanRoof.Apples), ["cow", "chicken"], ["deciduous tree", "tractor"], "sunflower", C0661_SoundKey.Apples, C0661_SoundKey.GuideStage3Clear),
        new(Grounds.Lawn.In(Season.Autumn), new("→↑→↑→→", Sides.Left | Sides.Down), "boy", VansFromAbove.Get(Colors.Red, VanRoof.Ladder), ["rabbit", "spotted dog"], ["school", "deciduous tree"], "mushroom", C0661_SoundKey.FireEngine, C0661_SoundKey.GuideStage4Clear),
        new(Grounds.Sand, new("→→→↓↓→", Sides.Left | Sides.Up, Sides.Right | Sides.Down), "girl", VansFromAbove.Get(Colors.Pink, VanRoof.IceCream), ["turtle", "duck"], ["palm tree", "beach with umbrella"], "spiral shell", C0661_SoundKey.IceCream, C0661_SoundKey.NarLectureClear1St),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE08A));
        scene.Stage<C0661LectureIntro>(static stage =>
        {
            Grounds.Lawn.In(Season.Spring).AddTo(stage.Node);
            stage.Node.Picture(RoadPictures.Rough, new(0, FilmRoadY), FilmRoadHeight);
            stage.flatGround = SideFill.Add(stage.Node, RoadPictures.Strip(Paving.Unpaved), new(0, FilmRoadY), FilmRoadHeight, order: 1);
            stage.road = SideFill.Add(stage.Node, RoadPictures.Strip(Paving.Asphalt), new(0, FilmRoadY), FilmRoadHeight, order: 2);
            stage.grader = stage.Node.Picture(MachinesFromAbove.Grader, new(0, FilmRoadY), 250, order: 10).Node;
            stage.asphaltFinisher = stage.Node.Picture(MachinesFromAbove.Paver, new(0, FilmRoadY), 250, order: 10).Node;
            foreach (var (name, x, y, height) in new[] { ("house with garden", -250f, 390f, 260f), ("deciduous tree", -620, 400, 250), ("deciduous tree", 130, 400, 230), ("construction", 420, 350, 130), ("deciduous tree", 820, -90, 260), ("house with garden", 560, -170, 300), ("construction", 130, -130, 130), ("deciduous tree", -840, -160, 260), ("tulip", 250, -370, 100), ("tulip", 340, -410, 100) })
                stage.Node.Picture(Pictures.Get(name), new(x, y), height);
            stage.guide = Builder(stage.Node, new(-440, -500));
        });
        foreach (var round in Rounds)
            scene.Stage<C0661PlayStage>(stage =>
            {
                round.Ground.AddTo(stage.Node);
                stage.Road(round.Way, Paving.Unpaved, old: Paving.Asphalt);
                stage.Watchers([.. round.Watchers.Select(Animals.Get)]);
                stage.Around([.. round.Large.Select(static name => (Pictures.Get(name), 230f))]);
                stage.Around((Pictures.Get("construction"), 100), (Pictures.Get(round.Small), 80));
                stage.Pawn<C0661PawnController>(MachinesFromAbove.Paver, PaverHeight);
                stage.pawn.moving = C0661_SoundKey.PawnWalk1St;
                stage.vehicles = [.. new[] { round.Vehicle, VehiclesFromAbove.Car(Colors.Blue) }.Select(vehicle => stage.Node.Picture(vehicle, default, VanHeight, order: 29).Node)];
                foreach (var (i, vehicle) in stage.vehicles.Index())
                    stage.pawn.Take(vehicle, (i + 1) * -C0661PlayStage.Apart);
                stage.Goal(Guests.Get(round.Waits), height: 165, isBeside: true);
                stage.Guide(Cast.Rudov);
                stage.guide!.figure.Wear(Things.HardHat());
                (stage.task, stage.clear) = (round.Task, round.Clear);
            });
        scene.Stage<C0661LectureOutro>(static stage =>
        {
            Backdrops.Road.AddTo(stage.Node);
            stage.vehicleControllers =
            [
                .. Lane(stage.Node, -292, 380, 5, ("fire engine", "boy", C0661_SoundKey.Siren), ("taxi", "pig", C0661_SoundKey.CarHorn)),
                .. Lane(stage.Node, -398, 460, 15, ("bus", "grandmother", C0661_SoundKey.CarHorn), ("ambulance", "wolf", C0661_SoundKey.Siren)),
            ];
            stage.guide = Builder(stage.Node, new(-500, -520));
        });
    }

    private static SkeletonRenderer Builder(Node stage, Vector2 at)
    {
        var builder = stage.Figure(Cast.Rudov, at, 1.2f, order: 600);
        builder.Wear(Things.HardHat());
        return builder;
    }

    /// <summary>Each one follows the one before it, and the first one the last.</summary>
    private static C0661OutroVehicleController[] Lane(Node stage, float y, float speed, int order, params (string Vehicle, string Driver, string Sound)[] traffic)
    {
        C0661OutroVehicleController[] lane = [.. traffic.Select((one, i) =>
        {
            var figure = stage.Figure(Vehicles.Get(one.Vehicle), new(250 - (i * 900), y), 0.62f, order);
            figure.Seat(Guests.Get(one.Driver)).State.Set(0, "greeting", loop: true);
            return figure.Node.Add<C0661OutroVehicleController>(own => (own.figure, own.speed, own.worldEnterSoundKey) = (figure, speed, one.Sound));
        })];
        foreach (var (i, vehicle) in lane.Index())
            vehicle.sameGroupOtherVehicle = lane[(i + lane.Length - 1) % lane.Length];
        return lane;
    }

    private sealed record Round(Backdrop Ground, Way Way, string Waits, Picture Vehicle, string[] Watchers, string[] Large, string Small, string Task, string Clear);
}
