namespace Tovana.Contents.Coding.C0861;

/// <summary>Biscuit waits before each thing in her way until the child tells her how to pass it.</summary>
public sealed class C0861_Stage : CommandStage, IShowsOnCard
{
    public const string Jump = "jump", Zigzag = "zigzag", Climb = "climb", GoThrough = "go through";

    /// <summary>In the order in which they come at first; later they come by chance.</summary>
    private static readonly Test[] s_tests =
    [
        new(DogObstacle.Hurdle, Jump, C0861_SoundKey.BimoHintNar_Jump, C0861_SoundKey.BoriJump, C0861_SoundKey.NoJump),
        new(DogObstacle.Poles, Zigzag, C0861_SoundKey.BimoHintNar_Zigzag, C0861_SoundKey.BoriZigzag, C0861_SoundKey.NoZigzag),
        new(DogObstacle.Ramp, Climb, C0861_SoundKey.BimoHintNar_Up, "", C0861_SoundKey.NoClimb),
        new(DogObstacle.Tunnel, GoThrough, C0861_SoundKey.BimoHintNar_Inside, "", C0861_SoundKey.NoThrough),
    ];

    public DogRun run = null!;
    public SkeletonRenderer bimo = null!;

    private Test _now = s_tests[0];
    private int _count;

    /// <summary>What the child has asked for last that doesn't help here.</summary>
    private string _refused = "";

    Node IShowsOnCard.OnCard => run.Dog.Node;

    protected override string Request => _now.Question;

    protected override IReadOnlyList<string> Whats { get; } = Game.Current.Random.Shuffle([C0861_SoundKey.BimoErrorNar1, C0861_SoundKey.BimoErrorNar2, C0861_SoundKey.BimoErrorNar3]);

    protected override string Silence => C0861_SoundKey.BimoErrorNar3;

    protected override string TouchCard => C0861_SoundKey.TouchPicture;

    protected override string Tick => C0861_SoundKey.Tick;

    protected override void OnCreate()
    {
        base.OnCreate();
        var dog = run.Dog;
        dog.Node.Area(dog.LocalBounds.Size, dog.LocalBounds.Center);
        WhenTapped(dog.Node, () =>
        {
            Wonder();
            AskAgainIfQuiet();
        });
    }

    protected override async Task Prepare()
    {
        _refused = "";
        _now = _count < s_tests.Length ? s_tests[_count] : Game.Random.Pick(s_tests);
        var running = run.RunTo(_now.Obstacle, Visit);
        WhenTapped(run.InTheWay!, AskAboutIt);
        if (_count++ == 0)
            await Say(C0861_SoundKey.BimoIntroGuideNar1);
        await running;
        await Say(_now.Question);
    }

    protected override bool IsWanted(string command) => command == _now.Command;

    protected override async Task Refuse(string command)
    {
        run.Dog.State.PlayOnce("wrong");
        // Whoever asks for the same again has heard why it doesn't help, and hears how to find what does.
        await Say(_refused == command ? C0861_SoundKey.SameThing : s_tests.First(test => test.Command == command).Refusal);
        _refused = command;
    }

    protected override async Task Obey(string command)
    {
        SoundLoader.PlaySfxFromKey(_now.Sound);
        await run.Pass(Visit);
        await (_count == 1 ? Say(C0861_SoundKey.BimoIntroGuideNar5) : Pause(1));
    }

    /// <summary>Whoever points at what is in the way means that she should get past it.</summary>
    private void AskAboutIt()
    {
        run.InTheWay!.Pulse();
        AskAgainIfQuiet();
    }

    protected override void Wonder()
    {
        SoundLoader.PlaySfxFromKey(C0861_SoundKey.BoriErorr);
        run.Dog.State.PlayOnce("curious");
    }

    /// <summary>Something in the way.</summary>
    /// <param name="Question">The key of what is asked there.</param>
    /// <param name="Refusal">The key of why its command doesn't help anywhere else.</param>
    private sealed record Test(DogObstacle Obstacle, string Command, string Question, string Sound, string Refusal);
}
