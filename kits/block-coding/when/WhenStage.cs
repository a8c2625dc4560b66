namespace Tovana.Modules.Common.Plavo.Lecture.Coding.When;

/// <summary>
/// The child says what is done when something happens: at a touch of a button, at a thing on the way. Each event has its own short script.
/// They run by themselves, also at once, and whatever doesn't run can be changed meanwhile.
/// </summary>
public abstract class WhenStage : BlockStage
{
    private const float Pale = 0.65f;

    /// <summary>So long each block is at work.</summary>
    public float secondsEach = 1;

    private CancellationTokenSource? _runs;

    protected WhenStage() => showsHand = true;

    public IReadOnlyList<WhenScript> Scripts { get; internal set; } = [];

    /// <summary>Nothing is wrong here that the child can't see and change at once.</summary>
    protected override bool KeepsMistakes => false;

    /// <summary>First the scripts, then the button that begins the next one.</summary>
    public override IEnumerable<Move> NextMoves()
    {
        if (Interact is not { CanInteractAndNotInteracting: true })
            return [];
        return Scripts.Where(static script => script is { Runs: false, Answer: not null }).Select(script => new ScriptHelp(this, script.Line, [script.Answer!]).Next).FirstOrDefault(static move => move is not null) is { } next
            ? [next]
            : [NextStart()];
    }

    /// <summary>The script of an event, or null.</summary>
    public WhenScript? On(Enum @event) => Scripts.FirstOrDefault(script => script.Event.Equals(@event));

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var script in Scripts)
            script.Button?.OnClick += (_, _) => Begin(script);
        ShowWhatWorks();
    }

    protected override void OnScriptChange() => ShowWhatWorks();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _runs?.Cancel();
    }

    /// <summary>What comes next when all scripts are as they should be.</summary>
    protected virtual Move NextStart() => Scripts.First(static script => script.Button is not null) is { Runs: false } script ? new Move.Tap(script.Head) : new Move.Wait(secondsEach);

    /// <summary>A script has come to its next block, <see cref="WhenScript.AtWork"/>, or to its end, where that is null.</summary>
    protected abstract void Work(WhenScript script);

    /// <summary>It has happened: its script runs, if there is one that doesn't run already.</summary>
    protected void Happen(Enum @event)
    {
        if (On(@event) is { } script)
            Begin(script);
    }

    /// <summary>The child has touched a button, and there is nothing to do.</summary>
    protected virtual void OnEmpty(WhenScript script) => script.Line.Node.SayNo();

    /// <summary>Ends all scripts where they are.</summary>
    protected void EndScripts()
    {
        _runs?.Cancel();
        _runs = null;
        foreach (var script in Scripts.Where(static script => script.Runs))
            End(script);
    }

    /// <summary>A button that has nothing to do is pale.</summary>
    private void ShowWhatWorks()
    {
        foreach (var script in Scripts.Where(static script => !script.Runs))
            script.Button?.Picture?.Color = Color.White.WithAlpha(script.Line.Blocks.Count > 0 ? 1 : Pale);
    }

    private void Begin(WhenScript script)
    {
        if (script.Runs)
            return;
        if (script.Button is not null)
            SoundLoader.PlayFromKey(Coding_SoundKey.PlayButtonClick);
        else
            script.Head.Pulse(1.3f);
        if (script.Line.Blocks.Count == 0)
        {
            if (script.Button is not null)
                OnEmpty(script);
            return;
        }
        foreach (var panel in commandBlockSelectPanelDict.Values)
            if (panel.Block is PlavoCommandBlock block && block.ParentBlock == script.Line)
                panel.Hide();
        _runs ??= CancellationTokenSource.CreateLinkedTokenSource(Visit);
        Run(script, _runs.Token).Forget();
    }

    private async Task Run(WhenScript script, CancellationToken run)
    {
        script.Begin();
        foreach (var block in script.Line.Blocks.ToArray())
        {
            var work = script.Enter(block, secondsEach);
            Work(script);
            await work.Finished(run);
        }
        End(script);
    }

    private void End(WhenScript script)
    {
        script.End();
        Work(script);
    }
}
