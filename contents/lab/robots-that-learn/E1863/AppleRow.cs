using Tovana.Contents.Exp.E1863.Scripts;

namespace Tovana.Contents.Exp.E1863;

/// <summary>Three trees with an apple each, which the robot passes.</summary>
/// <param name="Apples">Ripe and unripe ones, in any order.</param>
/// <param name="Frames">How many lie there at first. All ask for ripe apples, so that one may have to be changed.</param>
/// <param name="Shows">What is said before the task, where something is new.</param>
internal sealed record AppleRow(string Apples, int Frames, Daytime Time, string Shows, string Task, string Clear)
{
    private const float Ground = -178, TreeSize = 1.2f, Apart = 350, FirstTree = -300, LandAtEachRow = 640;

    /// <summary>How high an apple hangs; no two in a row are equally high.</summary>
    private static readonly float[] s_heights = [105, 180, 252];

    public static IReadOnlyList<AppleRow> All { get; } =
    [
        new("rrr", 1, Daytime.Day, E1863_SoundKey.kr_e1863_ppi_28, E1863_SoundKey.kr_E1863_ppi_02, E1863_SoundKey.kr_E1863_ppi_04),
        new("uuu", 1, Daytime.Day, "", E1863_SoundKey.kr_E1863_ppi_09, E1863_SoundKey.kr_E1863_ppi_10),
        new("rur", 2, Daytime.Day, E1863_SoundKey.kr_E1863_bi_06, E1863_SoundKey.kr_E1863_ppi_15, E1863_SoundKey.kr_E1863_ppi_11),
        new("uru", 0, Daytime.Evening, "", E1863_SoundKey.kr_E1863_ppi_22, E1863_SoundKey.kr_E1863_ppi_23),
    ];

    public void Lay(E1863_CodingController stage)
    {
        var random = Game.Current.Random;
        stage.Node.Add<NextMark>();
        Backdrops.HillTop.At(Time).AddTo(stage.Node).Way = Array.IndexOf([.. All], this) * LandAtEachRow;
        var heights = random.Shuffle(s_heights);
        Ripeness[] kinds = [.. random.Shuffle([.. Apples]).Select(static letter => letter == 'r' ? Ripeness.Ripe : Ripeness.Unripe)];
        stage.things = [.. kinds.Select((kind, i) => Hang(stage.Node, kind, FirstTree + (i * Apart), heights[i]))];
        stage.RobotAni = stage.Node.Figure(Guests.Get("farm robot"), new(0, Ground), order: 20, height: 235);
        stage.arm = HarvestArm.Add(stage.RobotAni, order: 18);
        stage.cart = stage.RobotAni.Node.Picture(OrchardPictures.Cart, new(-124, 42), 110, order: 30).Node;
        (stage.StartRT, stage.EndRT) = (new(-560, Ground, 0), new(520, Ground, 0));
        stage.friend = stage.Node.Figure(Cast.Dozo, new(650, Ground + 20), order: 10, height: 200);
        (stage.shows, stage.task, stage.clear, stage.showsArm, stage.showsHand) = (Shows, Task, Clear, this == All[0], true);
        AddBlocks(stage, [.. kinds.Distinct().Order()]);
    }

    private static Node Hang(Node parent, Ripeness kind, float x, float height)
    {
        var tree = Trees.Fruit;
        parent.Picture(tree.Picture, new Vector2(x, Ground + 6) + (tree.Middle * TreeSize), tree.Picture.Size.Y * TreeSize, order: 2);
        return E1863_ObjectData.Add(parent, kind, new(x, height), order: 12).Node;
    }

    private void AddBlocks(E1863_CodingController stage, Ripeness[] needed)
    {
        stage.AddLoopCoding(
            new(eCodingType.Walk, Pictures.Get("footprints"), Colors.Yellow),
            [
                .. Game.Current.Random.Shuffle(
                [
                    new BlockKind(eCodingType.Get_Block, ArmPictures.Pick, Colors.Orange),
                    new BlockKind(eCodingType.Cut_Block, ArmPictures.Cut, Colors.Green),
                ]),
                BlockKind.If(eCodingType.IF_Block, Colors.Blue, (Ripeness.Ripe, Fruit.Apple.Ripe), (Ripeness.Unripe, Fruit.Apple.Unripe)) with { Room = 1 },
            ]);
        var line = ((PlavoCodingController)stage.codingController).scriptArea;
        stage.isLoopGrey = line.exchanges = line.replacesBelow = true;
        stage.GiveLoose([.. Enumerable.Range(0, Frames).Select(_ => stage.Step(eCodingType.IF_Block, Ripeness.Ripe))]);
        stage.answer = [.. needed.Select(kind => stage.Step(eCodingType.IF_Block, kind, kind == Ripeness.Ripe ? eCodingType.Get_Block : eCodingType.Cut_Block))];
        stage.AddHint();
    }
}
