/*
 * Builds seven subtraction stages with a row of balloons, a formula and a bar of numbered balls to
 * answer with. An entry of s_parties gives the numbers, and the right ball is looked up from them
 * rather than listed. Everything is placed where it belongs at the end of its entrance;
 * MO621_Stage first moves balloons and bar down and brings them up when they are needed.
 */
namespace Tovana.Contents.Math.MO621;

/// <summary>Seven parties with balloons, of which some pop.</summary>
public sealed class MO621Scene : Lecture
{
    private const float BalloonsY = 40, BalloonHeight = 260, Apart = 185, BallSize = 180, BallsY = -400, FormulaY = 335;

    /// <summary>
    /// Balls has to contain All - Popped, or the lookup of the right ball gives -1 and fails. It
    /// also holds Popped itself, the usual slip, for which the stage has an answer of its own.
    /// </summary>
    private static readonly (int All, int Popped, int[] Balls, SkeletonData Friend, Backdrop Where)[] s_parties =
    [
        (3, 2, [1, 2, 3], Cast.Vezo, Backdrops.Garden),
        (5, 2, [2, 3, 4], Guests.Get("monkey"), Backdrops.AmusementPark),
        (6, 3, [3, 5, 2], Cast.Komi, Backdrops.Beach),
        (6, 2, [3, 2, 4], Guests.Get("snowman"), Backdrops.SnowField),
        (5, 3, [4, 2, 3], Cast.Zoder, Backdrops.Castle),
        (7, 3, [5, 3, 4], Guests.Get("cat"), Backdrops.PlayStreet.At(Daytime.Evening)),
        (7, 4, [3, 2, 4], Cast.Dodu, Backdrops.FairyLand),
    ];

    /// <summary>
    /// The answers of the parties are 1, 3, 3, 4, 2, 4 and 3.
    /// </summary>
    public override IEnumerable<int> Numbers => Enumerable.Range(1, 4);

    public override IEnumerable<string> Sums => s_parties.Select(static party => Sum(party.All, party.Popped));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xB8DDF5));
        foreach (var (i, party) in s_parties.Index())
            scene.Stage<MO621_Stage>(stage =>
            {
                party.Where.AddTo(stage.Node);
                (stage.requiredPop, stage.apart) = (party.Popped, Apart);
                stage.friend = stage.Node.Figure(party.Friend, new(-570, -460), height: 330, order: 20);
                stage.balloonRoot = new("balloons", stage.Node) { LocalPosition = new(0, BalloonsY, 0) };
                // Every second balloon hangs 50 higher. The stage levels them when it closes the
                // gaps.
                stage.balloons = [.. Arrange.Row(party.All, Apart).Select((at, n) => Balloon(stage.balloonRoot, n, at + new Vector2(0, n % 2 * 50)))];
                stage.bar = new Node("balls", stage.Node) { LocalPosition = new(60, BallsY, 0) }.Add<AnswerRow>();
                (stage.numbers, stage.quizBalls) = (party.Balls, stage.bar.Node.NumberBalls(party.Balls, BallSize));
                // For 5 - 2 with the balls 2, 3, 4 this finds 3 at index 1. The stage compares
                // nodes, not numbers, to judge a choice.
                stage.rightBall = stage.quizBalls[Array.IndexOf(party.Balls, party.All - party.Popped)];
                var board = Things.Card("", Color.White, 720, 170);
                stage.formula = stage.Node.SumOn(board, Sum(party.All, party.Popped), new(0, FormulaY), 120, order: 30);
                stage.pop = stage.Node.Effect(Particles.Pop, order: 60);
                stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }

    private static string Sum(int all, int popped) => $"{all} - {popped} = {all - popped}";

    private static Node Balloon(Node parent, int i, Vector2 at)
    {
        var node = new Node($"balloon {i + 1}", parent) { LocalPosition = new(at, 0) };
        // The colour goes by index into Colors.Eight, so a party can't have more balloons than
        // there are colours.
        node.Picture(Pictures.Get("balloon").Tint(Colors.Eight[i]), default, BalloonHeight, order: 15);
        node.Area(new(165, BalloonHeight));
        BrightEdge.Add(node);
        return node;
    }
}
