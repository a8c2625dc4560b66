/*
 * Turns five rows of corner numbers into the stages of one road, which share one LS603Canvas.
 * Build first sets up the land and the boy with his net and box, then adds a stage for each row,
 * with blocks from Block and answers to mistakes from WhyNot. The first four stages hold an insect
 * as the reward, the fifth a flower bed. AddFlowers also fills share.bugs, which the canvas hides
 * in OnCreate and lets go at the end, so the order of s_bugs links the catching to the release.
 */
namespace Tovana.Contents.Logic.LS603;

/// <summary>A garden path with holes that have three to six corners.</summary>
[SoundsOf(typeof(RoadTrip))]
public sealed class LS603Scene : Lecture
{
    /// <summary>
    /// The widest block, with six corners, goes from -88 to 88, which is 176. Step must stay above
    /// that, or neighbours could overlap.
    /// </summary>
    private const float Half = RoadPieces.Thickness / 2, Step = 185, BugAt = 560, BugSize = 0.9f, LandHigher = 110;

    /// <summary>
    /// The index is both the stage where an insect waits and its place among the flowers. Even ones
    /// fly and get a sunflower, odd ones get a tulip, so a change of order changes these too.
    /// </summary>
    private static readonly string[] s_bugs = ["butterfly", "stag beetle", "dragonfly", "ladybug"];

    /// <summary>Blocks and strays are told by their number of corners.</summary>
    private static readonly (int[] Corners, int[] Strays, int[] Loose, Color Color, RoadTalk Talk)[] s_rounds =
    [
        ([3, 4], [], [1, 0], Colors.Orange, new(LS603_SoundKey.hole1, LS603_SoundKey.task1, "", LS603_SoundKey.whole1, LS603_SoundKey.found1)),
        ([5, 4], [3], [2, 0, 1], Colors.Pink, new(LS603_SoundKey.hole2, LS603_SoundKey.task2, "", LS603_SoundKey.whole2, LS603_SoundKey.found2)),
        ([6, 3], [4], [1, 2, 0], Colors.Blue, new(LS603_SoundKey.hole3, LS603_SoundKey.task3, "", LS603_SoundKey.whole3, LS603_SoundKey.found3)),
        ([5, 6], [4], [1, 0, 2], Colors.Red, new(LS603_SoundKey.hole4, LS603_SoundKey.task4, "", LS603_SoundKey.whole4, LS603_SoundKey.found4)),
        ([4, 5, 3], [6], [2, 3, 0, 1], Colors.Purple, new(LS603_SoundKey.hole5, LS603_SoundKey.task5, "", LS603_SoundKey.whole5, LS603_SoundKey.found5)),
    ];

