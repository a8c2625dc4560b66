using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Popup;

/// <summary>A question with two big answers: go on, or go home.</summary>
internal static class AlertContent
{
    private const float ButtonSize = 210, ButtonsApart = 280;

    private static readonly Vector2 s_boxSize = new(860, 640);

    public static void Build(Canvas canvas, AlertOption option)
    {
        var box = canvas.Panel(Color.Rgb(0xFFF8EA), 60, "box").Place(new(0.5f), size: s_boxSize);
        var friend = new Node("friend", box.Node).Add<SkeletonGraphic>(static figure => figure.Data = Cast.Bimo);
        friend.Place(new(0.5f), new(0, 110), new(285, 380)).IsTarget = false;
        friend.State.Set(0, option.alertType == EAlertType.Pause ? "curious" : "wrong", loop: true);
        var way = option.useConfirmButton && option.useCancelButton ? ButtonsApart / 2 : 0;
        if (option.useConfirmButton)
            box.RoundButton(Icons.Home, Color.Rgb(0xF4727C), ButtonSize, () => option.confirmCallBack?.Invoke()).Place(new(0.5f, 0), new(-way, 150), new(ButtonSize));
        if (option.useCancelButton)
            box.RoundButton(Icons.Play, Color.Rgb(0x4DBF8B), ButtonSize, () => option.cancelCallBack?.Invoke()).Place(new(0.5f, 0), new(way, 150), new(ButtonSize));
        PopupCanvas.Pop(box);
    }
}
