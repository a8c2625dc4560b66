namespace Tovana.Contents.Logic.LD607;

/// <summary>Friends hide in a picture, and cards show who they are. The child finds them all, in any order.</summary>
public sealed class LD607_Sequence : RuskelStage<RuskelShareData>
{
    private const float CardsY = -450, CardsApart = 172, CallingSize = 1.15f, PopSeconds = 1, CardFrom = 0.7f, OpenSeconds = 1, GoSeconds = 0.5f, ClearAfter = 0.5f, LookSeconds = 1;
    private const int CardOrder = 70;

    private readonly Dictionary<Node, LD607_Quiz> _quizzes = [];
    private readonly HashSet<Node> _asked = [];
    private ParticleSystem _found = null!, _clear = null!;

    /// <summary>What is said at first, as the task, and at the end.</summary>
    public string intro = "", question = "", smile = "";

    /// <summary>What happens before the child can search: a door opens, a ship comes, or one goes on.</summary>
    public Func<Task> opening = static () => Task.CompletedTask;

    /// <summary>Adds everybody who hides here.</summary>
    public void Hide(params ReadOnlySpan<(LD607_Button Button, SkeletonData Friend)> hidden)
    {
        var spots = Arrange.Row(hidden.Length, CardsApart);
        for (var i = 0; i < hidden.Length; i++)
        {
            var (button, friend) = hidden[i];
            choices.Add(button.Node);
            answers.Add(button.Node);
            _quizzes[button.Node] = LD607_Quiz.Add(Node, friend, new(spots[i].X, CardsY), CardOrder);
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // Whoever popped up now would betray its hiding place.
        choices.ForEach(static choice => choice.IsSwitchedOn = true);
        foreach (var (friend, card) in _quizzes)
            WhenTapped(card.Node, () => Ask(friend));
        (_found, _clear) = (Node.Effect(Particles.Stars, order: CardOrder), Node.Effect(Particles.Confetti, order: CardOrder));
    }

    protected override async Task Appear()
    {
        SoundLoader.PlaySfxFromKey(LD607_SoundKey.quiz_appear);
        foreach (var quiz in _quizzes.Values)
            quiz.Node.PopUp(PopSeconds, CardFrom);
        await Pause(LookSeconds);
        if (IsFirstStage)
        {
            // Nobody can be seen yet behind the door.
            var told = Say(intro);
            await Pause(SoundLoader.GetAudioClipLengthFromKey(intro) - OpenSeconds);
            await opening();
            await told;
            BeginTask(question);
            return;
        }
        Say(intro).Forget();
        await opening();
        AskWhenTold(question);
    }

    protected override Task Correct(Node choice) => Find(choice);

    protected override async Task StageClear(Node choice)
    {
        foreach (var friend in choices)
            friend.Get<LD607_Button>()!.Celebrate();
        var found = Find(choice);
        await Pause(ClearAfter);
        SoundLoader.PlaySfxFromKey(LD607_SoundKey.fxstageclear);
        _clear.PlayOnce();
        await found;
        foreach (var quiz in _quizzes.Values)
            quiz.Node.ExFadeActive(false, GoSeconds);
        await Say(smile);
    }

    /// <summary>The cards tell who is still missing. Only for whoever goes on waiting, those who hide stir.</summary>
    protected override Task ShowWay(CancellationToken token)
    {
        if (NoReactionGuide is { Hints: > 1 })
            foreach (var friend in Missing)
                friend.Get<LD607_Button>()!.Stir();
        return new ScaleGuide(Missing.Select(friend => _quizzes[friend].Node), CallingSize).Start(token);
    }

    /// <summary>Only those who hide can be touched.</summary>
    protected override Task Wrong(Node choice) => Task.CompletedTask;

    /// <summary>Only a picture was touched. Whoever asks it again sees its friend stir.</summary>
    private void Ask(Node friend)
    {
        _quizzes[friend].Node.Pulse();
        if (!Missing.Contains(friend))
            return;
        SoundLoader.PlayFromKey(LD607_SoundKey.card);
        if (!_asked.Add(friend))
            friend.Get<LD607_Button>()!.Stir();
    }

    private async Task Find(Node choice)
    {
        // The last one is heard with all.
        if (Missing.Any())
            SoundLoader.PlaySfxFromKey(LD607_SoundKey.correct);
        _found.PlayOnce(choice.Position);
        _quizzes[choice].SetCorrect();
        Burst(_quizzes[choice].Node);
        var friend = choice.Get<LD607_Button>()!;
        await Task.WhenAll(friend.ComeOut(Node), Say(friend.Line));
    }
}
