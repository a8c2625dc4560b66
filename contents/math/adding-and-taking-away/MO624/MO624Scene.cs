/*
 * Builds a stage for each bus in s_buses. Buses and seasons hang on a street shared by all stages,
 * while the waiting friends belong to their own stage. Each MO624_Stage gets its bus, its season
 * and the season before, and shows them when its turn comes. The answers of the sums decide both
 * who may ride and how many seats there are.
 */
using Tovana.Contents.Math.MO624.Scripts;
using static Tovana.Contents.Math.MO624.Scripts.MO624_SoundKey;

namespace Tovana.Contents.Math.MO624;

/// <summary>Four buses stop at the kerb, one in each season, and each takes those whose sum makes its number.</summary>
public sealed class MO624Scene : Lecture
{
    private const float FriendsY = -395, FriendHeight = 300, Apart = 340, ApartOfMany = 285;

    private static readonly SkeletonData[] s_friends = [Cast.Vezo, Cast.Rudov, Cast.Zerodavi, Cast.Vezez, Cast.Dozo];

    /// <summary>
    /// The position of a bus also picks its season. Each sum needs its "=" with a space before the
    /// answer: Answer reads what follows the last space, and MO624_Bus.Seat cuts the text at the
    /// sign.
    /// </summary>
    private static readonly (int Number, string Paint, SkeletonData Driver, string[] Sums, string Task, string Farewell)[] s_buses =
    [
        (5, "orange", Cast.Bimo, ["2 + 2 = 4", "4 + 1 = 5", "3 + 3 = 6", "2 + 3 = 5"], kr_mo624_na2_01, kr_mo624_na2_02),
        (6, "blue", Cast.Komi, ["5 + 1 = 6", "3 + 2 = 5", "4 + 3 = 7", "4 + 2 = 6"], kr_mo624_na2_04, kr_mo624_na2_07),
        (7, "green", Cast.Vovev, ["4 + 3 = 7", "4 + 4 = 8", "5 + 2 = 7", "3 + 3 = 6", "6 + 1 = 7"], kr_mo624_na2_05, kr_mo624_na2_08),
        (8, "purple", Cast.Dodu, ["5 + 4 = 9", "5 + 3 = 8", "4 + 4 = 8", "5 + 2 = 7", "6 + 2 = 8"], kr_mo624_na2_06, kr_mo624_na2_09),
    ];

    public override IEnumerable<string> Sums => s_buses.SelectMany(static bus => bus.Sums).Distinct();

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        // One bus leaves while the next one comes, so all of them stand beside the stages.
        var street = new Node("street", scene.Entry.Node);
        Kerb.Add(street);
        street.Picture(s_stop, new(-640, -115), order: 25);
        Node[] seasons = [.. s_buses.Index().Select(bus => Backdrops.Street.In((Season)bus.Index).AddTo(street).Node)];
        foreach (var season in seasons)
            season.LocalPosition = new(0, Kerb.Lift, 0);
        foreach (var (i, round) in s_buses.Index())
            scene.Stage<MO624_Stage>(stage =>
            {
                (stage.task, stage.farewell) = (round.Task, round.Farewell);
                // As many seats as there are matching sums, three of five for bus 7. The stage is
                // over once no seat is free, so a seat too many would keep it from ending.
                var riders = round.Sums.Count(sum => Answer(sum) == round.Number);
                // The x of 0 is where the bus will stop: MO624_Bus.Come remembers it before it
                // moves the bus out of sight.
                stage.bus = MO624_Bus.Add(street, round.Number, riders, round.Paint, round.Driver, new(0, Kerb.Road));
                (stage.season, stage.seasonBefore) = (seasons[i], i == 0 ? null : seasons[i - 1]);
                // Only the first bus and season are there from the start. The later ones are
                // switched on in MO624_Stage.Arrive, which knows the first stage by its missing
                // seasonBefore.
                stage.season.IsSwitchedOn = stage.bus.Node.IsSwitchedOn = i == 0;
                stage.places = [stage.bus.Place];
                stage.row = new Node("row", stage.Node);
                // The sums are shuffled, while the friends keep their order and begin one further
                // on in each stage: the fourth starts with friends 3, 4, 0. Up to five sums,
                // nobody stands there twice. Five friends move closer, 1140 from first to last
                // instead of 1360.
                stage.carried = [.. Game.Current.Random.Shuffle(round.Sums).Zip(Arrange.Row(round.Sums.Length, round.Sums.Length > 4 ? ApartOfMany : Apart), (sum, at) => (sum, at)).Select((one, n) => Friend(stage.row, s_friends[(n + i) % s_friends.Length], one.sum, one.at.X))];
                stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }

    /// <summary>
    /// Seats are counted and friends numbered by this same method, so the two agree.
    /// </summary>
    private static int Answer(string sum) => int.Parse(sum.Split(' ')[^1]);

    private static CarriedSum Friend(Node row, SkeletonData look, string sum, float x)
    {
        var node = new Node($"{look.Name} {sum}", row) { LocalPosition = new(x, FriendsY, 0) };
        // Ten less than the narrowest distance, so that the areas of neighbours don't overlap.
        node.Area(new(ApartOfMany - 10, 290));
        var board = Things.Card("", Color.White, 226, 76);
        return node.Add<CarriedSum>(one =>
        {
            (one.piece, one.number) = (node.Add<LoosePiece>(), Answer(sum));
            one.figure = node.Figure(look, new(0, -125), height: FriendHeight, order: 30);
            one.formula = node.SumOn(board, sum, new(0, -58), 51, order: 31);
            BrightEdge.Add(one.figure, node);
        });
    }
    /// <summary>Where the bus stops, on the side of those who wait.</summary>
    private static readonly Picture s_stop = Picture.Draw("bus stop", 130, 340, static p =>
    {
        // The post reaches from -170 to 90 and the sign begins at 42, so the sign is drawn second
        // to cover its upper end.
        p.Fill(Craft.Box(0, -40, 14, 260, 6), Colors.Steel);
        p.Draw(Pictures.Get("bus-stop"), Rect.Around(new(0, 105), new(126)));
    });
}
