using Tovana.Common.Utils.Lecture;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>
/// A script that has to do something. When it fails, everything goes back to the beginning, and the child builds it anew, or mends it
/// (<see cref="keepsRight"/>). After the first failure a button shows the answer for a moment, from the fifth on the answer stays in sight.
/// </summary>
public abstract class CodingTaskStage : PlavoCodingStage, IKnowsNextMoves
{
    private const int MissesBeforeHint = 1, MissesBeforeAdvice = 3, MissesBeforeAnswer = 5;

    /// <summary>The key of what the child is asked to do.</summary>
    public string task = "";

    /// <summary>The keys of what is said after the third failure, and while the answer is in sight. A lecture whose own list has such a key has a line of its own.</summary>
    public string advice = "", help = Coding_SoundKey.LookAtTheAnswer;

    /// <summary>The keys of what is said where all is right in the only frame, but not how often it is done.</summary>
    public string numberTooBig = Coding_SoundKey.NumberTooBig, numberTooSmall = Coding_SoundKey.NumberTooSmall;

    /// <summary>The key of what is heard when the child asks for the answer.</summary>
    public string hintSound = Coding_SoundKey.c0262_01_waterpop;

    /// <summary>Whether the praise is for a frame that repeats. Whoever has written everything out instead, or some of it, has done it right, too, and hears what the frame is good for.</summary>
    public bool praisesFrame;

    /// <summary>The button for the answer, and the answer.</summary>
    public CodingHintData? codingHintData;

    /// <summary>Whether after a failure only those blocks go that <see cref="PlavoCodingStage.answer"/> has no use for.</summary>
    public bool keepsRight;

    /// <summary>The <see cref="LossTold"/> of the last failure.</summary>
    private string _loss = "";

    /// <summary>Whether what is left of a script that has failed does what is asked for: the child only has to run it again.</summary>
    private bool _leavesAnswer;

    /// <summary>Ends what is said about the last failure: with the next run it isn't true any more.</summary>
    private CancellationTokenSource? _telling;

    /// <summary>Whether things still go back to where they were before a run that has failed.</summary>
    public bool IsComingBack { get; private set; }

    /// <summary>Whether no button for the answer comes: the hand shows the way there.</summary>
    public bool hidesHintButton;

    /// <summary>How long a script that has failed still lies there.</summary>
    protected virtual float SecondsToSee => 1.2f;

    /// <summary>What the answer in sight may be. It is the one that the child's script comes nearest to.</summary>
    internal virtual IReadOnlyList<IReadOnlyList<ScriptStep>> Samples => [answer];

    /// <summary>Whether things go back while the child still hears why the script has failed, so that it can build again sooner.</summary>
    protected virtual bool TellsMeanwhile => false;

    /// <summary>Whether all is done that the script was to do.</summary>
    protected abstract bool IsSolved { get; }

    /// <summary>Whether the answer stays once it is in sight, for as long as the task does: the child builds just the same.</summary>
    protected virtual bool KeepsAnswer => false;

    /// <summary>What goes away after a failure.</summary>
    protected virtual IReadOnlyList<PlavoCommandBlock> WrongBlocks => keepsRight
        ? [.. Help.Wrong]
        : [.. codingController.RootBlock.AllBlocks];

    /// <summary>The key of what is said when something right goes with a failure, too: whoever mends just the mistake doesn't come any further. Empty where nothing does.</summary>
    protected virtual string LossTold => !keepsRight && (Help.HasUseForAll || GoesTooFar) && !codingController.RootBlock.Blocks.Any(static block => block.IsGiven)
        ? Coding_SoundKey.FromTheBeginning
        : "";

    /// <summary>The right script that does as many things as the child's.</summary>
    private IReadOnlyList<ScriptStep> ScriptAsLong =>
        RightScripts.FirstOrDefault(script => script.SelectMany(static step => step.Unroll()).Count() == Commands.Count(), answer);

    /// <summary>The frame in which all lies that the child has laid, if there is one.</summary>
    private ScriptStep? OnlyFrame => codingController.RootBlock.Blocks.Select(ScriptStep.Of).ToArray() is [{ Command: Loop.Repeat } frame] ? frame : null;

    /// <summary>Whether all that is to be done lies in the only frame, which then does it again: some take the frame for a box.</summary>
    private bool IsAllInFrame => OnlyFrame is { } frame
        && RightScripts.Any(script => script.WriteOut().SequenceEqual(frame.Inside.WriteOut()));

