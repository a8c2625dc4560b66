namespace Tovana.Contents.Coding.Poses;

/// <summary>A lecture in which a child learns poses from a model, and a robot learns them from the child.</summary>
[SoundsOf(typeof(Booth), typeof(LearningRobot))]
public abstract class PosesScene : Lecture
{
    private const float SlotsAt = -209, SlotsApart = 112, SlotHeight = 102, CardWidth = 196, CardHeight = 216, CardsApart = 240, RowY = -375;

    /// <summary>Puts both pictures and a row for the collected cards into a stage.</summary>
    /// <param name="view">What is behind the model and the child.</param>
    /// <param name="onCards">Who is seen on the cards that the child gets.</param>
    /// <param name="questions">The poses in the order in which they are shown.</param>
    protected static void AddPoses(PoseStage stage, SkeletonData model, SkeletonData onCards, Picture view, IReadOnlyList<PoseQuestion> questions)
    {
        stage.mirror = PoseMirror.Add(stage.Node, model, onCards, view, questions);
        stage.mirror.AddHelp();
        stage.mirror.AddCheck();
        (stage.questions, stage.cardHeight) = (questions, SlotHeight);
        stage.row = new Node("row", stage.Node) { LocalPosition = new(0, SlotsAt, 0) };
        stage.row.Picture(Things.Board((SlotsApart * questions.Count) + 30, SlotHeight + 34), default, order: 303);
        var look = Things.Slot(SlotHeight * 0.94f, SlotHeight, radius: 16);
        stage.slots = [.. Arrange.Row(questions.Count, SlotsApart).Select(at => stage.row.Picture(look, new(at.X, 0), order: 305).Node)];
    }

    /// <summary>Lays the cards below the robot.</summary>
    /// <param name="who">Who is on the cards.</param>
    /// <param name="lessons">What the robot says of each pose, and what it does then.</param>
    protected static void AddLesson(PoseLesson stage, SkeletonData who, IReadOnlyList<(StandingPose Pose, string Says, IReadOnlyList<string> Moves)> lessons)
    {
        stage.row = stage.Node.Picture(Things.Board((CardsApart * lessons.Count) + 30, CardHeight + 50), new(0, RowY), order: 30).Node;
        stage.lessons = [.. lessons.Zip(Arrange.Row(lessons.Count, CardsApart), (lesson, at) =>
            (stage.Node.Picture(lesson.Pose.ToCard(who, CardWidth, CardHeight), at + new Vector2(0, RowY), order: 40).Node, lesson.Says, lesson.Moves))];
        stage.particle = stage.Node.Effect(Particles.Stars, order: 100);
    }
}
