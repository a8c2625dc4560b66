using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.Popup;

/// <summary>A layer over everything else that darkens the scene and shows one thing at a time.</summary>
internal sealed class PopupCanvas
{
    private const float FadeSeconds = 0.2f, SmallestScale = 0.7f, PopSeconds = 0.5f;

    private readonly Canvas _canvas;

    public PopupCanvas(Node parent, string name, int order)
    {
        _canvas = UiNodes.Canvas(name, CanvasMode.Overlay, order, parent);
        _canvas.Node.Add<CanvasGroup>();
        _canvas.Node.IsSwitchedOn = false;
    }

    /// <summary>Shows what is built on the canvas. It also moves while the game is paused.</summary>
    public void Show(float darkness, Action<Canvas> build)
    {
        Clear();
        _canvas.Node.IsSwitchedOn = true;
        _canvas.Panel(Color.Rgb(0x2B2247, darkness), name: "dark").Fill();
        build(_canvas);
        var group = _canvas.Node.Get<CanvasGroup>()!;
        group.Alpha = 0;
        group.FadeTo(1, FadeSeconds).Unscaled();
        _canvas.Game.PlayEffect("pop");
    }

    public void Hide()
    {
        Clear();
        _canvas.Node.IsSwitchedOn = false;
    }

    /// <summary>Lets a thing spring up.</summary>
    public static void Pop(Graphic graphic)
    {
        graphic.Node.LocalScale = new(SmallestScale);
        graphic.Node.ScaleTo(1, PopSeconds).Ease(Ease.OutElastic).Unscaled();
    }

    private void Clear()
    {
        foreach (var child in _canvas.Node.Children.ToArray())
            child.DestroyNow();
    }
}
