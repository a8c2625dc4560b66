namespace Tovana.Contents.Coding.C0163;

/// <summary>The child tells the dinosaur to stand up, sit down, lie down or jump, as often as it likes.</summary>
public sealed class C0163_Stage : CommandStage, IShowsOnCard
{
    public const string Stand = "stand up", Sit = "sit down", Lie = "lie down", Jump = "jump";

    /// <summary>The little one needs a moment to see what the big one does.</summary>
    private const float LaterSeconds = 0.5f;

    private const float LieSeconds = 1.8f;

    /// <summary>Each command, with the keys of what reminds of it, and of what is said when she is so already.</summary>
    private static readonly (string Command, string Reminder, string Already)[] s_words =
    [
        (Sit, C0163_SoundKey.SitDown, C0163_SoundKey.SitsAlready),
        (Jump, C0163_SoundKey.Jump, ""),
        (Lie, C0163_SoundKey.KneelDown, C0163_SoundKey.LiesAlready),
        (Stand, C0163_SoundKey.Stand, C0163_SoundKey.StandsAlready),
    ];

    public Dinosaur dinosaur = null!, little = null!;
    public SkeletonRenderer bimo = null!;

    /// <summary>What shows that she listens. It stays beside her head, however she rests.</summary>
    public Node ear = null!;

    private Vector3 _earFromHead;
    private bool _isPraised;

    /// <summary>What a child who waits has been reminded of: the hand shows just that.</summary>
    private string _idea = "";

    Node IShowsOnCard.OnCard => dinosaur.Node;

    protected override string Request => C0163_SoundKey.Guide1;

    protected override IReadOnlyList<string> Whats { get; } = Game.Current.Random.Shuffle([C0163_SoundKey.Fail1, C0163_SoundKey.Fail2, C0163_SoundKey.Fail3]);

    protected override string Silence => C0163_SoundKey.Fail3;

    protected override string TouchCard => C0163_SoundKey.TouchPicture;

    protected override string Tick => C0163_SoundKey.Tick;

    protected override void OnCreate()
    {
        base.OnCreate();
        choice.Called += Offer;
        choice.isRight = command => _idea.Length > 0 ? command == _idea : !HasDone(command);
        _earFromHead = ear.Position - dinosaur.Head.Position;
    }

    protected override void OnUpdate()
    {
        ear.Position = dinosaur.Head.Position + _earFromHead;
    }

    /// <summary>She calls whoever keeps her waiting for long.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (NoReactionGuide is { Hints: > 1 })
            SoundLoader.PlaySfxFromKey(C0163_SoundKey.AnimalSound3);
        return base.OnNoReactionGuideStart(token);
    }

    /// <summary>Each time whoever waits hears of something that it hasn't asked for yet, and that she can do now.</summary>
    protected override Task RepeatTask(CancellationToken token)
    {
        (_idea, var reminder, _) = s_words.Where(word => !HasDone(word.Command) && !IsSo(word.Command)).DefaultIfEmpty(("", Request, "")).ToArray().ExPick();
        return choice.IsByTouch ? base.RepeatTask(token) : Remind(reminder, token);
    }

    protected override async Task Begin()
    {
        await Say(C0163_SoundKey.NarrationStart1);
        await Do(Lie);
        await Task.WhenAll(Say(C0163_SoundKey.NarrationStart2), StandUp());

        // Before the child's turn: as long as her steps are heard nobody listens.
        async Task StandUp()
        {
            await Pause(LieSeconds);
            await Do(Stand);
        }
    }

    protected override async Task Obey(string command)
    {
        _idea = "";
        var already = IsSo(command) ? s_words.First(word => word.Command == command).Already : "";
        if (command != Jump)
            SoundLoader.PlaySfxFromKey(Game.Random.Pick([C0163_SoundKey.AnimalSound3, C0163_SoundKey.AnimalSound4]));
        await Do(command);
        await Say(already.Length > 0 ? already : _isPraised ? "" : C0163_SoundKey.First);
        _isPraised |= already.Length == 0;
    }

    protected override void Wonder()
    {
        SoundLoader.PlaySfxFromKey(C0163_SoundKey.TalkFail);
        dinosaur.Wonder();
    }

    private bool IsSo(string command) => command switch
    {
        Stand => dinosaur.Pose == Pose.Stands,
        Sit => dinosaur.Pose == Pose.Sits,
        Lie => dinosaur.Pose == Pose.Lies,
        _ => false,
    };

    private Task Do(string command)
    {
        return Task.WhenAll(Move(dinosaur), Copy());

        Task Move(Dinosaur one) => command == Jump ? one.Jump(Visit) : one.Take(command switch { Sit => Pose.Sits, Lie => Pose.Lies, _ => Pose.Stands }, Visit);

        async Task Copy()
        {
            await Pause(LaterSeconds);
            await Move(little);
        }
    }
}
