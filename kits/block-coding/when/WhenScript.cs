namespace Tovana.Modules.Common.Plavo.Lecture.Coding.When;

/// <summary>A script that runs whenever something happens.</summary>
public sealed class WhenScript : Component
{
    /// <summary>The event that begins it.</summary>
    public Enum Event { get; internal set; } = null!;

    /// <summary>Its blocks.</summary>
    public PlavoCodingScriptArea Line { get; internal set; } = null!;

    /// <summary>What stands before it: a button, or a picture of what has to happen.</summary>
    public Node Head { get; internal set; } = null!;

    /// <summary>Null where the child can't begin it by hand.</summary>
    public CodingButton? Button { get; internal set; }

    /// <summary>What it has to become. From this come the hints, and what a robot does. Null while it may be as it is.</summary>
    public IReadOnlyList<ScriptStep>? Answer { get; set; }

    /// <summary>Whether it runs. Meanwhile nothing in it can be changed.</summary>
    public bool Runs { get; private set; }

    /// <summary>The block at work, or null.</summary>
    public PlavoCommandBlock? AtWork { get; private set; }

    internal PlavoCodingScriptBar Bar { get; set; } = null!;

    internal void Begin()
    {
        Hold(true);
        Bar.SetActiveBarObjects(true);
    }

    internal Tween Enter(PlavoCommandBlock block, float seconds)
    {
        Leave();
        AtWork = block;
        return Bar.Enter(block, seconds);
    }

    internal void End()
    {
        Leave();
        Hold(false);
        Bar.KillMoveTween();
        Bar.SetActiveBarObjects(false);
    }

    private void Leave()
    {
        if (AtWork is { IsAlive: true } before)
            Bar.Exit(before);
        AtWork = null;
    }

    private void Hold(bool isHeld)
    {
        Runs = isHeld;
        Button?.IsAtWork = isHeld;
        foreach (var block in Line.Blocks)
            block.IsHeldBack = isHeld;
    }
}
