namespace Tovana.Contents.Math.SumsToPaint;

/// <summary>Each thing waits for the tool with the answer to its sum.</summary>
public abstract class SumPaintStage : ToolStage
{
    private const float ToolsBelow = 500, RiseSeconds = 0.5f;

    public SumTarget[] targets = [];

    /// <summary>The key of what is asked.</summary>
    public string task = "";
    public ParticleSystem clear = null!;

    protected sealed override IReadOnlyList<Node> Things => [.. targets.Select(static target => target.Node)];

    protected sealed override bool IsUsedUp => false;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var tool in tools)
            tool.Node.LocalPosition -= new Vector3(0, ToolsBelow, 0);
    }

    /// <summary>The tools rise, and the sums and their answers swell while the task is said.</summary>
    protected override async Task Tell()
    {
        BeginTask(task, [.. targets.Select(static target => target.Formula.Node), .. tools.Select(static tool => tool.look)]);
        await Task.WhenAll([Arrive(), .. tools.Select((tool, i) => tool.Node.MoveBy(new(0, ToolsBelow), RiseSeconds).After(i * 0.12f).Ease(Ease.OutBack).Finished(Visit))]);
        OpenTurn(task);
        if (IsFirstStage)
            ShowHow(alsoWhich: true);
    }

    /// <summary>What shall be painted comes, if it isn't there.</summary>
    protected virtual Task Arrive() => Task.CompletedTask;

    protected sealed override bool IsPainted(int thing) => targets[thing].IsPainted;

    protected override void Paint(int thing, Color color) => targets[thing].Paint(color);

    /// <summary>The wrong tool shakes, also on its way back.</summary>
    protected override void PlayWrong(int? thing) => Picked?.look.PunchTurn(20, 1, 8);

    /// <summary>The answer of the sum is on it.</summary>
    protected sealed override void OnBack(PaintTool tool) => tool.look.Pulse(1.1f, 0.6f);

    protected sealed override async Task Name(int thing)
    {
        await targets[thing].Formula.Read(Visit);
        await Praise(thing);
    }

    /// <summary>Somebody is glad.</summary>
    protected abstract Task Praise(int thing);
}
