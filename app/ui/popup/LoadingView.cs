using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Popup;

/// <summary>Says that the child has to wait: lightly over the scene, or in its place while a page of the host is open.</summary>
internal sealed class LoadingView : Component
{
    private const float FadeSeconds = 0.2f, LightDarkness = 0.2f;

    private CanvasGroup _group = null!;

    public static LoadingView Create(Node parent, LoadingType type)
    {
        var canvas = UiNodes.Canvas($"{type}", CanvasMode.Overlay, UiOrder.Loading, parent);
        var view = canvas.Node.Add<LoadingView>();
        view._group = canvas.Node.Add<CanvasGroup>(static group => group.Alpha = 0);
        var isOpaque = type == LoadingType.NativeContent;
        canvas.Panel(isOpaque ? Palette.Paper : Palette.Night.WithAlpha(LightDarkness), name: "BG").Fill();
        if (isOpaque)
            canvas.Friend(Cast.Bimo, "idle", new(0.5f), new(0, -100));
        LoadingDots.Create(canvas, isOpaque ? Palette.Violet : Color.White).Node.Rect!.Place(new(0.5f), new(0, isOpaque ? -220 : 0));
        canvas.Node.IsSwitchedOn = false;
        return view;
    }

    public void Show()
    {
        Node.IsSwitchedOn = true;
        FadeTo(1);
    }

    public void Hide() => FadeTo(0).OnComplete(() => Node.IsSwitchedOn = false);

    private Tween FadeTo(float alpha)
    {
        Game.Tweens.Kill(_group);
        return _group.FadeTo(alpha, FadeSeconds).Unscaled();
    }
}
