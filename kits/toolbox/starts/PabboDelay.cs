namespace Tovana.Modules.Pabbo.Starts;

/// <summary>Holds a component back until another one has ended, and is gone then.</summary>
public sealed class PabboDelay : Component
{
    /// <summary>What is held back, and what it waits for; without the latter it begins in the first frame.</summary>
    public Component? component, wait;

    protected override void OnCreate()
    {
        if (component is { IsAlive: true } held)
            held.Enabled = false;
    }

    protected override void OnUpdate()
    {
        if (wait is { IsAlive: true, Enabled: true })
            return;
        if (component is { IsAlive: true } held)
            held.Enabled = true;
        Destroy();
    }
}
