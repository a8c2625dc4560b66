namespace Tovana.Modules.Common.Sequences;

/// <summary>
/// A stage that is told in sequence: everything appears, the child chooses, each choice is answered, and after the last right one comes the
/// end. The lecture tells these parts; what lies between them is done here.
/// </summary>
/// <typeparam name="TShare">What all stages of the lecture share.</typeparam>
public abstract partial class SequenceStage<TShare> : CustomShareDataStage<TShare>, IKnowsNextMoves where TShare : class
{
    /// <summary>From then on the child knows what is asked, and hears it only when it waits.</summary>
    private const int StagesWithTask = 2;

    private readonly List<Node> _found = [];

    /// <summary>Whether the child has chosen since the choices began to come.</summary>
    private bool _isAnswered;

    /// <summary>What is asked. It is said before the first turn of the first two stages, and to whoever waits; after the first time a second, shorter line takes over.</summary>
    public string[] narrations = [];

    /// <summary>The keys of why choices are wrong, where one reason isn't true of all of them.</summary>
    public Dictionary<Node, string> reasons = [];

    /// <summary>Whether the hand shows at once what is right, and not only how it is done.</summary>
    public bool showHandGuideAtAppear;

    /// <summary>Whether <see cref="Wrong"/> puts something back. Then the child can only go on behind it; the reason may still be said.</summary>
    protected bool putsBack;

    /// <summary>
    /// Whether the child waits for all that follows a right choice, though others are missing: a new question comes with it, or somebody is on the way. Else it can
    /// take the next thing at once.
    /// </summary>
    protected virtual bool HoldsTurn => false;

    /// <summary>So long nothing can be touched after a right choice, where the child can go on at once.</summary>
    protected virtual float SecondsAfterRight => 0;

    /// <summary>Whether what is being said goes on behind a right choice.</summary>
    protected virtual bool HearsOut => false;

    /// <summary>So long one only sees and hears that something is wrong, before somebody says why.</summary>
    protected virtual float ReasonAfter => 0;

    protected override float SecondsBeforeReason => base.SecondsBeforeReason + ReasonAfter;

    protected override bool RepeatsExample => showHandGuideAtAppear;

    /// <summary>What the child has still to find.</summary>
    protected IEnumerable<Node> Missing => answers.Except(_found);

    private bool IsDone => answers.Count > 0 ? !Missing.Any() : places.TrueForAll(static place => !place.IsFree);

    protected override async Task Run()
    {
        Reopen();
        if (shareData?.HandGuide is { } hand)
            hand.PressSound = Taken;
        await Appear();
        // Where the task was given before the choices came, somebody may have been faster than the last of them.
        if (_isAnswered)
            return;
        if (narrations.Length > 0 && Index < StagesWithTask)
        {
            // At first nobody knows yet what is asked.
            if (Index == 0)
                await SoundLoader.Quiet(Visit);
            // Who knew it nevertheless needs no question.
            if (_isAnswered)
                return;
            AskWhenTold(Index == 0 ? narrations[0] : narrations[^1]);
        }
        else if (Interact is { CanInteract: false })
        {
            OpenTurn();
        }
        ShowHow(showHandGuideAtAppear);
    }

    /// <summary>What happens before the child's turn, with <see cref="ShowChoices"/> in it.</summary>
    protected abstract Task Appear();

    /// <summary>Gives the task after some seconds, but not into what is still being said. What it asks for may come meanwhile.</summary>
    protected async Task AskWhenQuiet(string task, float after = 0)
    {
        await Pause(after);
        await SoundLoader.Quiet(Visit);
        BeginTask(task);
    }

    /// <summary>Answers a wrong choice; the child may choose again afterwards.</summary>
    protected abstract Task Wrong(Node choice);

    /// <summary>Somebody says why a choice is wrong.</summary>
    protected async Task SayWhy(string reason)
    {
        if (ReasonAfter > 0)
            await Pause(ReasonAfter);
        await Say(reason);
    }

    /// <summary>
    /// Answers a right choice after which others are missing. The child's next one cuts it off, so that what has to happen in any case waits with
    /// <see cref="StageBase.Visit"/>.
    /// </summary>
    protected virtual Task Correct(Node choice) => Task.CompletedTask;

    /// <summary>All is found: what happens until the next stage.</summary>
    protected abstract Task StageClear(Node choice);

    private async Task Judge(Node choice, bool isRight)
    {
        Interact!.CanInteract = false;
        _isAnswered = true;
        // Whoever has chosen needs no task and no encouragement any more.
        if (!isRight || !HearsOut)
            SoundManager.Instance.StopNar();
        if (!isRight)
        {
            var needsHelp = Miss();
            if (putsBack)
            {
                await Wrong(choice);
                ReopenTurn();
            }
            else
            {
                await Reply(() => Wrong(choice));
            }
            if (needsHelp)
                await ShowNextMove(Visit);
            return;
        }
        Hit();
        Keep(choice);
        if (IsDone)
        {
            AllDone();
            await StageClear(choice);
            CompleteStage();
        }
        else if (HoldsTurn)
        {
            await Correct(choice);
            ReopenTurn();
        }
        else
        {
            await GoOn(() => Correct(choice), SecondsAfterRight);
        }
    }
}
