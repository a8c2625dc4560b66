using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.Popup;

/// <summary>A layer over everything else that darkens the scene and shows one thing at a time. It also moves while the game is paused.</summary>
public sealed class PopupCanvas
{
    private const float ShowSeconds = 0.4f, FadeSeconds = 0.2f, SmallestScale = 0.7f, PopSeconds = 0.5f;

    /// <summary>Who touches wildly would open and answer it many times a second, and the whole screen would flash: it gets dark only so often, in seconds.</summary>
    private const float LeastBetween = 1;

    private readonly Canvas _canvas;
    private readonly CanvasGroup _group;
    private double _darkSince = -LeastBetween;

    public PopupCanvas(Node parent, string name, int order)
    {
        _canvas = parent.Overlay(name, order);
        // On another canvas it has no size of its own.
        if (_canvas.Root != _canvas)
            _canvas.Fill();
        _group = _canvas.Node.Add<CanvasGroup>();
        _canvas.Node.IsSwitchedOn = false;
    }

    /// <summary>Whether its buttons answer.</summary>
    public bool IsOpen { get => _group.Interactable; set => _group.Interactable = value; }

    /// <summary>Whether something is on show that isn't on its way out.</summary>
    public bool IsShown => _canvas.Node.IsSwitchedOn && _group.BlocksPointers;

    /// <summary>Shows what is built on the canvas.</summary>
    public void Show(float darkness, Action<Canvas> build)
    {
        // What takes the place of something else finds the scene dark already. What was taken back unseen doesn't hold up the next one.
        var (now, alpha) = (_canvas.Game.Clock.RealTime, IsShown ? _group.Alpha : 0);
        _darkSince = IsShown ? _darkSince : Math.Max(now, Math.Min(now, _darkSince) + LeastBetween);
        Clear();
        _canvas.Node.IsSwitchedOn = true;
        _canvas.Panel(Palette.Night.WithAlpha(darkness), name: "BG").Fill();
        build(_canvas);
        // It answers once it is seen.
        (_group.Alpha, _group.Interactable, _group.BlocksPointers) = (alpha, false, true);
        _group.FadeTo(1, ShowSeconds).After((float)Math.Max(0, _darkSince - now)).Unscaled().OnComplete(() => _group.Interactable = true);
        _canvas.Game.PlayEffect("pop");
    }

    /// <summary>Lets touches through at once and fades away.</summary>
    public void Hide()
    {
        Game.Current.Tweens.Kill(_group);
        (_group.Interactable, _group.BlocksPointers) = (false, false);
        _group.FadeTo(0, FadeSeconds).Unscaled().OnComplete(Clear);
    }

    /// <summary>Lets a thing spring up.</summary>
    public static void Pop(Graphic graphic, float delay = 0)
    {
        graphic.Node.LocalScale = new(SmallestScale);
        graphic.Node.ScaleTo(1, PopSeconds).Ease(Ease.OutElastic).After(delay).Unscaled();
    }

    private void Clear()
    {
        Game.Current.Tweens.Kill(_group);
        _canvas.Node.DestroyChildrenNow();
        _canvas.Node.IsSwitchedOn = false;
    }
}
