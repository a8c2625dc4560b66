namespace Tovana.Contents.Logic.LC406;

/// <summary>Four friends have two boxes each, and sort their pictures twice.</summary>
public sealed class LC406Scene : Lecture
{
    private const float Floor = -290, BoxHeight = 420, BoxesApart = 960, PictureHeight = 175, PicturesAt = -420, InBox = 115;

    /// <summary>So full are the boxes that everything looks out.</summary>
    private static readonly Rect s_inside = new(-150, 25, 300, 110);

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.ToyRoom, Cast.Vovev, [LC406_SoundKey.hi_0, LC406_SoundKey.look_0, LC406_SoundKey.question_0, LC406_SoundKey.smile_0],
            new(Colors.Orange, ["bread", "cheese"], ["carrot", "banana"], LC406_SoundKey.eat),
            new(Colors.Blue, ["ball", "kite"], ["teddy bear", "nesting dolls"], LC406_SoundKey.play)),
        new(Backdrops.DressingRoom, Cast.Vovev, [LC406_SoundKey.hi_1, LC406_SoundKey.look_1, LC406_SoundKey.question_1, LC406_SoundKey.smile_1],
            new(Colors.Purple, ["top hat", "womans hat"], ["billed cap", "crown"], LC406_SoundKey.head),
            new(Colors.Green, ["womans boot", "womans sandal"], ["running shoe", "ballet shoes", "hiking boot"], LC406_SoundKey.foot)),
        new(Backdrops.Garden, Guests.Get("girl"), [LC406_SoundKey.hi_2, LC406_SoundKey.look_2, LC406_SoundKey.question_2, LC406_SoundKey.smile_2],
            new(Colors.Red, ["cat", "tropical fish"], ["butterfly", "snail", "duck"], LC406_SoundKey.animal),
            new(Colors.Yellow, ["rose", "tree"], ["cactus", "sunflower"], LC406_SoundKey.plant)),
        new(Backdrops.Kitchen, Guests.Get("girl"), [LC406_SoundKey.hi_3, LC406_SoundKey.look_3, LC406_SoundKey.question_3, LC406_SoundKey.smile_3],
            new(Colors.Red, ["sun", "hot beverage"], ["desert", "volcano"], LC406_SoundKey.hot),
            new(Colors.Blue, ["snowman", "ice cream"], ["ice", "snowflake"], LC406_SoundKey.cold)),
        new(Backdrops.Beach, Cast.Bimo, [LC406_SoundKey.hi_4, LC406_SoundKey.look_4, LC406_SoundKey.question_4, LC406_SoundKey.smile_4],
            new(Colors.Green, ["car", "bicycle"], ["bus", "motorcycle"], LC406_SoundKey.road),
            new(Colors.Pink, ["ship", "canoe"], ["sailboat", "ferry", "speedboat"], LC406_SoundKey.water)),
        new(Backdrops.Classroom, Cast.Bimo, [LC406_SoundKey.hi_5, LC406_SoundKey.look_5, LC406_SoundKey.question_5, LC406_SoundKey.smile_5],
            new(Colors.Yellow, ["ball", "coin"], ["wheel", "cookie", "full moon"], LC406_SoundKey.round),
            new(Colors.Purple, ["letter", "green book"], ["framed picture", "chocolate bar"], LC406_SoundKey.corners)),
        new(Backdrops.Mountainside, Cast.Vezo, [LC406_SoundKey.hi_6, LC406_SoundKey.look_6, LC406_SoundKey.question_6, LC406_SoundKey.smile_6],
            new(Colors.Orange, ["ant", "bee"], ["ladybug", "fly"], LC406_SoundKey.tiny),
            new(Colors.Green, ["elephant", "whale"], ["dinosaur", "castle", "airplane"], LC406_SoundKey.huge)),
        new(Backdrops.Bedroom.At(Daytime.Evening), Cast.Vezo, [LC406_SoundKey.hi_7, LC406_SoundKey.look_7, LC406_SoundKey.question_7, LC406_SoundKey.smile_7],
            new(Colors.Yellow, ["sun", "rainbow"], ["sunglasses", "umbrella on ground"], LC406_SoundKey.day),
            new(Colors.Blue, ["moon", "owl"], ["star", "bat", "flashlight"], LC406_SoundKey.night)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE3A8));
        foreach (var round in s_rounds)
            scene.Stage<LC406_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.hero = stage.Node.Figure(round.Friend, new(0, Floor + 30), size: 1.2f, order: 10);
                (stage.hi, stage.look, stage.question, stage.smile) = (round.Lines[0], round.Lines[1], round.Lines[2], round.Lines[3]);
                (stage.useShuffle, stage.sighs) = (true, [LC406_SoundKey.thinking]);
                var (left, right) = (round.Left, round.Right);
                var (examples, things) = (Lay(stage.Node, [.. left.Examples, .. right.Examples]), Lay(stage.Node, [.. left.Things, .. right.Things]));
                stage.AddPlace(AddBox(stage.Node, left.Box, -1), left.Wrong, things[..left.Things.Length], examples[..left.Examples.Length]);
                stage.AddPlace(AddBox(stage.Node, right.Box, 1), right.Wrong, things[left.Things.Length..], examples[left.Examples.Length..]);
                foreach (var example in examples)
                    OnlyShown.Add(example, LC406_SoundKey.in_box);
            });
    }

    private static SortBox AddBox(Node stage, Color color, int side) => SortBox.Add(
        stage, Vessels.Box(color) with { Inside = s_inside }, new(side * BoxesApart / 2, Floor + (BoxHeight / 2)), BoxHeight, (PictureHeight, InBox), order: 20);

    /// <summary>Lays pictures side by side between the boxes.</summary>
    private static Node[] Lay(Node stage, string[] names) => [.. names.Zip(Arrange.Row(names.Length, 190), (name, at) =>
        stage.Picture(Pictures.Get(name).Sticker(Color.White), new(at.X, PicturesAt), PictureHeight, order: 40).Node)];

    /// <param name="Lines">What the friend says at first, while the examples go in, as the task, and at the end.</param>
    private sealed record Round(Backdrop Where, SkeletonData Friend, string[] Lines, Group Left, Group Right);

    /// <param name="Wrong">What is said when something else is brought here.</param>
    private sealed record Group(Color Box, string[] Examples, string[] Things, string Wrong);
}