    /// <summary>Whether only what goes away after a failure was too much.</summary>
    private bool WasOnlyTooLong => WrongBlocks is { Count: > 0 } wrong
        && codingController.RootBlock.Blocks.Except(wrong).Select(ScriptStep.Of).ToArray().WriteOut().Take(Many).ToArray() is { Length: > 0 } rest
        && RightScripts.Any(script => script.WriteOut().Take(Many).SequenceEqual(rest));

    /// <summary>Whether the script does all that is asked for, and then something more.</summary>
    private bool GoesTooFar => RightScripts.Any(script => script.WriteOut().Take(Many).ToArray() is var right
        && Commands.Take(right.Length).Select(static block => block.Command).SequenceEqual(right));

    /// <summary>The key of what is said where only the number of the only frame is wrong; null where something else is, too.</summary>
    protected string? WrongNumber => answer is [{ Command: Loop.Repeat } right] && OnlyFrame is { } own && own.Inside.WriteOut().SequenceEqual(right.Inside.WriteOut())
            ? own.Choice > right.Choice ? numberTooBig : numberTooSmall : null;

    /// <summary>Whether the answer has come into sight with this failure, and stays.</summary>
    private bool IsAnswerNew => Misses == MissesBeforeAnswer;

    private CodingHintButton? HintButton => codingHintData?.codingHintButton;

    /// <summary>It runs a script that isn't ready yet.</summary>
    IEnumerable<Move> IKnowsNextMoves.Mistakes()
    {
        var play = new Move.Tap(playButton.Node);
        return playButton.Interactable && NextMoves().FirstOrDefault() is { } next && next != play ? [play] : [];
    }

    /// <summary>The last of all right scripts, with its repeats written out, where there is room for that.</summary>
    IEnumerable<Move> IKnowsNextMoves.OwnMoves()
    {
        ScriptStep[] own = [.. RightScripts.Last().SelectMany(static step => step.Unroll())];
        return own.Length <= codingController.RootBlock.Room && Interact is { CanInteractAndNotInteracting: true } && HelpWith([own]).Next is { } next ? [next] : [];
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (codingHintData is not { } data)
            return;
        data.codingHintButton.SetHintObject(data.hint);
        data.codingHintButton.Hide(useAnimation: false);
        data.codingHintButton.HintButtonClickObservable.Subscribe(_ =>
        {
            SoundLoader.PlayFromKey(hintSound);
            OnAnswerShown();
        }).AddTo(this);
        data.codingHintButton.HintStateObservable.Where(static isShown => !isShown).Take(1).Subscribe(_ => TellOfBulb().Forget()).AddTo(this);
        // Some want to take the blocks out of the answer: they see where others lie.
        foreach (var sheet in data.hint.Children)
            WhenTapped(sheet, () => ShowStep());
    }

    /// <summary>The child's turn to build begins.</summary>
    protected void BeginBuilding()
    {
        OpenTurn(task);
        if (showsHand)
            ShowStep();
    }

    protected override Task ShowPanel()
    {
        if (codingHintData is { } data)
            data.codingHintButton.SetXPosition(data.codingPanel);
        return base.ShowPanel();
    }

    /// <summary>The blocks go, and all help with them.</summary>
    protected override void HidePanel()
    {
        base.HidePanel();
        HideHint();
    }

    /// <summary>The answer goes, and the button for it.</summary>
    protected void HideHint()
    {
        HintButton?.Hide(useAnimation: true);
        if (codingHintData is { hint.IsSwitchedOn: true } data)
            data.hint.ExFadeActive(false, PanelSeconds);
    }

