namespace Tovana.Contents.Coding.C0462;

/// <summary>Carrots and peppers are ripe. A harvest machine goes along the row, from spring to autumn, and the farm gets it all.</summary>
public sealed class C0462Scene : CodingScene
{
    private const float GroundY = -50, BeltY = -215, BeltWidth = 2900, Home = -505, RowMiddle = 150, RowWidth = 840, MostApart = 290, MachineHeight = 300;
    private const int Bed = 5, Plants = 12, Machine = 14, BeltOrder = 20;

    /// <summary>The plants of each stage. Which letter is which kind changes from play to play.</summary>
    private static readonly Round[] s_rounds =
    [
        new("ab", Backdrops.Cornfield, C0462_SoundKey.NarStage1Start, C0462_SoundKey.C0462Stage1Clear),
        new("aab", Backdrops.Pasture, C0462_SoundKey.NarStage2Start, C0462_SoundKey.C0462Stage2Clear),
        new("bab", Backdrops.Meadow.In(Season.Spring), C0462_SoundKey.NarStage3Start, C0462_SoundKey.C0462Stage3Clear),
        new("abba", Backdrops.Orchard.In(Season.Autumn), C0462_SoundKey.NarStage4Start, C0462_SoundKey.C0462Stage4Clear),
        new("baaba", Backdrops.Cornfield.At(Daytime.Evening), C0462_SoundKey.NarStage5Start, C0462_SoundKey.C0462Stage5Clear),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFBE3B0));
        foreach (var round in s_rounds)
            scene.Stage<C0462PlayStage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                stage.Node.Picture(FieldPictures.Bed, new(0, GroundY - 80), FieldPictures.BedHeight, Bed);
                (stage.task, stage.clear, stage.help) = (round.Task, round.Clear, C0462_SoundKey.Answer);
                if (round == s_rounds[0])
                    (stage.opening, stage.showsHand, stage.showsAnswerInSlots) = (C0462_SoundKey.NarLectureIntroduce, true, true);
                stage.conveyorBelt = stage.Node.Belt(new(0, BeltY), BeltWidth, Colors.Green, BeltOrder);
                stage.successParticle = stage.Node.Effect(Particles.Stars);
                // As the first task names them.
                PlantKind[] kinds = [GardenPlants.Carrot, GardenPlants.Pepper];
                if (round != s_rounds[0])
                    kinds = [.. Game.Current.Random.Shuffle(kinds)];
                Fill(stage, [.. round.Plants.Select(letter => kinds[letter - 'a'])]);
                var machine = Harvester(stage.Node, new(Home, GroundY), MachineHeight);
                var driver = machine.Seat(Cast.Vezo);
                stage.pawnController = machine.Node.Add<C0462PawnController>(pawn => (pawn.machine, pawn.driver, pawn.cutter) =
                    (machine, driver, new("cutter", new Sprite(FieldPictures.Scissors)) { Place = new(0, -82) }));
            });
        scene.Stage<C0462LectureOutro>(static stage =>
        {
            Backdrops.FarmYard.At(Daytime.Evening).AddTo(stage.Node);
            Harvester(stage.Node, new(520, -330), 390);
            stage.driver = stage.Node.Figure(Cast.Vezo, new(170, -360), order: Plants);
            stage.guideObject = stage.Node.Figure(Cast.Vovev, new(-420, -380), 1.15f, order: Plants);
            foreach (var (i, at) in Arrange.Rows(8, 2, new(74, 60)).Index())
                stage.Node.Picture((i % 3 == 1 ? GardenPlants.Pepper : GardenPlants.Carrot).Crop(), at + new Vector2(-120, -225), 110, order: Plants + 1);
            stage.Node.Picture(Things.Cart(Colors.Green, Depth.Front), new(-120, -310), 220, order: Plants + 2);
        });
    }

    private static void Fill(C0462PlayStage stage, PlantKind[] kinds)
    {
        var places = Arrange.Row(kinds.Length, MathF.Min(MostApart, RowWidth / (kinds.Length - 1)));
        stage.targetObjects = [.. kinds.Zip(places, (kind, at) =>
        {
            var node = new Node(kind.Name, stage.Node) { LocalPosition = new(at.X + RowMiddle, GroundY, 0) };
            var plant = node.Plant(kind, default, size: 0.72f, order: Plants);
            return node.Add<C0462TargetObject>(target => target.plant = plant);
        })];
        stage.answer = [.. stage.targetObjects.Select(static target => (ScriptStep)target.Arm)];
        stage.AddSlots(kinds.Length, new(EActiveArm.Digger, FieldPictures.Shovel, Colors.Yellow), new(EActiveArm.Cutter, Pictures.Get("scissors"), Colors.Red));
        stage.AddHint();
    }

    private static SkeletonRenderer Harvester(Node parent, Vector2 at, float height) => parent.Figure(Vehicles.Get("excavator"), at, height: height, order: Machine);

    private sealed record Round(string Plants, Backdrop Place, string Task, string Clear);
}
