namespace Tovana.Contents.Coding.C0364;

/// <summary>Animals hide in the cold. A rover asks, the child says yes or no, and a tree of questions leads to each of them.</summary>
public sealed class C0364Scene : Lecture
{
    private const float ButtonSize = 210, RoverHeight = 270;

    private static readonly SkeletonData s_rover = Rigs.Prop(Things.Rover(), RoverHeight);

    /// <summary>Where each question is asked.</summary>
    private static readonly Dictionary<int, Backdrop> s_places = new()
    {
        [1] = Backdrops.SnowField,
        [2] = Backdrops.IceFloes,
        [3] = Backdrops.SnowField.At(Daytime.Evening),
        [4] = Backdrops.IceFloes.At(Daytime.Evening),
        [5] = Backdrops.IceFloes.At(Daytime.Night),
        [7] = Backdrops.SnowField.At(Daytime.Night),
    };

    protected override void Build()
    {
        var scene = new LectureScene<TickEntry, C0364_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xE4F1FB));
        scene.Stage<C0364_IntroStage>(static stage =>
        {
            Backdrops.SnowField.AddTo(stage.Node);
            stage.vezez = stage.Node.Figure(Cast.Vezez, new(-470, -400), 1.15f, order: 20);
            stage.rover = stage.Node.Figure(s_rover, new(130, -400), 1.1f, order: 30);
            (stage.yes, stage.no) = Buttons(stage.Node, new(-40, 140), new(300, 140));
        });
        scene.Stage<C0364_MainStage>(stage =>
        {
            stage.main = scene.Entry;
            var (quiz, found) = (new Node("quiz", stage.Node), new Node("found", stage.Node));
            stage.quizStep = quiz.Add<QuizStep>(step => AddQuiz(step, quiz));
            stage.completeStep = found.Add<CompleteStep>(step => AddFound(step, found));
        });
        scene.Stage<C0364_OutroStage>(static stage =>
        {
            Backdrops.IceFloes.AddTo(stage.Node);
            stage.vezez = stage.Node.Figure(Cast.Vezez, new(0, -330), 1.05f, order: 20);
            Vector2[] places = [new(-520, -430), new(-230, -450), new(-440, -30), new(440, -30), new(-300, -270), new(300, -290), new(500, -330)];
            stage.animalDict = C0364_AnimalData.All.Zip(places).ToDictionary(static pair => pair.First.AnimalType, pair =>
                stage.Node.Figure(pair.First.Figure, pair.Second, order: pair.Second.Y < -380 ? 40 : 10, height: pair.First.Home == Backdrops.UnderWater ? 160 : 230));
        });
        scene.CountsOpening();
    }

    private static void AddQuiz(QuizStep quiz, Node parent)
    {
        quiz.places = s_places.ToDictionary(static place => place.Key, place =>
        {
            var node = new Node($"question {place.Key}", parent);
            place.Value.AddTo(node);
            return node;
        });
        parent.Picture(Things.Board(450, 450), new(-350, 150), order: 25).OnPosts();
        quiz.card = parent.Picture(Things.Card(), new(-350, 150), order: 30);
        quiz.rover = parent.Figure(s_rover, new(0, -430), order: 40);
        (quiz.yes, quiz.no) = Buttons(parent, new(-480, -330), new(480, -330));
        quiz.map = C0364_Tree.Add(parent, new(310, 130), 0.66f, order: 20);
        quiz.right = parent.Effect(Particles.Stars);
    }

    private static void AddFound(CompleteStep found, Node parent)
    {
        found.animalDict = C0364_AnimalData.All.ToDictionary(static animal => animal.AnimalType, animal =>
        {
            var home = new Node($"home of the {animal.Name}", parent);
            animal.Home.AddTo(home);
            return (home, home.Figure(animal.Figure, new(0, animal.Home == Backdrops.UnderWater ? -160 : -330), order: 10, height: 430));
        });
        found.tree = C0364_Tree.Add(parent, new(0, 130), 0.95f, order: 30);
        found.vezez = parent.Figure(Cast.Vezez, new(-520, -430), 1.05f, order: 50);
        found.rover = parent.Figure(s_rover, new(500, -430), order: 50);
        found.rover.Node.Area(new(380, 300), new(0, 140));
        found.clear = parent.Effect(Particles.Clear);
    }

    private static (Node Yes, Node No) Buttons(Node parent, Vector2 yes, Vector2 no)
    {
        return (Add(true, yes), Add(false, no));

        Node Add(bool isYes, Vector2 at)
        {
            var button = parent.Picture(Things.Thumb(isYes, ButtonSize), at, order: 50).Node;
            button.Add<CircleCollider>(static area => (area.Radius, area.IsTrigger) = (ButtonSize / 2, true));
            return button;
        }
    }
}