    protected override async Task PlayScriptRoutine(CancellationToken run)
    {
        _telling?.Cancel();
        CloseTurn();
        playButton.Interactable = false;
        HintButton?.SetInteractable(false);
        await PlayCommandsRoutine(run);
        if (IsSolved)
        {
            scriptBar.SetActiveBarObjects(false);
            Hit();
            HidePanel();
            await Succeed();
            return;
        }
        CountMiss();
        (_loss, _leavesAnswer) = (LossTold, WasOnlyTooLong);
        ChooseSample();
        if (IsAnswerNew)
            ShowAnswer();
        IsComingBack = true;
        _telling = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        var told = PlayUntil(Fail, _telling.Token);
        await ClearWrong();
        if (TellsMeanwhile)
            told.Forget();
        else
            await told;
        await StartOver();
        IsComingBack = false;
        ReopenTurn();
        if (Misses == MissesBeforeHint)
            ShowHintButton();
        if (IsAnswerNew)
            OnAnswerShown();
        RewindPlayButtonInteractable();
        HintButton?.SetInteractable(true);
    }

    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        await base.PlayCommandsRoutine(run);
        // Where it failed it stays until the blocks go.
        scriptBar.SetActiveBarObjects(true);
    }

    /// <summary>The script can run again when everything is back at the beginning.</summary>
    protected override void RewindPlayButtonInteractable()
    {
        base.RewindPlayButtonInteractable();
        if (IsComingBack)
            playButton.Interactable = false;
    }

    /// <summary>The task is done: what the child sees and hears then, up to <see cref="StageBase.CompleteStage()"/>.</summary>
    protected abstract Task Succeed();

    /// <summary>Tells what went wrong. The child still sees its script for a moment, and builds on when everything is back. At the fifth time the answer is in sight, too.</summary>
    protected abstract Task Fail();

    /// <summary>Brings everything back to the beginning.</summary>
    protected abstract Task StartOver();

    /// <summary>Says what is true of the child's own script.</summary>
    protected Task Praise(string line) => Say(PraiseFor(line));

    /// <summary>The key of that. Whoever has put all of it into one frame needn't hear that a frame can do it.</summary>
    protected string PraiseFor(string line) => praisesFrame && OnlyFrame is null && codingController.RootBlock.AllBlocks.Count() > ScriptAsLong.Sum(static step => step.BlockCount) ? Coding_SoundKey.WithoutFrame : line;

    /// <summary>Tells why a script has failed, and now and then also what helps to find a better one.</summary>
    /// <param name="knowsWay">Whether nothing has to be looked for: then it hears no advice.</param>
    protected async Task Explain(string reason, bool knowsWay = false)
    {
        await Say(IsAllInFrame ? Coding_SoundKey.FrameRepeats : reason);
        // Meanwhile everything goes back to the beginning.
        if (IsAnswerNew || (Misses > MissesBeforeAnswer && Misses % MissesBeforeAdvice == 0))
            SoundLoader.PlayFromKey(_leavesAnswer ? whenReady : help);
        else if (Misses == MissesBeforeAdvice && (_leavesAnswer ? whenReady : knowsWay ? "" : advice) is { Length: > 0 } tip)
            SoundLoader.PlayFromKey(tip);
        else
            SoundLoader.PlayFromKey(_loss);
    }

    /// <summary>The child sees the answer, and can build on.</summary>
    protected virtual void OnAnswerShown()
    {
        if (KeepsAnswer)
            HintButton?.HintObjectAlwaysShowingTrigger = true;
    }

    /// <summary>The answer is often gone before one has built it.</summary>
    private async Task TellOfBulb()
    {
        await SoundLoader.Quiet(Visit);
        if (Interact is { CanInteract: true } && codingHintData is { hint.IsSwitchedOn: false })
            SoundLoader.PlayFromKey(Coding_SoundKey.SeeItAgain);
    }

    /// <summary>What was wrong goes as soon as one has seen it.</summary>
    private async Task ClearWrong()
    {
        await Pause(SecondsToSee);
        scriptBar.SetActiveBarObjects(false);
        await DestroyCommandBlocks(WrongBlocks);
    }

    private void ChooseSample()
    {
        if (Samples.Count == 1 || codingHintData is not { } data)
            return;
        var places = codingController.RootBlock.Places;
        var best = RightScripts.MaxBy(sample => sample.Zip(places).Count(static pair => pair.First.Command.Equals(pair.Second?.Command)));
        foreach (var (sheet, sample) in data.hint.Children.Zip(Samples))
            sheet.IsSwitchedOn = sample == best;
    }

    private void ShowHintButton()
    {
        if (hidesHintButton || HintButton is not { } button)
            return;
        SoundLoader.PlayFromKey(Coding_SoundKey.c0262_03_whoosh01);
        button.Show(useAnimation: true);
    }

    /// <summary>For good: from now on the child builds what it sees.</summary>
    protected virtual void ShowAnswer()
    {
        if (codingHintData is not { } data)
            return;
        data.codingHintButton.HintObjectAlwaysShowingTrigger = true;
        data.hint.IsSwitchedOn = true;
        data.hint.Appear();
    }
}
