namespace Tovana.Contents.Math.MO502;

/// <summary>A fist that puts up its thumb, or a flag.</summary>
public sealed class MO502_Hand : Component
{
    public SkeletonRenderer figure = null!;
    public bool hasFlag;

    public bool IsUp { get; private set; }

    /// <summary>Ends when it has done what it was last told.</summary>
    public Task Changing { get; private set; } = Task.CompletedTask;

    private string Look => (IsUp, hasFlag) switch { (true, true) => "flag", (true, false) => "thumb01", (false, true) => "idle01", (false, false) => "fist01" };

    private string OpenLook => (IsUp, hasFlag) switch { (true, true) => "flag02", (true, false) => "thumb02", (false, true) => "idle02", (false, false) => "fist02" };

    private string Change => (IsUp, hasFlag) switch { (true, true) => "hand_to_flag01", (true, false) => "fist_touch", (false, true) => "flag_to_hand01", (false, false) => "fist_touch_reverse" };

    /// <summary>Shows at once whether it is up. A bright edge says that it can be touched.</summary>
    public void Show(bool isUp, bool isOpen = false)
    {
        IsUp = isUp;
        figure.State.Set(0, isOpen ? OpenLook : Look, loop: true);
    }

    /// <summary>Goes up or down.</summary>
    public Task Move(bool isUp, bool isOpen = false) => isUp == IsUp ? Task.CompletedTask : Changing = Turn(isUp, isOpen);

    private async Task Turn(bool isUp, bool isOpen)
    {
        IsUp = isUp;
        var change = figure.State.PlayOnce(Change, isOpen ? OpenLook : Look);
        await Wait.Seconds(change.Duration, Lifetime.Token);
    }
}
