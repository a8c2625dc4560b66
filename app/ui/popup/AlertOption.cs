namespace Tovana.Common.Script.Manager.Popup;

/// <summary>What an alert says and does.</summary>
public sealed class AlertOption
{
    public EAlertType alertType { get; init; }
    public Vector2 size { get; init; } = new(802, 602);
    public bool useConfirmButton { get; init; } = true;
    public bool useCancelButton { get; init; } = true;
    public bool useCloseButton { get; init; } = true;
    public bool useIcon { get; init; } = true;
    public Action? confirmCallBack { get; init; }
    public Action? cancelCallBack { get; init; }
    public Action? closeCallBack { get; init; }
}
