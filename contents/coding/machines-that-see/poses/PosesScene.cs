namespace Tovana.Contents.Coding.Poses;

/// <summary>A lecture in which a child learns poses from a model, and a robot learns them from the child.</summary>
[SoundsOf(typeof(Booth), typeof(LearningRobot))]
public abstract class PosesScene : Lecture
{
    private const float SlotsAt = -209, SlotsApart = 112, SlotHeight = 102, BoardSize = 380, BoardX = 330, BoardY = 110, CardWidth = 196, CardHeight = 216, TableY = -405, TableEdge = -265;

    /// <summary>Puts both pictures and a row for the collected cards into a stage.</summary>
    /// <param name="view">What is behind the model and the child.</param>
    /// <param name="poses">They come in another order in every play.</param>
    /// <param name="searches">The keys of the lines that ask for the first card, the second, and so on.</param>
    protected static void AddPoses(PoseStage stage, SkeletonData model, SkeletonData other, Picture view, IEnumerable<PoseQuestion> poses, IReadOnlyList<string> searches)
    {
        PoseQuestion[] questions = [.. Game.Current.Random.Shuffle(poses).Zip(searches, static (pose, search) => pose with { Search = search })];
        stage.mirror = PoseMirror.Add(stage.Node, model, other, view, questions);
        stage.mirror.AddHelp();
        (stage.questions, stage.cardHeight) = (questions, SlotHeight);
        stage.row = new Node("row", stage.Node) { LocalPosition = new(0, SlotsAt, 0) };
        stage.row.Picture(Things.Board((SlotsApart * questions.Length) + 30, SlotHeight + 34), default, order: 303);
        var look = Things.Slot(SlotHeight * 0.94f, SlotHeight, radius: 16);
        stage.slots = [.. Arrange.Row(questions.Length, SlotsApart).Select(at => stage.row.Picture(look, new(at.X, 0), order: 305).Node)];
    }

    /// <summary>Puts a board beside the robot, and the cards onto a table before it.</summary>
    /// <param name="who">Who is on the cards.</param>
    /// <param name="lessons">What the robot says of each pose, and what it does then.</param>
    protected static void AddLesson(PoseLesson stage, SkeletonData who, IReadOnlyList<(StandingPose Pose, string Says, IReadOnlyList<string> Moves)> lessons)
    {
        stage.Node.AddTabletop(Colors.Wood, order: 20, TableEdge);
        var board = stage.Node.Picture(Things.Board(BoardSize, BoardSize), new(-BoardX, BoardY), order: 8).OnPosts().Node;
        board.Area(new(BoardSize + 60));
        stage.board = board;
        stage.AddPile(board, kind: null, lessons.Count, static _ => default);
        var cards = new Node("cards", stage.Node);
        var moves = new Dictionary<LessonCard, IReadOnlyList<string>>();
        foreach (var (i, (pose, says, doing)) in lessons.Index())
            moves.Add(LessonCard.Add(cards, pose.ToCard(who, CardWidth, CardHeight), pose.Arms, says, reason: "", order: 40 + i), doing);
        stage.moves = moves;
        stage.table = cards.Add<CardTable>(table => (table.cards, table.places) = ([.. moves.Keys], [.. Arrange.Row(moves.Count, CardWidth + 44).Select(static at => new Vector2(at.X, TableY))]));
    }
}
