namespace Tovana.Modules.RobotLessons;

/// <summary>A robot that looks at things through its scanner, says what it sees, and is happier with each that it knows.</summary>
public sealed class LearningRobot : Component
{
    /// <summary>So long it only looks at a thing before it tells what it is.</summary>
    public const float SaysAfter = 0.7f;

    private const int InFront = 60;

    /// <summary>From a nod to a dance.</summary>
    private static readonly string[] s_joys = ["correct", "smile", "clap", "jump", "cheer", "dance"];

    public SkeletonRenderer figure = null!;

    /// <summary>How long it scans a thing, and how long it comes to the front.</summary>
    public float scanSeconds = 2.667f, comeSeconds = 0.5f;

    /// <summary>The key of what is heard when it sets out to a thing; else one hears its steps.</summary>
    public string drives = "";

    /// <summary>Its size at the front, if it grows on the way there.</summary>
    public float? near;

    public static LearningRobot Add(Node parent, SkeletonData robot, Vector2 feet, float height, int order)
    {
        var figure = parent.Figure(robot, feet, order: order, height: height);
        return figure.Node.Add<LearningRobot>(own => own.figure = figure);
    }

    /// <summary>Goes to a thing, unless it stands there already.</summary>
    /// <param name="aside">How far beside it the robot stops, on the side from which it comes; else it stands behind it.</param>
    public Task GoTo(Node thing, CancellationToken token, float aside = 0)
    {
        var (feet, x) = (figure.Node.Position, thing.Position.X);
        var goal = feet with { X = x + (feet.X < x ? -aside : aside) };
        if (MathF.Abs(goal.X - feet.X) < 1)
            return Task.CompletedTask;
        SoundLoader.PlaySfxFromKey(drives);
        return figure.Go(goal, Gait.Run, token, isHeard: drives.Length == 0);
    }

    /// <summary>Scans a thing, and tells what it is meanwhile; ends with both.</summary>
    /// <param name="looks">So long it only looks.</param>
    public Task Scan(LessonCard card, CancellationToken token, float looks = SaysAfter) => Scan(card.Node, card.says, token, looks);

    public async Task Scan(Node thing, string says, CancellationToken token, float looks = SaysAfter)
    {
        await Task.WhenAll(Look(thing, token), Tell(looks, says, token));
        Rest();
    }

    /// <summary>Scans a thing, thinks about it, and only then tells what it is; ends when it begins to.</summary>
    /// <param name="thought">The key of what it says while it thinks.</param>
    /// <param name="know">How it takes what it has seen: that goes with its words.</param>
    public async Task Ponder(LessonCard card, string thought, Action know, CancellationToken token)
    {
        await Look(card.Node, token);
        await ScanLight.Mark(card.Node, SoundLoader.Say(thought, token));
        Rest();
        know();
        SoundLoader.PlayFromKey(card.says);
    }

    /// <summary>Looks at nothing any more.</summary>
    public void Rest()
    {
        figure.LookAt(null);
        figure.State.Set(0, "idle", loop: true);
    }

    /// <summary>Is glad, and the gladder the more it knows.</summary>
    /// <param name="known">The share of all that it is to learn.</param>
    /// <returns>What it plays.</returns>
    public TrackEntry Rejoice(float known) => figure.State.PlayOnce(s_joys[(int)MathF.Round(Math.Clamp(known, 0, 1) * (s_joys.Length - 1))]);

    /// <summary>Comes to the front, to tell what it has learned.</summary>
    public void Come(Vector2 feet, string mood = "smile")
    {
        figure.SortingOrder = InFront;
        figure.Node.MoveTo(feet, comeSeconds);
        if (near is { } size)
            figure.Node.ScaleTo(size, comeSeconds);
        figure.State.Set(0, mood, loop: true);
    }

    /// <summary>Comes to the front, and dances there with its friends.</summary>
    public void Celebrate(Vector2 feet, IEnumerable<SkeletonRenderer> friends)
    {
        Come(feet, "dance");
        SoundLoader.PlaySfxFromKey(LearningRobot_SoundKey.KnowsAll);
        foreach (var one in friends)
            one.State.Set(0, "dance", loop: true);
    }

    private Task Look(Node thing, CancellationToken token)
    {
        figure.LookAt(thing);
        figure.State.Set(0, "curious", loop: true);
        SoundLoader.PlaySfxFromKey(LearningRobot_SoundKey.Scan);
        return ScanLight.Scan(thing, scanSeconds, token, thing.Get<LessonCard>()?.light);
    }

    private static async Task Tell(float looks, string line, CancellationToken token)
    {
        await Wait.Seconds(looks, token);
        await SoundLoader.Say(line, token);
    }
}
