namespace Tovana.Contents.Logic.LS402;

/// <summary>One animal: the child paints along the line, and the colours come back.</summary>
public sealed class LS402Stage : ULVITraceStageBase
{
    public LS402Viewer traceCanvas = null!;

    /// <summary>The brush while it waits, and while it paints.</summary>
    public Node spriteHandleStart = null!, spriteHandleIng = null!;

    /// <summary>The keys of what the animal says, what the child is told, and the farewell.</summary>
    public string greyKey = "", taskKey = "", exitKey = "";

    public LS402Stage() => noReactionGuideAttachMindSet = false;

    /// <summary>Whoever begins elsewhere or rubs over the animal hears what the brush is for.</summary>
    protected override string BeginHere => LS402_SoundKey.ls402_again;

    protected override float RatioOfFinishAll => 1 - (1f / playOnDrag.Count);

    protected override void OnCreate()
    {
        base.OnCreate();
        traceInput.OnGeometryStart += () => SetBrush(isDrawing: true);
        traceInput.OnUpBrshObject += () => SetBrush(isDrawing: false);
        SetBrush(isDrawing: false);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        traceCanvas.Paint(traceInput.Progress);
    }

    protected override async Task Begin()
    {
        traceCanvas.Begin();
        await Pause(0.5f);
        traceCanvas.fishBubble.Play();
        await Pause(0.2f);
        SoundLoader.PlayFromKey(LS402_SoundKey.ls402_03_swimming);
        await Pause(1.967f);
        await Say(greyKey);
    }

    protected override Task Tell() => Say(taskKey);

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await SoundLoader.Say(LS402_SoundKey.ls402_again, token);
        await base.OnNoReactionGuideStart(token);
    }

    protected override async Task Result()
    {
        SoundLoader.PlayFromKey(LS402_SoundKey.ls402_04_bubblesuccess);
        SoundLoader.PlayFromKey(LS402_SoundKey.bubbles);
        traceInput.TracePainter.BrushObject.ScaleTo(0, 0.2f);
        await Shine();
        traceInput.Node.ExFadeTo(0, 0.3f);
        traceCanvas.Cheer();
        await Pause(1);
        // It says goodbye as it leaves. Nobody waits for the last one to be gone.
        var bye = Say(exitKey);
        await Pause(0.3f);
        traceCanvas.Leave();
        await Task.WhenAll(bye, Pause(IsLastStage ? 0 : 1.6f));
    }

    private void SetBrush(bool isDrawing) => (spriteHandleStart.IsSwitchedOn, spriteHandleIng.IsSwitchedOn) = (!isDrawing, isDrawing);
}
