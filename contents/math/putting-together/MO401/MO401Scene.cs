/*
 * Sets up the lecture: first a video stage with the film of EmptyVase, then one MO401_Stage for
 * each entry of s_rounds. Build only fills the fields of a stage with the vase, the two bunches,
 * the figure and the bubble for the count; the game itself runs in MO401_Stage. Vase and Flower
 * are internal because the film draws with them too.
 */
namespace Tovana.Contents.Math.MO401;

/// <summary>Four vases in four rooms, and two bunches of flowers for each.</summary>
public sealed class MO401Scene : Lecture
{
    private const string Film = "MO401_MOV0";
    private const float VaseY = -185, VaseHeight = 270, FlowerHeight = 330, BunchX = 520, BunchY = -415;

    /// <summary>
    /// First and Counts[0] make the left bunch, Second and Counts[1] the right one. The two counts
    /// may come to three at most, because MO401_Stage has three leaning angles and takes one for
    /// each flower in the vase.
    /// </summary>
    private static readonly (Backdrop Where, Color Cloth, Color Vase, string First, string Second, int[] Counts, string Sum, string Thanks)[] s_rounds =
    [
        (Backdrops.Room, Colors.Green, Colors.Blue, "tulip", "sunflower", [1, 1], MO401_SoundKey.kr_m_2na_11, MO401_SoundKey.kr_m_py_01_02),
        (Backdrops.Kitchen, Colors.Yellow, Colors.Purple, "hibiscus", "sunflower", [1, 1], MO401_SoundKey.kr_m_2na_11, MO401_SoundKey.Pretty),
        (Backdrops.Garden.In(Season.Spring), Colors.Blue, Colors.Orange, "sunflower", "tulip", [1, 2], MO401_SoundKey.kr_m_na_26_01, MO401_SoundKey.Colours),
        (Backdrops.Cafe, Colors.Pink, Colors.Green, "tulip", "hibiscus", [2, 1], MO401_SoundKey.kr_m_2na_12, MO401_SoundKey.AllFull),
    ];

    /// <summary>
    /// The dictionary is made at the first reading and then kept. Its key has to be the one given
    /// to the video stage in Build.
    /// </summary>
    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Film] = EmptyVase.Find };

    public override IEnumerable<int> Numbers => [1, 2, 3];

    /// <summary>A round vase with a narrow neck.</summary>
    internal static Picture Vase(Color color) => Picture.Draw($"vase {color}", 240, 300, p =>
    {
        var body = Shape.Soft(new(-62, 140), new(-40, 85), new(-105, -10), new(-70, -140), new(70, -140), new(105, -10), new(40, 85), new(62, 140));
        p.Fill(body, color);
        // The band is 240 wide and the outer dots reach to 113, but the body is at most 105 to
        // each side, so both are clipped to its outline.
        p.Within(body, p =>
        {
            p.Fill(Shape.Box(new(-120, -40, 240, 34)), color.Lighter(0.45f));
            for (var x = -100; x <= 100; x += 50)
                p.Fill(Shape.Circle(new(x, -75), 13), color.Lighter(0.45f));
        });
    });

    protected override void Build()
    {
        var scene = new LectureScene<FilmFirstEntry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCBE8B5));
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Film));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MO401_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                // The orders build the picture from back to front: figure 10, table 15, flowers
                // 25, number signs 28, vase 30, bubble 40 and its number 41. The vase has to stay
                // above the flowers, or their stems would show in front of it.
                LongTable.Add(stage.Node, round.Cloth, order: 15);
                (stage.task, stage.sum, stage.thanks) = (i == 0 ? MO401_SoundKey.kr_m_2na_26_01_02 : MO401_SoundKey.MoreFlowers, round.Sum, round.Thanks);
                stage.dozo = stage.Node.Figure(Cast.Dozo, new(-330, -225), 1.15f, order: 10);
                stage.vessel = Vessel(stage.Node, round.Vase);
                // Left comes before right, and MO401_Stage counts the flowers aloud in this order.
                stage.dragUnits = [Bunch(stage.Node, round.First, round.Counts[0], -BunchX), Bunch(stage.Node, round.Second, round.Counts[1], BunchX)];
                stage.conversation = new Node("total", stage.Node) { LocalPosition = new(315, 235, 0) };
                var bubble = Things.SpeechBubble(230, 210, tail: -0.5f);
                stage.conversation.Picture(bubble, default, order: 40);
                stage.numberTotal = stage.conversation.Words("0", new(0, 4), 160, Colors.Ink, order: 41);
            });
    }

    private static DropPlace Vessel(Node stage, Color color)
    {
        var vase = new Node("vase", stage) { LocalPosition = new(0, VaseY, 0) };
        vase.Picture(Vase(color), default, VaseHeight, order: 30);
        // The area is much taller than the vase: around its node it goes from -170 to 450, so it
        // also takes in the space where the flowers stand. The room of 2 fits the two bunches of a
        // round.
        vase.Area(new(330, 620), new(0, 140));
        return vase.Add<DropPlace>(place => (place.Room, place.Spot) = (2, null));
    }

    /// <summary>Flowers that lie on the table; in the vase they stand.</summary>
    private static MO401_DragUnit Bunch(Node stage, string flower, int count, float x)
    {
        var bunch = new Node($"{count} {flower}", stage) { LocalPosition = new(x, BunchY, 0) };
        bunch.Area(new(380, 230));
        return bunch.Add<MO401_DragUnit>(own => (own.number, own.flowers) = (bunch.NumberSign(count, new(x < 0 ? -130 : 130, 120), 84, order: 28).Node, [.. Arrange.Row(count, 105).Select(at =>
        {
            // The node is the end of the stem, and the picture sits half its height above it, so a
            // flower turns about that end. X of the row is used as Y, which stacks the flowers 105
            // apart. The left bunch is turned by -90 and the right one by 90, so both point their
            // heads at the vase.
            var stem = new Node(flower, bunch) { LocalPosition = new(x < 0 ? -150 : 150, at.X, 0), LocalAngles = new(0, 0, x < 0 ? -90 : 90) };
            stem.Picture(Flower(flower), new(0, FlowerHeight / 2), FlowerHeight, order: 25);
            return stem;
        })]));
    }

    internal static Picture Flower(string name) => Picture.Draw($"{name} on a stem", 130, FlowerHeight, p =>
    {
        var green = Color.Rgb(0x4FA35A);
        // The stem goes from -165 up to 105, and the flower's head, 122 high around 103, is drawn
        // last and covers its tip.
        p.Fill(Shape.Box(new(-6, -FlowerHeight / 2, 12, FlowerHeight - 60), 6), green);
        p.Fill(Shape.Soft(new(0, -40), new(42, -8), new(50, 22), new(12, 0)), green);
        p.Draw(Pictures.Get(name), Rect.Around(new(0, (FlowerHeight / 2) - 62), new(122)));
    });
}
