/*
 * Builds four stages, each with a balloon, its shadow, a number, a basket to drop into and a queue
 * of bugs. The number of bugs in a round sets the number shown, the room in the basket and the
 * spacing of the queue. Draw order holds it together: the bugs lie between the balloon's back at
 * 10 and the basket's front at 60.
 */
namespace Tovana.Contents.Math.MN406;

/// <summary>Four balloons, and the bugs who want to fly in them.</summary>
public sealed class MN406Scene : Lecture
{
    private const float Ground = -430, Behind = 145, MostApart = 200, QueueLength = 570, BugWidth = 225, BugHeight = 235;

    /// <summary>
    /// Has to hold at least as many names as the largest round has bugs, because Take would quietly
    /// give fewer and the basket could not be filled.
    /// </summary>
    private static readonly string[] s_bugs = ["ladybug", "yellow ladybug", "ant", "butterfly", "beetle", "dragonfly"];

    private static readonly (Backdrop Where, uint Color, int Bugs, string Narr)[] s_rounds =
    [
        (Backdrops.Meadow, 0xE8503A, 3, MN406_SoundKey.narr),
        (Backdrops.Garden.In(Season.Spring), 0x4BB58A, 4, MN406_SoundKey.narr_2),
        (Backdrops.Park.In(Season.Autumn), 0x8E7BE0, 5, MN406_SoundKey.narr_3),
        (Backdrops.Orchard.At(Daytime.Evening), 0x3D8BE0, 5, MN406_SoundKey.narr_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE8FA));
        foreach (var round in s_rounds)
            scene.Stage<MN406_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.narr = round.Narr;
                var balloon = stage.balloon = new Node("balloon", stage.Node) { LocalPosition = new(380, -10, 0) };
                balloon.Area(new(540, 500), new(0, 180));
                // Belongs to the stage and not to the balloon, so it does not move along with it.
                stage.shadow = stage.Node.Picture(HotAirBalloon.Shadow, new(380, -452), order: 5).Node;
                balloon.Picture(HotAirBalloon.Back(Color.Rgb(round.Color)), default, HotAirBalloon.Size.Y, order: 10);
                balloon.Picture(HotAirBalloon.Front, new(0, -365), order: 60);
                stage.number = balloon.Words($"{round.Bugs}", new(0, 190), 230, Colors.Ink, order: 11);
                stage.number.Node.Area(new(260));
                stage.dropArea = Basket(balloon, round.Bugs);
                // Keeps the queue within 570: three bugs stand 200 apart, four 190 and five 142.5.
                var apart = MathF.Min(MostApart, QueueLength / (round.Bugs - 1));
                // Others come in every play.
                stage.bugs = [.. Game.Current.Random.Shuffle(s_bugs).Take(round.Bugs).Select((bug, i) => Bug(stage.Node, bug, new(-25 - (i * apart), Ground + (i % 2 * Behind)), 40 - (i % 2 * 10) + i))];
            });
    }

    private static DropPlace Basket(Node balloon, int count)
    {
        var basket = new Node("basket", balloon) { LocalPosition = new(0, -330, 0) };
        // Whoever brings a bug to any part of the balloon means that it shall fly.
        basket.Area(new(560, 860), new(0, 320));
        // In a full basket every second one looks over the others.
        var places = Arrange.Row(count, 480f / count);
        // Spots count from the basket's node: three bugs stand at height 30, while of five the
        // second and fourth stand at 72.
        return basket.Add<DropPlace>(place => (place.Room, place.Spot) = (count, i => places[i] + new Vector2(0, count > 3 && i % 2 == 1 ? 72 : 30)));
    }

    private static LoosePiece Bug(Node stage, string name, Vector2 at, int order)
    {
        var figure = Animals.Get(name);
        // The smaller ratio wins, so a bug keeps its proportions and fits both limits: bounds of
        // 450 by 235 give 0.5, not 1.
        return stage.Figure(figure, at, MathF.Min(BugHeight / figure.Bounds.Height, BugWidth / figure.Bounds.Width), order).Node.Add<LoosePiece>();
    }
}
