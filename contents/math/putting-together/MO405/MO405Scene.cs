/*
 * Builds the lecture's stages: the film, then one MO405_Stage for each row of s_rounds. A row
 * names the kind that lives in the pen and lists the groups outside it; the number on the board is
 * the sum of the groups of that kind. Mix decides where the groups stand, and AddPen layers the
 * pen around them and makes the place where they are dropped. The stage later reads the order of
 * the sum from the order of its animals array, so Mix must keep that order.
 */
namespace Tovana.Contents.Math.MO405;

/// <summary>Seven pens on a farm, and the animals that have run out of them.</summary>
public sealed class MO405Scene : Lecture
{
    private const string Film = "MO405_MOV0";
    private const float PenY = -62, GroupsApart = 352, GroupsY = -372;

    private static readonly Color s_spring = Color.Rgb(0x8CCB62), s_summer = Color.Rgb(0x77BE58), s_autumn = Color.Rgb(0xB9C25A);

    /// <summary>Those who live here are in the order of their sum.</summary>
    private static readonly (Backdrop Where, Color Grass, Color Fence, AnimalType Type, (AnimalType Type, int Count)[] Groups, string Task, string Both, string Sum)[] s_rounds =
    [
        (Backdrops.FarmYard, s_summer, Colors.Wood, AnimalType.Cow,
            [(AnimalType.Cow, 1), (AnimalType.Cow, 1)],
            MO405_SoundKey.stage_start_nar, MO405_SoundKey.stage_clear_nar_1, MO405_SoundKey.stage_clear_nar2_1),
        (Backdrops.Meadow.In(Season.Spring), s_spring, Colors.Blue, AnimalType.Cow,
            [(AnimalType.Cow, 1), (AnimalType.Cow, 1), (AnimalType.BabyChicken, 2), (AnimalType.BabyChicken, 2)],
            MO405_SoundKey.Cows, MO405_SoundKey.stage_clear_nar_1, MO405_SoundKey.stage_clear_nar2_1),
        (Backdrops.Orchard.In(Season.Spring), s_spring, Colors.Red, AnimalType.Chicken,
            [(AnimalType.Pig, 3), (AnimalType.Chicken, 1), (AnimalType.Chicken, 2), (AnimalType.Pig, 3)],
            MO405_SoundKey.Chickens, MO405_SoundKey.stage_clear_nar_2, MO405_SoundKey.stage_clear_nar2_2),
        (Backdrops.Mountainside, s_spring, Colors.Purple, AnimalType.Sheep,
            [(AnimalType.Sheep, 2), (AnimalType.Rabbit, 2), (AnimalType.Rabbit, 1), (AnimalType.Sheep, 2)],
            MO405_SoundKey.Sheep, MO405_SoundKey.stage_clear_nar_3, MO405_SoundKey.stage_clear_nar2_3),
        (Backdrops.Orchard.In(Season.Autumn), s_autumn, Colors.Brown, AnimalType.Pig,
            [(AnimalType.Pig, 1), (AnimalType.Chicken, 3), (AnimalType.Chicken, 3), (AnimalType.Pig, 2)],
            MO405_SoundKey.Pigs, MO405_SoundKey.stage_clear_nar_4, MO405_SoundKey.stage_clear_nar2_2),
        (Backdrops.Park, s_summer, Colors.Green, AnimalType.Duck,
            [(AnimalType.Dog, 2), (AnimalType.Duck, 1), (AnimalType.Duck, 3), (AnimalType.Dog, 2)],
            MO405_SoundKey.Ducks, MO405_SoundKey.stage_clear_nar_5, MO405_SoundKey.stage_clear_nar2_4),
        (Backdrops.Meadow.In(Season.Autumn), s_autumn, Colors.Orange, AnimalType.Dog,
            [(AnimalType.Dog, 2), (AnimalType.Rabbit, 2), (AnimalType.Dog, 2), (AnimalType.Rabbit, 2)],
            MO405_SoundKey.Dogs, MO405_SoundKey.stage_clear_nar_6, MO405_SoundKey.stage_clear_nar2_3),
    ];

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Film] = OpenGate.Opens };

    /// <summary>
    /// These are the sizes of single groups, which the stage says aloud as each one moves in. A sum
    /// on the board can be larger, as with 1 and 3 ducks.
    /// </summary>
    public override IEnumerable<int> Numbers => [1, 2, 3];

    protected override void Build()
    {
        var scene = new LectureScene<FilmFirstEntry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD5EDB4));
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Film));
        // Each pass has its own i and round, so the callback keeps the row it was made for.
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MO405_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                var hill = Hill(round.Grass);
                // Half the height is added so that the lower edge of the hill lies at -540: with a
                // height of 620 the middle is at -230.
                stage.Node.Picture(hill, new(0, -540 + (hill.Size.Y / 2)), order: 1);
                (stage.showsHow, stage.type, stage.task, stage.groups, stage.sum) = (i == 0, round.Type, round.Task, round.Both, round.Sum);
                stage.bimo = stage.Node.Figure(Cast.Bimo, new(-590, -120), 0.95f, order: 5);
                // Needs stage.type, which is set above, because the board draws that animal. Only
                // the kind that lives here is counted: 1 and 3 ducks give 4, and the dogs beside
                // them add nothing.
                AddPen(stage, round.Fence, round.Groups.Where(group => group.Type == round.Type).Sum(static group => group.Count));
                // The array runs along the row of places. In the first round the stage shows the
                // way with animals[0] and then asks for animals[1], so that row holds just two
                // groups, both of cows.
                stage.animals = [.. Mix(round.Groups, round.Type).Zip(Arrange.Row(round.Groups.Length, GroupsApart), (group, at) =>
                    MO405_Animal.Add(stage.Node, group.Type, group.Count, at + new Vector2(0, GroupsY), order: 20))];
                stage.dust = stage.Node.Effect(Particles.Puff, "fx_dust_box");
                stage.dust.Node.LocalScale = new(0.45f, 0.45f, 1);
                stage.clear = stage.Node.Effect(Particles.Clear, "fx_stage_clear");
            });
    }

    /// <summary>They stand elsewhere in every play, but those who live here are counted in the order of their sum.</summary>
    private static IEnumerable<(AnimalType Type, int Count)> Mix((AnimalType Type, int Count)[] groups, AnimalType living)
    {
        // Holds the groups of the living kind in the order of the row, which is the order of the
        // spoken sum.
        var own = new Queue<(AnimalType, int)>(groups.Where(group => group.Type == living));
        // The shuffle settles which places belong to the living kind, and the queue settles which
        // of its groups stands there. If pigs come out as 2, then 1, the first place still gets 1
        // and the second gets 2. There are as many such places as queued groups, so the queue
        // cannot run out. The result is a finished list, because a second pass over a lazy one
        // would find the queue empty.
        return [.. groups.ExShuffle().Select(group => group.Type == living ? own.Dequeue() : group)];
    }

    private static void AddPen(MO405_Stage stage, Color fence, int count)
    {
        var pen = new Node("Cage", stage.Node) { LocalPosition = new(0, PenY, 0) };
        // The groups are drawn from order 20 up to 25, so they stand before the back fence at 10
        // and behind the front fence at 30. The arch at 9 is behind them all.
        foreach (var (picture, order) in new[] { (Pen.Arch(fence), 9), (Things.Pen(fence, depth: Depth.Back), 10), (Things.Pen(fence, depth: Depth.Front), 30) })
            pen.Picture(picture, default, order: order);
        pen.Area(new(Pen.Width, 360), new(0, 60));
        // Room is 2 because every round has two groups of the living kind; the stage asks IsFree
        // to tell the first arrival from the last. Spot stays null, and MoveIn works out where a
        // group stands.
        stage.cage = pen.Add<DropPlace>(static place => (place.Room, place.Spot) = (2, null));
        // Animal and number hang on one node, so the stage can pulse or point at the board as a
        // whole.
        stage.numberBoard = new Node("board", pen) { LocalPosition = new(Pen.Board, 0) };
        stage.type.Draw(stage.numberBoard, new(-100, -56), new(150, 118), order: 12);
        stage.numberBoard.Words($"{count}", new(110, 4), 128, fence.Darker(0.35f), order: 12);
    }

    /// <summary>A hill as wide as the picture, on which all stand.</summary>
    private static Picture Hill(Color grass) => Picture.Draw($"hill of a farm {grass}", 2400, 620, p =>
    {
        var hill = Shape.Draw(static o => o.Move(-1200, -310).Line(-1200, 150).Curve(-600, 320, 600, 320, 1200, 150).Line(1200, -310).Close());
        p.Fill(hill, grass.Lighter(0.25f));
        // Moved down by 14, so that a strip of the lighter shape beneath stays visible as a bright
        // upper edge.
        p.Fill(hill.Move(0, -14), grass);
        for (var i = 0; i < 26; i++)
        {
            // Scatters the blades of grass without chance, so the hill looks the same each time. x
            // runs evenly from -1150 to 1150, while y jumps within a band of 420: for i = 3, 471 %
            // 420 is 51, which gives -229.
            var (x, y) = (-1150 + (i * 92), -280 + (i * 157 % 420));
            p.Stroke(Shape.Draw(o => o.Move(x - 12, y + 18).Line(x, y).Line(x + 3, y + 24)), grass.Darker(0.12f), 6);
        }
    });
}
