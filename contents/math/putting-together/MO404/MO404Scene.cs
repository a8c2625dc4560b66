/*
 * Builds the lecture's run of stages: the film first, then one MO404_Stage for each row of
 * s_rounds. A row splits the four places on the big plate into fruits that lie there and gaps, and
 * two little plates offer different amounts. Plate and Unit each make a node with its picture and
 * touch area, then add the component that the stage wires up. The stage compares the fruits on a
 * little plate with the number of gaps, so the arrays filled here decide which answer is right.
 */
namespace Tovana.Contents.Math.MO404;

/// <summary>Four friends at five tables. Each wants a fruit, and some are missing.</summary>
public sealed class MO404Scene : Lecture
{
    private const string Film = "MO404_MOV0";
    /// <summary>
    /// Also the number of places on the big plate, so the fruits there and the missing ones
    /// together make 4 in every round.
    /// </summary>
    private const int Friends = 4;
    private const float FriendsApart = 345, FriendY = -215, FriendSize = 0.98f, PlateWidth = 640, PlateY = -290, FruitHeight = 112, FruitsApart = 128, UnitX = 480, UnitY = -450, UnitWidth = 380;

    /// <summary>
    /// Vezo has to stay last, because the stage takes friends[^1] as the one who greets and who
    /// reacts to a wrong plate.
    /// </summary>
    private static readonly SkeletonData[] s_friends = [Cast.Bimo, Cast.Dozo, Cast.Vezez, Cast.Vezo];

    /// <summary>The fruit on the big plate, the fruit on the little ones, how many lie there, how many are missing.</summary>
    private static readonly (Backdrop Where, Color Cloth, string Here, string New, int[] Units, int Missing, string Sum)[] s_rounds =
    [
        (Backdrops.Garden.In(Season.Summer), Colors.Green, "strawberry", "banana", [1, 2], 2, MO404_SoundKey.kr_m_na_32),
        (Backdrops.Cafe, Colors.Blue, "kiwi-fruit", "peach", [2, 1], 2, MO404_SoundKey.kr_m_na_32),
        (Backdrops.Orchard.In(Season.Autumn), Colors.Yellow, "green-apple", "tangerine", [2, 1], 2, MO404_SoundKey.kr_m_na_32),
        (Backdrops.Beach, Colors.Purple, "melon", "persimmon", [2, 3], 3, MO404_SoundKey.kr_m_na_34),
        (Backdrops.Kitchen, Colors.Orange, "blueberry", "cherry", [3, 1], 1, MO404_SoundKey.kr_m_2na_13),
    ];

    /// <summary>
    /// Built on the first read and then kept, so later reads return the same dictionary.
    /// </summary>
    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Film] = HungryFriends.Wait };

    public override IEnumerable<int> Numbers => [1, 2, 3, 4];

    protected override void Build()
    {
        var scene = new LectureScene<FilmFirstEntry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Film));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MO404_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                LongTable.Add(stage.Node, round.Cloth, order: 15);
                (stage.task, stage.sum) = (i == 0 ? MO404_SoundKey.kr_m_na_38 : MO404_SoundKey.WhichPlate, round.Sum);
                // Zip stops at the shorter side, so Friends has to equal the length of s_friends,
                // or somebody is left out.
                stage.friends = [.. s_friends.Zip(Arrange.Row(Friends, FriendsApart), (friend, at) => stage.Node.Figure(friend, at + new Vector2(0, FriendY), FriendSize, order: 10))];
                stage.vessel = Plate(stage.Node);
                var places = Arrange.Row(Friends, FruitsApart).Select(static at => at + new Vector2(0, 38)).ToArray();
                // With 3 missing, here is 1: the first place gets a fruit and the other three get
                // gaps, so only a little plate with 3 fruits is taken.
                var here = Friends - round.Missing;
                stage.fruits = [.. places[..here].Select(at => stage.vessel.Node.Picture(Pictures.Get(round.Here), at, FruitHeight, order: 24).Node)];
                stage.focus = [.. places[here..].Select(at => stage.vessel.Node.Picture(s_gap, at, FruitHeight, order: 23).Node)];
                // Shuffling keeps the right plate from having a fixed side; whichever comes first
                // stands on the left. One of the two counts has to equal Missing, or the stage
                // could accept neither.
                stage.dragUnits = [.. Game.Current.Random.Shuffle(round.Units).Select((count, side) => Unit(stage.Node, round.New, count, side == 0 ? -UnitX : UnitX))];
            });
    }

    private static DropPlace Plate(Node stage)
    {
        var plate = new Node("big plate", stage) { LocalPosition = new(0, PlateY, 0) };
        Dish(plate, PlateWidth, order: 20);
        plate.Area(new(PlateWidth, 260), new(0, 20));
        return plate.Add<DropPlace>();
    }

    private static MO404_DragUnit Unit(Node stage, string fruit, int count, float x)
    {
        var unit = new Node($"{count} {fruit}", stage) { LocalPosition = new(x, UnitY, 0) };
        Dish(unit, UnitWidth, order: 30);
        unit.Area(new(UnitWidth, 170), new(0, 10));
        // The number sign goes to the outer side, left on the left plate and right on the right
        // one. The stage judges by fruits.Length, so the array holds exactly count nodes.
        return unit.Add<MO404_DragUnit>(own => (own.number, own.fruits) =
            (unit.NumberSign(count, new(x < 0 ? -160 : 160, 74), 84, order: 33).Node, [.. Arrange.Row(count, FruitHeight * 0.95f).Select(at => unit.Picture(Pictures.Get(fruit), at + new Vector2(0, 22), FruitHeight, order: 31).Node)]));
    }

    /// <summary>A flat plate, seen from the side.</summary>
    private static void Dish(Node parent, float width, int order)
    {
        var plate = Things.Plate(width);
        // The picture's own node is flattened, not the parent, so fruits and signs under the same
        // parent keep their shape.
        parent.Picture(plate, new(0, -10), order: order).Node.LocalScale = new(1, 0.62f, 1);
    }

    /// <summary>Where a fruit is missing.</summary>
    private static readonly Picture s_gap = Picture.Draw("gap for a fruit", 100, 100, static p =>
    {
        p.Fill(Shape.Circle(46), Color.Rgb(0xDCE3EE));
        p.Text("?", Rect.Around(new(0, 3), new(90)), new() { Size = 66, Color = Color.Rgb(0x8A93AC), Align = new(0.5f) });
    });
}
