/*
 * Builds a lecture with one stage for each Prize. Build puts the backdrop, Dozo, the machine, two
 * capsules and the buttons into a world node and hands them to an MO440_Stage, which plays the
 * round. The positions given here are where things come to rest: the stage moves some of them away
 * in OnCreate and brings them back in Run.
 */
namespace Tovana.Contents.Math.MO440;

/// <summary>A machine with capsules. In each pair is something to wear and something to hold.</summary>
public class MO440Scene : Lecture
{
    private const float DozoX = -520, MachineX = -90, MachineHeight = 620, CapsuleAboveFloor = 200, CapsuleHeight = 430, ThingSize = 86, ButtonsY = -410, ButtonsApart = 260, FloorY = -295, PlatformY = -350;

    /// <summary>
    /// Taken in turn by the number of the stage, so with three lines the fourth stage has the first
    /// one again.
    /// </summary>
    private static readonly string[] s_proud = [MO440_SoundKey.kr_m_py_46_03, MO440_SoundKey.HowDoILook, MO440_SoundKey.AllForMe];

    /// <summary>
    /// Virtual, so that a derived lecture can bring other prizes to the same Build. Hats + Toys has
    /// to be among the Numbers, or the stage finds no right button: the beach has 1 + 2 = 3 among
    /// 2, 3 and 4.
    /// </summary>
    protected virtual IReadOnlyList<Prize> Prizes =>
    [
        new(Backdrops.Castle, "crown", 1, "balloon", 1, [1, 2, 3], Colors.Purple, MO440_SoundKey.kr_m_na_02_03_01),
        new(Backdrops.AmusementPark, "top-hat", 1, "lollipop", 1, [3, 1, 2], Colors.Red, MO440_SoundKey.kr_m_na_02_03_01),
        new(Backdrops.Beach, "billed-cap", 1, "soft-ice-cream", 2, [2, 3, 4], Colors.Blue, MO440_SoundKey.kr_m_na_41_01),
        new(Backdrops.Park.In(Season.Spring), "womans-hat", 2, "tulip", 1, [3, 4, 2], Colors.Green, MO440_SoundKey.kr_m_na_03_05_01),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF9C5D8));
        foreach (var (i, prize) in Prizes.Index())
            scene.Stage<MO440_Stage>(stage =>
            {
                var world = stage.world = new Node("world", stage.Node);
                prize.Where.AddTo(world);
                // The sky lies 1080 above the scene, and the first stage starts with the world
                // lowered by just as much, so the sky fills the view until the world comes up. The
                // two distances have to stay equal.
                if (i == 0)
                    Backdrops.Sky.AddTo(new Node("sky", world) { LocalPosition = new(0, 1080, 0) });
                (stage.task, stage.sum, stage.proud) = (i == 0 ? MO440_SoundKey.kr_m_na_215_03_01 : MO440_SoundKey.Again[i % MO440_SoundKey.Again.Count], prize.Sum, s_proud[i % s_proud.Length]);
                (stage.answer, stage.askedSum, stage.hat, stage.toy) = (prize.Hats + prize.Toys, $"{prize.Hats} + {prize.Toys} = ?", Pictures.Get(prize.Hat), Pictures.Get(prize.Toy));
                // A strap below the chin would lift the helmet off the head.
                stage.worn = prize.Hat == "rescue-workers-helmet" ? stage.hat.Part(new(0, 0.42f, 1, 0.58f)) : stage.hat;
                // Nobody stands on the yellow line.
                var floor = prize.Where == Backdrops.RailwayStation ? PlatformY : FloorY;
                stage.dozo = world.Figure(Cast.Dozo, new(DozoX, floor), 1.1f, order: 10);
                (stage.machine, stage.knob) = Machine(world, prize.Color, floor);
                (stage.leftCapsule, stage.leftItem) = Capsule(world, stage.hat, prize.Hats, new(280, floor), Colors.Yellow);
                (stage.rightCapsule, stage.rightItem) = Capsule(world, stage.toy, prize.Toys, new(560, floor), Colors.Pink);
                // Shuffled, so the order in the prize doesn't tell where the answer is. The inner
                // i is the place in the row, not the stage: 0, 1 and 2 give x = -290, -30 and 230.
                // The row is centred on -30 only with three numbers.
                stage.buttons = [.. prize.Numbers.ExShuffle().Select((number, i) => Button(world, number, new(-30 + ((i - 1) * ButtonsApart), ButtonsY)))];
            });
    }

    private static (Node Machine, Node Knob) Machine(Node world, Color color, float floor)
    {
        var picture = Things.CapsuleMachine(color);
        // Turns the picture's own measures into the height of 620. The knob's place and height are
        // multiplied by it too, so the knob stays on its spot if MachineHeight changes; as a child
        // of the machine it also shakes with it.
        var size = MachineHeight / picture.Size.Y;
        var machine = world.Picture(picture, new(MachineX, floor + 300), MachineHeight, order: 8).Node;
        return (machine, machine.Picture(Things.CapsuleKnob(), Things.CapsuleKnobAt * size, Things.CapsuleKnob().Size.Y * size, order: 9).Node);
    }

    private static (Node Capsule, Node Things) Capsule(Node world, Picture thing, int count, Vector2 floor, Color color)
    {
        var capsule = new Node("capsule", world) { LocalPosition = new(floor.X, floor.Y + CapsuleAboveFloor, 0) };
        capsule.Picture(Things.Capsule(color, depth: Depth.Back), default, CapsuleHeight, order: 20);
        capsule.Picture(Things.Capsule(color, depth: Depth.Front), default, CapsuleHeight, order: 28);
        // The things have a node of their own, so that the stage can take them out and let them
        // fly while the capsule fades.
        var things = new Node("things", capsule) { LocalPosition = new(0, 34, 0) };
        // One or two things are drawn larger, at 107.5 instead of 86. The step between them is 2
        // percent more than their size, 109.65 for the larger ones, which keeps neighbours from
        // touching.
        var size = count > 2 ? ThingSize : ThingSize * 1.25f;
        foreach (var at in Arrange.Rows(count, count > 2 ? 2 : 1, new(size * 1.02f, size * 1.02f)))
            things.Picture(thing, at, size, order: 30);
        return (capsule, things);
    }

    private static MO440_Button Button(Node world, int number, Vector2 at)
    {
        var button = world.Picture(Things.Card($"{number}", Colors.Blue, 190, 190), at, 222, order: 40).Node;
        button.Name = $"button {number}";
        button.Area(new(200, 200));
        // The stage compares this value with the answer, so it has to be the number drawn on the
        // card.
        return button.Add<MO440_Button>(one => one.buttonVal = number);
    }

    /// <param name="Hat">What Dozo can wear, and how many of it are in the first capsule.</param>
    /// <param name="Toy">What he can hold, and how many of it are in the second one.</param>
    /// <param name="Numbers">The answers to choose from.</param>
    protected sealed record Prize(Backdrop Where, string Hat, int Hats, string Toy, int Toys, int[] Numbers, Color Color, string Sum);
}
