namespace Tovana.Contents.Math.SumsToPaint;

/// <summary>Each thing waits for the tool with the answer to its sum.</summary>
public abstract class SumPaintStage : ToolStage
{
    private const float ToolsBelow = 500, RiseSeconds = 0.5f, ColorSeconds = 2;

    public SumTarget[] targets = [];

    /// <summary>The key of what is asked.</summary>
    public string task = "";
    public ParticleSystem clear = null!;

    protected sealed override IReadOnlyList<Node> Things => [.. targets.Select(static target => target.Node)];

    protected sealed override bool IsUsedUp => false;

    protected sealed override float SecondsAfterMistake => 1;

    /// <summary>The sum tells why this is the right color.</summary>
    protected sealed override bool NamesFirst => true;

    protected sealed override float PaintSeconds => ColorSeconds + 0.5f;

    /// <summary>So long after the first word the tools rise, where they aren't there from the beginning.</summary>
    protected abstract float? SecondsToTools { get; }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var tool in tools)
        {
            tool.piece.OnBeginDragEvent += (_, _) => OnPick(tool);
            BrushInHand.Add<SumBrush>(tool);
            tool.piece.OnDragEvent += (_, _) => Lift(tool);
        }
        if (SecondsToTools is null)
            return;
        foreach (var tool in tools)
            tool.Node.LocalPosition -= new Vector3(0, ToolsBelow, 0);
    }

    /// <summary>The tools rise, and the sums and their answers swell while the task is said.</summary>
    protected override async Task Tell()
    {
        BeginTask(task, [.. targets.Select(static target => target.Formula.Node), .. tools.Select(static tool => tool.look)]);
        await Task.WhenAll(Arrive(), Rise());
        OpenTurn(task);
        if (IsFirstStage)
            ShowHow(alsoWhich: true);
    }

    /// <summary>What shall be painted comes, if it isn't there.</summary>
    protected virtual Task Arrive() => Task.CompletedTask;

    protected sealed override bool IsPainted(int thing) => targets[thing].IsPainted;

    protected override void Paint(int thing, Color color) => targets[thing].Paint(color);

    protected sealed override string Missed => SumPaintStage_SoundKey.Missed;

    protected sealed override string Painted => SumPaintStage_SoundKey.Painted;

    protected override void PlayWrong(int? thing) => Picked?.Node.Get<SumBrush>()!.Shake();

    protected sealed override async Task Name(int thing)
    {
        Confirm();
        await Prove(thing);
    }

    protected sealed override async Task Comment(int thing)
    {
        await Pause(ColorSeconds);
        await Praise(thing);
    }

    /// <summary>What is seen and heard at once when the right tool has come.</summary>
    protected abstract void Confirm();

    /// <summary>The sum is told, before anything is painted.</summary>
    protected virtual Task Prove(int thing) => targets[thing].Formula.Read(Visit);

    /// <summary>Somebody is glad.</summary>
    protected abstract Task Praise(int thing);

    private async Task Rise()
    {
        if (SecondsToTools is not { } seconds)
            return;
        await Pause(seconds);
        await Task.WhenAll(tools.Select(tool => tool.Node.MoveBy(new(0, ToolsBelow), RiseSeconds).Ease(Ease.OutBack).Finished(Visit)));
    }
}
