namespace Tovana.Contents.Math.MM675;

/// <summary>Farm animals that are counted on a board, go into a graph, and are read off it.</summary>
public class MM675Scene : Lecture
{
    /// <summary>The middle of the left and of the right half of every screen.</summary>
    private const float Half = 360;

    private const int MostOfAKind = 7;
    private const float BoardsY = 25, ObjectsY = -200, SignY = -80, SignSize = 136, CardsY = -452, CardSize = 124, Apart = 262;

    protected static Herd Goats(int count) => new("goat", count, Colors.Purple);

    protected static Herd Pigs(int count) => new("pig", count, Colors.Pink);

    protected static Herd Chickens(int count) => new("chicken", count, Colors.Orange, 160);

    protected static Herd Chicks(int count) => new("chick", count, Colors.Yellow, 115);

    /// <summary>The animals of the six stages. In none of them are there equally many of two kinds.</summary>
    protected virtual Herd[][] Herds =>
    [
        [Goats(3), Pigs(5)], [Chickens(6), Chicks(4)],
        [Goats(4), Pigs(7), Chickens(2)], [Chicks(5), Goats(2), Pigs(6)],
        [Goats(5), Chickens(3), Chicks(7)], [Pigs(4), Chicks(2), Chickens(6)],
    ];

    /// <summary>Where they play: the first two stages, the next two, and the last.</summary>
    protected virtual Backdrop[] Places => [Backdrops.FarmYard.In(Season.Spring), Backdrops.Meadow.In(Season.Summer), Backdrops.InsideTheBarn];

    /// <summary>How the graph looks, and how many tally marks have room on the board.</summary>
    protected virtual (GraphLook Graph, int Marks) Look => (new(MostOfAKind, 64, HasNumbers: true), MostOfAKind);

    /// <summary>So long one looks at a full graph before a question is asked about it.</summary>
    protected virtual float RestBeforeBars => 0.65f;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MM675_ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Green);
        scene.Share.smallCorrectParticle = scene.Share.Node.Effect(Particles.Pop, order: 80);
        scene.Share.largeCorrectParticle = scene.Share.Node.Effect(Particles.SmallTwinkle, order: 80);
        scene.Share.clearParticle = scene.Share.Node.Effect(Particles.Clear, order: 80);
        foreach (var (i, kinds) in Herds.Index())
        {
            var place = Places[i / 2];
            // The first two stages name their kinds in this order. Later the longest bar stands elsewhere in every play.
            var herds = i < 2 ? kinds : Game.Current.Random.Shuffle(kinds);
            if (i < 2)
                scene.Stage<MM675_IntroStage>(stage => BuildIntro(stage, place, herds));
            else if (i < 4)
                scene.Stage<MM675_GraphStage>(stage =>
                {
                    place.AddTo(stage.Node);
                    AddBoards(stage, stage.Node, -Half, herds);
                    stage.restSeconds = RestBeforeBars;
                });
            else
                scene.Stage<MM675_CardStage>(stage => BuildCards(stage, place, herds));
        }
    }

    private void BuildIntro(MM675_IntroStage stage, Backdrop place, Herd[] herds)
    {
        stage.place = place.AddTo(stage.Node);
        stage.view = new Node("view", stage.Node);
        stage.way = 2 * Half;
        stage.restSeconds = 2.5f;
        AddBoards(stage, stage.view, Half + 20, herds);
        var ground = place.Where(Place.Ground).Bottom;
        stage.animals =
        [
            .. herds.Select((herd, row) => Arrange.Row(herd.Count, MathF.Min(190, 760f / herd.Count)).Select((at, i) =>
                herd.AddTo(stage.view, new(at.X - Half + 30 + (row * 20), ground + 10 - (row * 180) - (i % 2 * 30)), order: 20 + (row * 10) + (i % 2))).ToArray()),
        ];
    }

    private void AddBoards(MM675_TallyStage stage, Node view, float boardAt, Herd[] herds)
    {
        stage.herds = herds;
        stage.board = MM675_Board.Add(view, new(boardAt, BoardsY), herds, Look.Marks);
        stage.graph = AddGraph(view, boardAt + (2 * Half), herds);
    }

    private Graph AddGraph(Node view, float at, Herd[] herds)
    {
        var graph = Graph.Add(view, new(at, BoardsY), Look.Graph, [.. herds.Select(static herd => herd.Kind)]);
        graph.Node.Get<SpriteRenderer>()!.OnPosts();
        return graph;
    }

    private void BuildCards(MM675_CardStage stage, Backdrop place, Herd[] herds)
    {
        place.AddTo(stage.Node);
        stage.graph = AddGraph(stage.Node, Half, herds);
        var places = Arrange.Row(herds.Length, Apart);
        stage.Node.Picture(s_tray, new(-Half, CardsY), order: 30);
        // No number lies below its own animal.
        var aside = Game.Current.Random.Pick([1, 2]);
        stage.numberCards = [.. places.Select((at, i) => Number(stage.Node, herds[(i + aside) % herds.Length].Count, new(at.X - Half, CardsY)))];
        stage.objectCards = [.. herds.Select((herd, i) => Object(stage, herd, new(places[i].X - Half, ObjectsY), i))];
    }

    private static LoosePiece Number(Node stage, int number, Vector2 at)
    {
        var node = stage.Picture(Things.Card($"{number}", Colors.Blue, CardSize, CardSize), at, CardSize, order: 32).Node;
        node.Name = $"{number}";
        node.Area(new(CardSize + 20));
        return node.Add<LoosePiece>();
    }

    private static MM675_ObjectCard Object(MM675_CardStage stage, Herd herd, Vector2 at, int index)
    {
        var node = new Node(herd.Animal, stage.Node) { LocalPosition = new(at, 0) };
        node.Area(new(Apart - 10, 330), new(0, 10));
        var slot = Things.Slot(SignSize, SignSize);
        node.Picture(slot, new(0, SignY), order: 22);
        return node.Add<MM675_ObjectCard>(card =>
        {
            card.animal = (herd with { Height = herd.Height * 1.1f }).AddTo(node, new(0, -30), order: 20);
            card.bar = stage.graph.Bars[index];
            card.sign = node.Add<DropPlace>(sign => (sign.Spot, sign.Takes) = (static _ => new(0, SignY), piece => piece.Node.Name == $"{herd.Count}"));
        });
    }

    private static readonly Picture s_tray = Picture.Draw("tray for three numbers", 700, 150, static p =>
    {
        p.Solid(Craft.Box(0, 0, 696, 146, 40), Colors.Wood, 10);
        p.Fill(Craft.Box(0, 2, 664, 112, 28), Colors.Wood.Darker(0.16f));
    });
}
