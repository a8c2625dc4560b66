namespace Tovana.Contents.Math.MN505;

/// <summary>A village with five families. Ten of each live in a big house, the others in a small one.</summary>
public sealed class MN505Scene : Lecture
{
    private const int Tens = 10;
    private const float PersonHeight = 142, PeopleApart = 108, TensX = -390, OnesX = 420, GroundY = -205, RowsApart = 148, SignsY = -432, ParadeY = -180;

    private static readonly Visit[] s_visits =
    [
        new("dwarf", Colors.Red, "red", "A strawberry", Backdrops.Meadow, 2, [12, 2, 11], MN505_SoundKey.kr_mn505_na_08, Height: 108),
        new("cat", Colors.Blue, "blue", "The sky", Backdrops.Meadow.In(Season.Spring), 4, [4, 13, 14], MN505_SoundKey.kr_mn505_na_09),
        new("pig", Colors.Green, "green", "Grass", Backdrops.Meadow.In(Season.Autumn), 1, [10, 11, 12], MN505_SoundKey.kr_mn505_na_10),
        new("rabbit", Colors.Yellow, "yellow", "A lemon", Backdrops.SnowField, 5, [15, 5, 16], MN505_SoundKey.kr_mn505_na_11),
        new("ghost", Colors.Purple, "purple", "A plum", Backdrops.Meadow.At(Daytime.Night), 3, [3, 14, 13], MN505_SoundKey.kr_mn505_na_12),
    ];

    /// <summary>Houses in which nobody is at home.</summary>
    private static readonly (Color Roof, string ColorName)[] s_empty = [(Color.Rgb(0x8F98AC), "gray"), (Color.Rgb(0x5E3F31), "brown")];

    /// <summary>Where houses stand on the map. Whose is where is different in each play.</summary>
    private static readonly Vector2[] s_places = [new(-190, 235), new(500, 170), new(-500, -250), new(150, -120), new(520, -300), new(-540, 90), new(170, 260)];

    public override IEnumerable<int> Numbers => s_visits.Select(static visit => Tens + visit.Ones);

    public override IEnumerable<string> Sums => s_visits.Select(static visit => Sum(visit.Ones));

    protected override void Build()
    {
        var scene = new LectureScene<MN505Entry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE59A));
        scene.Stage<MN505_Stage01>(static stage =>
        {
            Backdrops.Meadow.AddTo(stage.Node);
            stage.peoples = [.. s_visits.Zip(Arrange.Row(s_visits.Length, 240), (visit, at) => Person(stage.Node, visit.Who, at + new Vector2(0, ParadeY), 260, 20))];
            var drum = stage.Node.Picture(Pictures.Get("long-drum"), new(0, -385), 270, order: 30).Node;
            drum.Area(new(270));
            stage.drum = drum.Add<ClickableObject>();
        });
        var places = Game.Current.Random.Shuffle(s_places);
        foreach (var (i, visit) in s_visits.Index())
            scene.Stage<MN505Stage>(stage =>
            {
                (stage.task, stage.hint, stage.sum) = (visit.Task, $"{visit.Like} is {visit.ColorName}. Which roof is {visit.ColorName}?", Sum(visit.Ones));
                FillMap(stage, i, places);
                FillPlace(stage, visit);
            });
    }

    private static string Sum(int ones) => Formula.Sum(Tens, ones);

    private static void FillMap(MN505Stage stage, int visit, Vector2[] places)
    {
        stage.map = new("map", stage.Node);
        stage.map.Picture(MN505_Pictures.Map(s_places), default, 1080, order: 100);
        var families = s_visits.Zip(places, (visit, at) => MN505House2.Add(stage.map, $"house of a {visit.Who}", at, visit.Roof, visit.ColorName)).ToArray();
        for (var i = 0; i < visit; i++)
            families[i].StandOpen(Tens + s_visits[i].Ones);
        stage.house2 = families[visit];
        stage.houses = [.. families[visit..], .. s_empty.Zip(places[s_visits.Length..], (house, at) => MN505House2.Add(stage.map, "empty house", at, house.Roof, house.ColorName))];
    }

    private static void FillPlace(MN505Stage stage, Visit visit)
    {
        var place = stage.place = new("place", stage.Node);
        visit.Where.AddTo(place);
        stage.bigHouse = MN505House.Add(place, new(TensX, 65), 400, visit.Roof, isLarge: true);
        stage.smallHouse = MN505House.Add(place, new(OnesX, 17), 330, visit.Roof);
        stage.tens = [.. Arrange.Rows(Tens, 2, new(PeopleApart, RowsApart)).Select(at => Person(place, visit.Who, at + new Vector2(TensX, GroundY - (RowsApart / 2)), visit.Height, at.Y > 0 ? 20 : 21))];
        stage.ones = [.. Arrange.Row(visit.Ones, PeopleApart).Select(at => Person(place, visit.Who, at + new Vector2(OnesX, GroundY - (RowsApart / 2)), visit.Height, 20))];
        stage.answers = new Node("signs", place) { LocalPosition = new(0, SignsY, 0) }.Add<AnswerRow>();
        stage.signs = [.. visit.Signs.Select(number => Sign(stage.answers.Node, number))];
        stage.correct = stage.signs[Array.IndexOf(visit.Signs, Tens + visit.Ones)];
        stage.ofOneHouse = stage.signs[Array.FindIndex(visit.Signs, static number => number <= Tens)];
    }

    private static MN505People Person(Node parent, string who, Vector2 at, float height, int order)
    {
        var person = Guests.Get(who);
        return parent.Figure(person, at, height: height, order: order).Node.Add<MN505People>();
    }

    private static Node Sign(Node parent, int number)
    {
        var picture = MN505_Pictures.Sign(number);
        var sign = new Node($"sign {number}", parent);
        sign.Picture(picture, default, order: 40);
        sign.Area(picture.Size);
        return sign;
    }

    /// <summary>A family: who they are, their roof, what its colour is called and what else has it, where they live, how many live in the small house, what the signs show, the key of the task, and how tall they are without their hats.</summary>
    private sealed record Visit(string Who, Color Roof, string ColorName, string Like, Backdrop Where, int Ones, int[] Signs, string Task, float Height = PersonHeight);
}
