/*
 * Starts the app without a host or lectures and gives tests ways to touch it and to look at its
 * popups. The constructor listens to the log before the app begins, so failures at the start are
 * collected too. End and Step move the game's time, and the taps build on Step. The collected
 * failures are judged in Dispose, so a test whose body passed can still fail there.
 */
namespace Tovana.App.Tests;

/// <summary>The whole app without a lecture, touched as a child touches it. Any failure in its log fails the test.</summary>
public abstract class RunningApp : IDisposable
{
    private readonly Game.Scope _here;

    protected RunningApp()
    {
        _here = Game.Enter();
        Game.Log.Received += line =>
        {
            if (line.IsFailure)
                Failures.Add($"{line.Text}\n{line.Trace}");
        };
        End(AppStart.Begin(Game, host: null, Array.Empty<Lecture>()));
        new Node("Events").Add<EventSystem>();
        GameDataManager.Instance.SetCurrentSceneData(new LectureDataInfo { courseCode = "MT101" });
    }

    protected static Vector2 Middle { get; } = new(960, 540);

    protected Game Game { get; } = new();
    protected List<string> Failures { get; } = [];

    public void Dispose()
    {
        _here.Dispose();
        Game.Dispose();
        // Comes after the game is closed, so failures logged while closing count as well.
        Assert.True(Failures.Count == 0, string.Join("\n", Failures));
        GC.SuppressFinalize(this);
    }

    protected void End(Task task)
    {
        Assert.True(Game.StepUntil(() => task.IsCompleted, 5));
        // Throws the task's own exception if it failed, not one wrapped in an AggregateException.
        task.GetAwaiter().GetResult();
    }

    protected void Step(float seconds)
    {
        // Counts each step as a sixtieth of a second, so 0.2 gives about 12 steps.
        for (var time = 0f; time < seconds; time += 1 / 60f)
            Game.Step();
    }

    protected void Tap(Vector2 place)
    {
        Game.Input.Tap(place).Forget();
        Step(0.2f);
    }

    /// <summary>Taps what has this name, wherever it stands.</summary>
    protected void Tap(string name) => Tap(PlaceOf(name));

    /// <summary>
    /// The middle is the sum of a quarter of each corner: x values of 100, 300, 300 and 100 give 25
    /// + 75 + 75 + 25 = 200. The name must belong to an active button below the popup manager.
    /// </summary>
    protected Vector2 PlaceOf(string name) => Find(name)!.Node.Rect!.WorldCorners.Aggregate(Vector2.Zero, static (sum, corner) => sum + (new Vector2(corner.X, corner.Y) / 4));

    /// <summary>Whatever can be pressed below a node is on the screen.</summary>
    protected void AssertWithinReach(Node node)
    {
        // Only the x values are checked. Without an active button, Min throws, so an empty node
        // fails the test too.
        var corners = node.FindAll<Button>(Among.Active).SelectMany(static button => button.Node.Rect!.WorldCorners).Select(static corner => corner.X).ToArray();
        Assert.InRange(corners.Min(), 0, Game.Screen.Width);
        Assert.InRange(corners.Max(), 0, Game.Screen.Width);
    }

    protected Button? Find(string name) => PopupManager.Instance.Node.FindAll<Button>(Among.Active).FirstOrDefault(button => button.Node.Name == name);
}
