/*
 * Sets up one MO402_Stage for each entry of s_rounds, with a friend, an open box, toys on both
 * sides and a row of three bells. Build places the toys where they wait beside the box and works
 * out where they will lie in it; MO402_Stage then moves them and judges the bells. The number of
 * places in the box is also the right answer there.
 */
using Tovana.Contents.Math.MO402.Script;

namespace Tovana.Contents.Math.MO402;

/// <summary>Three friends tidy up: in the nursery, at the playground and at the beach.</summary>
public sealed class MO402Scene : Lecture
{
    private const float FriendY = -85, FriendSize = 1.12f, BoxY = -90, BoxSize = 1.7f, BellY = -415, BellHeight = 190;
    private const float ToyHeight = 142, ToysApart = 126, Beside = 500, ToyY = -215, InBoxY = 34;

    /// <summary>
    /// Left and Right together need one to three toys, since there are bells for 1 to 3 only. Here
    /// they come to 2, 3 and 3.
    /// </summary>
    private static readonly (SkeletonData Friend, Backdrop Where, string[] Left, string[] Right, Color Box, string Opening, string Wrong, string Sum)[] s_rounds =
    [
        (Cast.Bimo, Backdrops.ToyRoom, ["teddy-bear"], ["soccer-ball"], Colors.Orange, MO402_SoundKey.kr_m_bi_08, MO402_SoundKey.kr_m_bi_27, MO402_SoundKey.kr_m_2na_11),
        (Cast.Zerodavi, Backdrops.Playground.In(Season.Autumn).At(Daytime.Evening), ["nesting-dolls"], ["basketball", "basketball"], Colors.Green, MO402_SoundKey.kr_m_pp_01_05, MO402_SoundKey.kr_m_pp_03_04, MO402_SoundKey.kr_m_na_26_01),
        (Cast.Vezez, Backdrops.Beach, ["volleyball", "volleyball"], ["kite"], Colors.Purple, MO402_SoundKey.kr_m_pc_08, MO402_SoundKey.kr_m_pc_16, MO402_SoundKey.kr_m_2na_12),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCDEBFA));
        foreach (var round in s_rounds)
            scene.Stage<MO402_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.opening, stage.task, stage.wrong, stage.sum) = (round.Opening, MO402_SoundKey.kr_m_na_29, round.Wrong, round.Sum);
                stage.curCha = stage.Node.Figure(round.Friend, new(0, FriendY), FriendSize, order: 10);
                // The box is drawn in two parts, at 20 and 30, so that the toys at 25 lie between
                // its back and its front.
                foreach (var (depth, order) in new[] { (Depth.Back, 20), (Depth.Front, 30) })
                {
                    var part = Things.Box(round.Box, isOpen: true, depth);
                    stage.Node.Picture(part, new(0, BoxY), part.Size.Y * BoxSize, order);
                }
                // The left group has to be first: the stage takes group 0 as the one that comes in
                // from the left.
                stage.outObjs = [Toys(stage.Node, round.Left, -Beside), Toys(stage.Node, round.Right, Beside)];
                // One place for each toy, used up in turn, the left group's first.
                stage.boxPlaces = [.. Arrange.Row(round.Left.Length + round.Right.Length, ToysApart).Select(static at => at + new Vector2(0, InBoxY))];
                stage.answers = new Node("bells", stage.Node) { LocalPosition = new(0, BellY, 0) }.Add<AnswerRow>();
                // The bell with number n must be at index n - 1, where the stage looks for the
                // right one.
                stage.bellUnits = [.. Enumerable.Range(1, 3).Select(number => Bell(stage.answers.Node, number))];
            });
    }

    /// <summary>
    /// These are the places where the toys wait. The stage first moves them 900 further out, so a
    /// single toy on the left starts at -1400 and jumps back to -500.
    /// </summary>
    private static Node[] Toys(Node stage, string[] toys, float x) =>
        [.. toys.Zip(Arrange.Row(toys.Length, ToyHeight * 1.1f), (toy, at) => stage.Picture(Pictures.Get(toy), at + new Vector2(x, ToyY), ToyHeight, order: 25).Node)];

    private static Node Bell(Node row, int number)
    {
        var bell = new Node($"bell {number}", row);
        bell.Picture(Pictures.Get("bell"), default, BellHeight, order: 40);
        bell.Words($"{number}", new(0, 5), 100, Colors.Ink, order: 41);
        bell.Area(new(BellHeight));
        return bell;
    }
}
