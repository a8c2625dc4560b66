namespace Tovana.Modules.Speaking;

/// <summary>
/// Somebody does what the child says for as long as it likes. The cards tell what can be said. After the first command at the latest it may end that with the
/// button that has a tick. A lecture says what there is to ask for, and what comes of it.
/// </summary>
public abstract class CommandStage : StageBase, IKnowsNextMoves
{
    /// <summary>Seconds after which a child who goes on and on is told how to end it.</summary>
    private const float FirstReminder = 120, Reminders = 180;

    private const int Taps = 4;

    public CommandEntry main = null!;
    public SpokenChoice choice = null!;

    private readonly HashSet<string> _done = [];
    private IReadOnlyList<SpokenCommand> _commands = [];
    private int _misses;
    private double _nextReminder = double.PositiveInfinity;
    private bool _isOver, _wasMicrophoneShown;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => HasDoneAll && Interact is { CanInteractAndNotInteracting: true } ? [new Move.Confirm()] : [];

    /// <summary>Whether everything that has a card was there once.</summary>
    protected bool HasDoneAll => _commands.All(command => command.Card is null || HasDone(command.Name));

    /// <summary>The key of what asks for the next command; whoever waits hears it again.</summary>
    protected abstract string Request { get; }

    /// <summary>The keys of what is said by turns when nothing was understood.</summary>
    protected abstract IReadOnlyList<string> Whats { get; }

    /// <summary>The key of what is said when the child has kept quiet: there was nothing to understand.</summary>
    protected abstract string Silence { get; }

    /// <summary>The key of what asks a child for a card who can't be heard.</summary>
    protected abstract string TouchCard { get; }

    /// <summary>The key of what tells of the tick.</summary>
    protected abstract string Tick { get; }

    /// <summary>Says what there is to ask for, and where the microphone is.</summary>
    public void Understand(Node parent, Vector2 microphone, params IReadOnlyList<SpokenCommand> commands)
    {
        _commands = commands;
        choice = SpokenChoice.Add(parent, microphone, new([.. commands.SelectMany(static command => command.Others.Prepend(command.Name))]),
            [.. commands.Where(static command => command.Card is not null).Select(static command => (command.Name, command.Card!))]);
        choice.signal = VoiceTurn_SoundKey.mo523_01_smalldrop;
    }

    protected bool HasDone(string command) => _done.Contains(command);

    protected override async Task Run()
    {
        await Begin();
        for (var isAgain = false; ;)
        {
            if (!isAgain)
                await Prepare();
            OpenTurn(Request);
            var answer = choice.Answer(Visit, isAgain);
            // With the first question the child sees where it is heard.
            if (!_wasMicrophoneShown && !choice.IsByTouch)
            {
                _wasMicrophoneShown = true;
                NoReactionGuide?.ShowNow(ShowMicrophone);
            }
            var words = await answer;
            // A cover may still come before the next stage.
            if (_isOver)
                return;
            CloseTurn();
            var command = _commands.First(command => command.IsMeant(words));
            isAgain = !IsWanted(command.Name);
            if (isAgain)
            {
                // Whoever asks for something that nobody has isn't wrong.
                choice.showsCards = command.Card is not null && Miss();
                await Refuse(command.Name);
                continue;
            }
            choice.showsCards = false;
            choice.Hide();
            Hit();
            await Obey(command.Name);
            _done.Add(command.Name);
            Offer();
            await RemindOfTick();
        }
    }

    protected override void OnCreate()
    {
        choice.isRight = command => IsWanted(command) && !HasDone(command);
        choice.saysCards = true;
        choice.Missed += _ =>
        {
            choice.whatKey = choice.IsByTouch ? TouchCard : choice.HasHeard ? Whats[_misses++ % Whats.Count] : Silence;
            Wonder();
        };
    }

    /// <summary>Whoever can't be heard needn't say it.</summary>
    protected override Task RepeatTask(CancellationToken token) =>
        choice.IsByTouch && ((IKnowsNextMoves)choice).NextMoves().Any() ? Remind(TouchCard, token) : base.RepeatTask(token);

    /// <summary>What comes before everything else.</summary>
    protected virtual Task Begin() => Task.CompletedTask;

    /// <summary>What comes before each command, the first one, too. One of the two says the task.</summary>
    protected virtual Task Prepare() => Task.CompletedTask;

    /// <summary>Does it, to the end.</summary>
    protected abstract Task Obey(string command);

    /// <summary>Whether it can be done now.</summary>
    protected virtual bool IsWanted(string command) => true;

    /// <summary>Says why it can't be done now.</summary>
    protected virtual Task Refuse(string command) => Task.CompletedTask;

    /// <summary>Shows that nothing was understood.</summary>
    protected virtual void Wonder() { }

    private async Task ShowMicrophone(CancellationToken token)
    {
        await SoundLoader.Quiet(token);
        Remind(VoiceTurn_SoundKey.Microphone, token).Forget();
        for (var tap = 0; tap < Taps && !choice.IsBegun && HandGuideUtils.Click(shareData!.HandGuide, choice.MicrophonePlace) is { } hand; tap++)
            await hand.SequenceToUniTask(token);
    }

    /// <summary>The child may end it from now on: after the first command, or sooner.</summary>
    protected void Offer()
    {
        if (_isOver || double.IsFinite(_nextReminder))
            return;
        main.OfferEnd(End);
        _nextReminder = Game.Clock.Time + FirstReminder;
    }

    /// <summary>Now and then, before the child is asked again.</summary>
    private async Task RemindOfTick()
    {
        if (Game.Clock.Time < _nextReminder)
            return;
        // Somebody who waited may still hear what to touch.
        await SoundLoader.Quiet(Visit);
        _nextReminder = Game.Clock.Time + Reminders;
        await Task.WhenAll(Say(Tick), PlavoCheckGuide.Remind(Node, Visit));
    }

    private void End()
    {
        if (_isOver)
            return;
        _isOver = true;
        CloseTurn();
        choice.Hide();
        main.TakeBack();
        SoundLoader.StopNarration();
        CompleteStage();
    }
}
