namespace Tovana.Contents.Math.MO511.Scripts;

/// <summary>A die in one of two rows. It is pale until it has found its partner.</summary>
public sealed class MO511_Dice : Component
{
    public int value;
    public bool isTop;

    /// <summary>The same die in colour.</summary>
    public Node colorDice = null!;

    public bool IsConnected { get; private set; }

    public void Connect()
    {
        IsConnected = true;
        colorDice.IsSwitchedOn = true;
        Node.Pulse(1.15f);
    }

    protected override void OnCreate() => colorDice.IsSwitchedOn = false;
}