    /// <summary>Flat stones in the grass.</summary>
    private static readonly RoadLook s_path = new(Color.Rgb(0xEFE3C6), Color.Rgb(0x9A7350), Color.Rgb(0x7CC35A)) { Size = new(160, 94), Rounding = 40 };

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LS603Canvas, StageBase>(Code);
        var share = scene.Share;
        share.land = Backdrops.Garden.In(Season.Spring).AddTo(share.Node).FadesInto(Daytime.Evening).Follow();
        // The sheds stand behind the path, not below it.
        share.land.Node.LocalPosition = new(0, LandHigher, 0);
        var boy = share.mainCharacter = share.Node.Figure(Guests.Get("boy"), new(-1100, RoadPieces.Top), order: 26);
        // The canvas measures s_net from the hand to the middle of this net, so the two have to be
        // changed together.
        boy.Hold(Things.Net(), 230);
        // The canvas looks up this basket on the boy's node without a check for null, and needs it
        // for catching as well as for the release.
        FillingBasket.Give(boy, Box, box => boy.Put(Fit.Waist, box, 110, new(0, 30)), "hip");
        (share.helloKey, share.stepKey) = (LS603_SoundKey.hello, LS603_SoundKey.ls603_01_walking_single);
        foreach (var (i, round) in s_rounds.Index())
        {
            // Blocks of the road come first, strays after them. In the second round this gives [5,
            // 4, 3], so block 2 is the stray with three corners, while a hole's index counts
            // through Corners alone.
            int[] all = [.. round.Corners, .. round.Strays];
            scene.Road(round.Talk with { Why = (block, hole) => WhyNot(round.Corners[hole]).Of(all[block]) }, stage =>
            {
                // Centres the row on 0: two blocks lie at -92.5 and 92.5, three at -185, 0 and
                // 185. Dividing by 2f keeps the half that a division of whole numbers would lose.
                stage.BrokenRoad(s_path with { Blocks = [round.Color] }, [.. round.Corners.Select((count, i) => Block(count).Move((i - ((round.Corners.Length - 1) / 2f)) * Step, 0))],
                    round.Loose, [.. round.Strays.Select(Block)]);
                if (i < s_bugs.Length)
                {
                    var bug = stage.Node.Figure(Animals.Get(s_bugs[i]), new(BugAt, RoadPieces.Top), BugSize, order: 28);
                    stage.rewardObject = bug.Node;
                    if (i % 2 == 0)
                        bug.State.Set(0, "fly", loop: true);
                }
                else
                    AddFlowers(stage, share);
            });
        }
    }

    /// <summary>What the hole is like, by the blocks that don't fit into it: whoever errs again hears about the block.</summary>
    private static NumberedKeys WhyNot(int hole) => hole switch
    {
        3 => LS603_SoundKey.three,
        4 => LS603_SoundKey.four,
        5 => LS603_SoundKey.five,
        _ => LS603_SoundKey.six,
    };

    /// <summary>Each insect has one to sit on.</summary>
    private static void AddFlowers(FillTheBrokenRoadWithBlocksStage stage, LS603Canvas share)
    {
        var bed = stage.rewardObject = new Node("flowers", stage.Node) { LocalPosition = new(BugAt - 60, RoadPieces.Top, 0) };
        // The spread runs the lambda at once, so flowers and insects are added while the array is
        // filled. Its order has to be that of the catches, as the canvas takes the first one out
        // of the box for each entry.
        share.bugs = [.. s_bugs.Select((bug, i) =>
        {
            var (x, height) = ((i * 96) - 140, i % 2 == 0 ? 210 : 150);
            bed.Picture(Pictures.Get(i % 2 == 0 ? "sunflower" : "tulip"), new(x, (height / 2) - 10), height, order: 22);
            return bed.Figure(Animals.Get(bug), new(x, height - 50), 0.5f, order: 30 + i).Node;
        })];
    }

    /// <summary>Flat above, where one walks.</summary>
    private static Shape Block(int corners) => Shape.Polygon(corners switch
    {
        3 => [new(-85, Half), new(85, Half), new(0, -70)],
        4 => [new(-75, Half), new(75, Half), new(75, -55), new(-75, -55)],
        5 => [new(-55, Half), new(55, Half), new(85, 0), new(0, -85), new(-85, 0)],
        _ => [new(-45, Half), new(45, Half), new(88, 10), new(45, -75), new(-45, -75), new(-88, 10)],
    });

    /// <summary>A box with bars, so that there is air in it.</summary>
    private static Picture Box(Depth depth) => Picture.Draw($"box for insects {depth}", 260, 200, p =>
    {
        if (depth == Depth.Back)
        {
            p.Solid(Craft.Box(0, -10, 250, 170, 24), Color.Rgb(0xE4F4D8), 8);
            return;
        }
        // Five bars, from -100 to 100. They are drawn before the two green rails, which then cover
        // their ends.
        for (var x = -100; x <= 100; x += 50)
            p.Fill(Craft.Box(x, -10, 7, 160), Color.White.WithAlpha(0.8f));
        p.Solid(Craft.Box(0, 78, 256, 34, 14), Colors.Green, 6);
        p.Solid(Craft.Box(0, -86, 256, 26, 12), Colors.Green, 6);
    });
}
