namespace Tovana.Modules.Pabbo.Starts;

/// <summary>Switches its node on or off at a moment of its beginning, and is gone then.</summary>
public sealed class PabboEnable : Component
{
    public Pabbo_ENABLE moment;

    /// <summary>Whether the node is on from then on.</summary>
    public bool isOn;

    protected override void OnCreate() => Act(Pabbo_ENABLE.AWAKE);

    protected override void OnStart() => Act(Pabbo_ENABLE.START);

    protected override void OnUpdate() => Act(Pabbo_ENABLE.UPDATE);

    private void Act(Pabbo_ENABLE now)
    {
        if (!Enabled || moment != now)
            return;
        Node.IsSwitchedOn = isOn;
        Destroy();
    }
}
