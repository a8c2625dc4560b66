namespace Tovana.Contents.Math.MM677;

/// <summary>Five graphs of what friends like: a fruit, an animal, a game, a trip and a cake. Each time the friends get what the graph says.</summary>
public sealed class MM677Scene : Lecture
{
    private const float HostAt = -560, GraphAt = 90, GraphY = 85, AnswersY = -425, CardSize = 176, CardsApart = 230, RowHeight = 130;

    /// <summary>Whose faces stand for what they like.</summary>
    private static readonly SkeletonData[] s_friends = [Cast.Bimo, Cast.Vezez, Cast.Dozo, Cast.Komi, Cast.Vezo, Cast.Rudov, Cast.Dodu, Cast.Ziri, Cast.Vovev];

    private static readonly GraphLook s_faces = new(Cell: 112, HasPictures: true), s_smallFaces = s_faces with { Cell = 88 };

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Garden, Cast.Bimo, s_smallFaces, [("red apple", Colors.Red, 3), ("banana", Colors.Yellow, 5), ("strawberry", Colors.Pink, 1)], 1,
            new(Backdrops.Park, "eat", "banana", Cast.Komi, Cast.Vezo, Cast.Rudov, Cast.Dodu, Cast.Ziri) { Gives = Cast.Bimo }, HasFriends: true),
        new(Backdrops.Meadow.In(Season.Spring), Cast.Vezez, null, [("cat", Colors.Orange, 4), ("rabbit", Colors.Purple, 3), ("dog", Colors.Blue, 6)], 2,
            new(Backdrops.Garden.In(Season.Spring), "wave", null, Cast.Vezez, Animals.Get("dog"), Cast.Komi)),
        new(Backdrops.Playground, Cast.Dozo, new(6, 76, HasNumbers: true), [("kite", Colors.Purple, 2), ("soccer ball", Colors.Green, 6), ("roller skate", Colors.Orange, 4)], 0,
            new(Backdrops.Meadow.In(Season.Autumn), "jump", "kite", Cast.Dozo, Cast.Dodu)),
        new(Backdrops.Park.In(Season.Summer), Cast.Komi, new(6, 84, Lies: true, HasNumbers: true), [("mountain", Colors.Green, 4), ("ferris wheel", Colors.Red, 6), ("beach with umbrella", Colors.Blue, 3)], 1,
            new(Backdrops.AmusementPark, "correct", "balloon", Cast.Komi, Cast.Vezez, Cast.Bimo)),
        new(Backdrops.Orchard.In(Season.Autumn), Cast.Zerodavi, s_faces, [("doughnut", Colors.Pink, 3), ("cupcake", Colors.Purple, 2), ("shortcake", Colors.Red, 4)], 2,
            new(Backdrops.Room, "eat", "shortcake", Cast.Zerodavi, Cast.Rudov, Cast.Dodu, Cast.Ziri, Cast.Vovev), HasFriends: true),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 5);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MM677_ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Orange);
        scene.Share.successParticle = scene.Share.Node.Effect(Particles.Clear, order: 80);
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MM677_Stage>(stage =>
            {
                // The first one also tells what it is all about.
                stage.records = i == 0 ? 2 : 1;
                var place = stage.graphObj = new Node("question", stage.Node);
                round.Place.AddTo(place);
                stage.host = place.Figure(round.Host, new(HostAt, round.Place.Where(Place.Ground).Bottom - 40), 0.85f, order: 20);
                var kinds = round.Look is { } look ? AddGraph(place, round, look) : AddTallies(place, round);
                stage.answer = kinds[round.Answer];
                stage.towers = i == 0 ? [.. kinds.Select(Tower)] : [];
                stage.quizItemObjList = i == 0
                    ? place.NumberCards<BaseClickItem>([.. round.Kinds.Select(static kind => kind.Count)], new(GraphAt, AnswersY), CardsApart)
                    : [.. round.Kinds.Select((kind, index) => place.Answer<BaseClickItem>(index, Card(kind.Name), new(GraphAt + ((index - 1) * CardsApart), AnswersY), CardSize))];
                stage.answerIndexList = [i == 0 ? round.Kinds[round.Answer].Count : round.Answer];
                stage.outroObj = new Node("outro", stage.Node);
                AddOutro(stage.outroObj, round.Ending);
            });
    }

    private static Node[] AddGraph(Node place, Round round, GraphLook look)
    {
        var friends = new Queue<Picture>(round.HasFriends ? s_friends.Select(static friend => friend.ToPicture(FacePart.Head, Mood.Calm, 200)) : []);
        var graph = Graph.Add(place, new(GraphAt, GraphY), look,
        [
            .. round.Kinds.Select(kind => new GraphKind(Look(kind.Name), kind.Color, kind.Count,
                round.HasFriends ? [.. Enumerable.Range(0, kind.Count).Select(_ => friends.Dequeue())] : null)),
        ]);
        graph.Node.Get<SpriteRenderer>()!.OnPosts();
        foreach (var bar in graph.Bars)
            bar.FillAll();
        return [.. graph.Bars.Select(static bar => bar.Node)];
    }

    /// <summary>The friends above a kind can be touched one by one, in place of their whole bar.</summary>
    private static Node[] Tower(Node kind)
    {
        kind.Get<Collider>()!.Enabled = false;
        Node[] friends = [.. kind.Get<GraphBar>()!.Filled];
        foreach (var friend in friends)
            friend.Area(new(s_smallFaces.Cell * 1.1f));
        return friends;
    }

    private static Node[] AddTallies(Node place, Round round)
    {
        var board = place.Picture(s_board, new(GraphAt, GraphY), order: 10).OnPosts().Node;
        return [.. round.Kinds.Select((kind, i) =>
        {
            var row = CountRow.Add(board, Look(kind.Name), new(0, (1 - i) * (RowHeight + 40)), RowHeight, 6, order: 12);
            row.Show(kind.Count);
            return row.Node;
        })];
    }

    private static void AddOutro(Node outro, Ending ending)
    {
        ending.Place.AddTo(outro);
        SkeletonData[] all = ending.Gives is { } host ? [host, .. ending.Who] : ending.Who;
        foreach (var (who, at) in all.Zip(ending.Place.Row(Place.Ground, all.Length)))
        {
            var friend = outro.Figure(who, at - new Vector2(0, 50), 0.95f, order: 20);
            friend.State.Set(0, who == ending.Gives ? "greeting" : ending.Act, loop: true);
            if (ending.Holds is { } thing && who != ending.Gives)
                friend.Hold(Pictures.Get(thing), 130);
        }
    }

    /// <summary>An animal as it lives in all lectures, or else a thing.</summary>
    private static Picture Look(string name) => name switch
    {
        "cat" or "dog" or "rabbit" => Animals.Get(name).Icon(),
        "mountain" => s_mountain,
        _ => Pictures.Get(name),
    };

    private static Picture Card(string name)
    {
        var look = Look(name);
        return Picture.Draw($"card with {name}", CardSize, CardSize, p =>
        {
            p.Solid(Craft.Box(0, 0, CardSize - 4, CardSize - 4, 30), Colors.Orange, 9);
            p.Fill(Craft.Box(0, 4, CardSize - 26, CardSize - 34, 20), Color.Rgb(0xFFFDF6));
            p.Draw(look, Rect.Around(new(0, 4), new(CardSize - 58)));
        });
    }

    private static readonly Picture s_mountain = Picture.Draw("mountain with snow", 240, 220, static p =>
    {
        p.Fill(Shape.Rounded(14, new(10, -100), new(66, 40), new(116, -100)), Color.Rgb(0x8FA3B8));
        p.Fill(Shape.Rounded(14, new(-116, -100), new(-24, 104), new(70, -100)), Color.Rgb(0x74889F));
        p.Fill(Shape.Rounded(5, new(-54, 38), new(-24, 104), new(6, 40), new(-10, 54), new(-24, 36), new(-40, 52)), Color.White);
    });

    private static readonly Picture s_board = Picture.Draw("board with tallies", 600, 560, static p =>
    {
        p.Solid(Craft.Box(0, 0, 596, 556, 36), Color.Rgb(0x3F8F6B), 10);
        for (var i = -1; i <= 1; i++)
            p.Fill(Craft.Box(0, i * (RowHeight + 40), 564, RowHeight + 26, 24), Color.Rgb(0xFFFDF6));
    });

    /// <summary>Where the friends get what they wanted.</summary>
    private sealed record Ending(Backdrop Place, string Act, string? Holds, params SkeletonData[] Who)
    {
        /// <summary>Who is there, too, but likes something else.</summary>
        public SkeletonData? Gives { get; init; }
    }

    /// <param name="Look">None: there are tally marks.</param>
    /// <param name="Answer">The kind that is asked for.</param>
    /// <param name="HasFriends">Whether each cell shows who likes it.</param>
    private sealed record Round(Backdrop Place, SkeletonData Host, GraphLook? Look, (string Name, Color Color, int Count)[] Kinds, int Answer, Ending Ending, bool HasFriends = false);
}
