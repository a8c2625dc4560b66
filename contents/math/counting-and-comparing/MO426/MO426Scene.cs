namespace Tovana.Contents.Math.MO426;

/// <summary>Six vehicles come to the repair shop. Each has some of the things that it needs; the child finds the box with the rest.</summary>
public sealed class MO426Scene : Lecture
{
    private const float BoxesApart = 420, BoxWidth = 390, BoxHeight = 190, ThingHeight = 100, BenchY = -415;

    private static readonly Round[] s_rounds =
    [
        new("ambulance", Cast.Bimo, "police-car-light", 1, 1, -280, [2, 1, 3], Backdrops.FarmYard, MO426_SoundKey.kr_mo426_na2_01, MO426_SoundKey.kr_mo423_na2_01, MO426_SoundKey.mn618_ambulance_1),
        new("truck", Cast.Rudov, "wheel", 2, 1, -230, [1, 3, 2], Backdrops.ConstructionSite, MO426_SoundKey.kr_mo426_na2_02, MO426_SoundKey.kr_mo422_na2_04, MO426_SoundKey.mo651_10_truck_02),
        new("fire engine", Cast.Vezez, "bell", 2, 2, -230, [3, 1, 2], Backdrops.CarPark, MO426_SoundKey.kr_mo426_na2_03, MO426_SoundKey.kr_mo502_na2_21, MO426_SoundKey.ld414_forklift_01),
        new("wagon", Cast.Vezo, "triangular-flag", 1, 3, -245, [2, 3, 1], Backdrops.RailwayStation, MO426_SoundKey.kr_mo426_na2_04, MO426_SoundKey.kr_mo415_na_04_02, MO426_SoundKey.c0662_mixer_1),
        new("bus", Cast.Dozo, "balloon", 4, 1, -250, [1, 2, 3], Backdrops.AmusementPark, MO426_SoundKey.kr_mo426_na2_05, MO426_SoundKey.kr_mo420_na_05, MO426_SoundKey.mo651_12_bus),
        new("airplane", Cast.Zerodavi, "star", 3, 2, -160, [3, 2, 1], Backdrops.Sky, MO426_SoundKey.kr_mo426_na2_06, MO426_SoundKey.kr_mo415_na_08_02, MO426_SoundKey.mn619_carpass_2),
    ];

    public override IEnumerable<string> Sums => s_rounds.SelectMany(Tries).Distinct();

    protected override void Build()
    {
        var scene = GameScene.Begin(Code, Color.Rgb(0xFFE3B8));
        foreach (var round in s_rounds)
            scene.Stage<RepairStage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.task, stage.result, stage.leaving) = (round.Task, round.Result, round.Leaving);
                Come(stage, round);
                stage.bubbleRoot = Wish(stage.Node, round);
                stage.selectRoot = new Node("bench", stage.Node) { LocalPosition = new(0, BenchY, 0) };
                stage.dragObject = [.. round.Boxes.Zip(Arrange.Row(round.Boxes.Length, BoxesApart).ExShuffle(), (count, at) => Box(stage.selectRoot, round.Thing, count, at))];
                (stage.correctIndex, stage.sums) = (Array.IndexOf(round.Boxes, round.Missing), Tries(round));
            });
    }

    /// <summary>What each box makes with the things that are there.</summary>
    private static string[] Tries(Round round) => RepairStage.Tries(round.Has, round.Has + round.Missing, round.Boxes);

    private static void Come(RepairStage stage, Round round)
    {
        const float Size = 1.1f;
        stage.carAnim = stage.Node.Figure(Vehicles.Get(round.Vehicle), new(-220, round.Ground), Size, order: 10);
        // Where lights are counted, its own one would be one too many.
        if (round.Thing == "police-car-light")
            stage.carAnim.Skeleton.FindSlot("lamp")?.Attachment = null;
        stage.driver = stage.carAnim.Seat(round.Driver);
        var (car, bounds) = (stage.carAnim.Node, stage.carAnim.Data!.Bounds);
        stage.smogEffect = car.Effect(Particles.Smoke, at: new(bounds.Left * Size, 60));
        var place = new Node("vehicle", car) { LocalPosition = new(bounds.Center * Size, 0) };
        place.Add<BoxCollider>(area => (area.Size, area.IsTrigger) = ((bounds.Size * Size) + new Vector2(60, 160), true));
        stage.resultTrigger = place.Add<DropPlace>();

        var whole = round.Has + round.Missing;
        var roof = stage.carAnim.Skeleton.PlaceOf(stage.carAnim.Data.FindBone("hand")).Translation * Size;
        // A truck carries things in its bed, all others on the roof.
        var lift = round.Vehicle == "truck" ? -0.2f : 0.45f;
        Vector2 Place(int i) => roof + (new Vector2((i - ((whole - 1) / 2f)) * 1.05f, lift) * ThingHeight);
        Node Things(string name, int from, int count, int order, Color color)
        {
            var middle = (Place(from) + Place(from + count - 1)) / 2;
            var root = new Node(name, car) { LocalPosition = new(middle, 0) };
            for (var i = from; i < from + count; i++)
                root.Picture(Pictures.Get(round.Thing), Place(i) - middle, ThingHeight, order).Color = color;
            return root;
        }
        Things("missing", round.Has, round.Missing, 11, new Color(0.2f, 0.2f, 0.35f, 0.35f));
        stage.impactImg = Things("blink", round.Has, round.Missing, 12, Color.White.WithAlpha(0.6f));
        stage.resultImgRoot_1 = Things("there", 0, round.Has, 13, Color.White);
        stage.resultImgRoot_2 = Things("brought", round.Has, round.Missing, 13, Color.White);
    }

    /// <summary>The number of things that the vehicle needs, beside one of them.</summary>
    private static Node Wish(Node stage, Round round)
    {
        var bubble = new Node("bubble", stage) { LocalPosition = new(515, 190, 0) };
        var speech = Things.SpeechBubble(380, 240);
        bubble.Picture(speech, Vector2.Zero, order: 30);
        bubble.Words($"{round.Has + round.Missing}", new(-80, 4), 170, Colors.Ink, order: 31);
        bubble.Picture(Pictures.Get(round.Thing), new(75, 4), 130, order: 31);
        return bubble;
    }

    private static LoosePiece Box(Node bench, string thing, int count, Vector2 at)
    {
        var box = bench.Picture(Things.Card("", Color.Rgb(0xFFF7E6), BoxWidth, BoxHeight), at, BoxHeight, order: 40).Node;
        box.Name = $"box {count}";
        for (var i = 0; i < count; i++)
            box.Picture(Pictures.Get(thing), new((i - ((count - 1) / 2f)) * 105, 0), ThingHeight, order: 41);
        return box.Add<LoosePiece>();
    }

    /// <summary>A vehicle, what it has of the things that it needs, and how many things lie in the boxes.</summary>
    private sealed record Round(string Vehicle, SkeletonData Driver, string Thing, int Has, int Missing, float Ground, int[] Boxes, Backdrop Where, string Task, string Result, string Leaving);
}
