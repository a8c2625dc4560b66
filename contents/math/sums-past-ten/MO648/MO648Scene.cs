using Tovana.Contents.Math.MO648.Scripts;

namespace Tovana.Contents.Math.MO648;

/// <summary>Two friends build towers out of rods and small blocks, each with a number of its own.</summary>
public sealed class MO648Scene : HandWritingScene
{
    private const float SideX = 340, ShelfY = 104, NumberY = 372, NumberSize = 92, FriendX = 600, FriendY = -490, FriendHeight = 320;
    private const int Rows = 5;

    private static readonly Vector2 s_box = new(0, -345), s_rod = new(-95, 0), s_one = new(310, 0), s_pad = new(335, -60), s_sum = new(0, 372);

    private IReadOnlyList<MO648_Round> Rounds => field ??=
    [
        new(10, 20, Backdrops.Beach, Cast.Bimo, Cast.Vovev, MO648_SoundKey.left1, MO648_SoundKey.right1),
        new(10, 15, Backdrops.AmusementPark, Cast.Dozo, Cast.Vezo, MO648_SoundKey.left2, MO648_SoundKey.right2),
        new(20, 22, Backdrops.FairyLand, Cast.Zerodavi, Cast.Vezez, MO648_SoundKey.left3, MO648_SoundKey.right3),
        new(32, 15, Backdrops.Mountainside, Cast.Rudov, Cast.Dodu, MO648_SoundKey.left4, MO648_SoundKey.right4, IsWritten: true),
        new(41, 12, Backdrops.Space, Cast.Veziz, Cast.Bimo, MO648_SoundKey.left5, MO648_SoundKey.right5, IsWritten: true),
    ];

    // A tower can be built of small blocks alone.
    public override IEnumerable<int> Numbers => Enumerable.Range(1, Rounds.Max(static round => round.Left));

    public override IEnumerable<string> Sums => Rounds.Select(static round => round.Sum);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC9E6D4));
        foreach (var round in Rounds)
            scene.Stage<MO648_Stage>(stage =>
            {
                stage.round = round;
                round.Where.AddTo(stage.Node);
                stage.NumberBox = [Sign(stage.Node, $"{round.Left}", -SideX), Sign(stage.Node, "+", 0), Sign(stage.Node, $"{round.Right}", SideX)];
                // Like the signs it stands on both shelves.
                stage.AnswerBox = stage.Node.Picture(Things.Board(620, 124), s_sum, order: 14).Node.Add<Formula>().Write(round.Sum, NumberSize, Colors.Ink, order: 15);
                stage.L = Side(stage.Node, round.Left, round.LeftFriend, -1);
                stage.R = Side(stage.Node, round.Right, round.RightFriend, 1);
                var box = Things.Board(860, 170);
                stage.QuizBox = stage.Node.Picture(box, s_box, order: 10).Node;
                stage.QuizBox.Area(new(860, 200));
                stage.TrashBox = stage.QuizBox.Add<MO648_TrashBox>();
                stage.quizBlocks = [new(stage.QuizBox, s_rod, IsRod: true), new(stage.QuizBox, s_one, IsRod: false)];
                if (round.IsWritten)
                    stage.handWrite = stage.Node.HandWrite(s_pad);
                stage.fx_correct = stage.Node.Effect(Particles.Stars, order: 60);
                stage.stageClear = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }

    private static MO648_Side Side(Node stage, int number, SkeletonData friend, int side)
    {
        var node = new Node(side < 0 ? "left" : "right", stage) { LocalPosition = new(side * SideX, ShelfY, 0) };
        var blocks = node.Shelf(0, Vector2.Zero, MO648_QuizBlock.Size, Colors.Wood, Rows, isTower: true);
        node.Area(new(MO648_QuizBlock.Size * 11.2f, MO648_QuizBlock.Size * 7));
        return node.Add<MO648_Side>(own => (own.number, own.blocks, own.friend) =
            (number, blocks, stage.Figure(friend, new(side * FriendX, FriendY), height: FriendHeight, order: 15)));
    }

    private static Node Sign(Node stage, string text, float x)
    {
        var board = Things.Board(text == "+" ? 124 : 220, 124);
        var sign = stage.Picture(board, new(x, NumberY), order: 12).Node;
        sign.Words(text, Vector2.Zero, NumberSize, Colors.Ink, order: 13);
        return sign;
    }
}
