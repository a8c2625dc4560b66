using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.SceneTransition;

/// <summary>Covers the screen between two scenes: a friend dances while the next one is made ready.</summary>
public sealed class TransitionCover : Component
{
    private const int Order = 5000;
    private const float FriendHeight = 420, BarWidth = 520, BarHeight = 28;

    private CanvasGroup _group = null!;
    private Image _ground = null!, _bar = null!;
    private SkeletonGraphic _friend = null!;

    public void SetProgress(float percent) => _bar.Rect.SizeDelta = new(Math.Max(BarHeight, BarWidth * percent / 100), BarHeight);

    /// <summary>Hides the scene behind the colour of the next one.</summary>
    public Task<bool> Show(SceneDataInfo? next, float seconds)
    {
        _ground.Color = CardColors.Of(next);
        (_friend.Data, _friend.Node.IsSwitchedOn) = (Game.Random.Pick(Cast.All.Where(friend => friend != _friend.Data).ToArray()), true);
        _friend.State.Set(0, "dance", loop: true);
        SetProgress(0);
        _group.Node.IsSwitchedOn = true;
        return FadeTo(1, seconds);
    }

    public async Task Hide(float seconds)
    {
        if (!await FadeTo(0, seconds))
            _group.Node.IsSwitchedOn = false;
    }

    protected override void OnCreate()
    {
        var canvas = UiNodes.Canvas("SceneTransition", CanvasMode.Overlay, Order, Node);
        _group = canvas.Node.Add<CanvasGroup>();
        _ground = canvas.Panel(Color.White).Fill();
        canvas.Panel(Color.White.WithAlpha(0.25f), FriendHeight).Place(new(0.5f), new(0, 40), new(FriendHeight * 1.5f)).IsTarget = false;
        _friend = new Node("friend", canvas.Node).Add<SkeletonGraphic>(static figure => figure.Data = Cast.Bimo);
        _friend.Place(new(0.5f), new(0, 40), new(FriendHeight * 0.75f, FriendHeight)).IsTarget = false;
        canvas.Panel(Color.White.WithAlpha(0.35f), BarHeight / 2).Place(new(0.5f, 0), new(0, 130), new(BarWidth, BarHeight)).IsTarget = false;
        _bar = canvas.Panel(Color.White, BarHeight / 2).Place(new(0.5f, 0), new(-BarWidth / 2, 130), new(BarHeight));
        _bar.Rect.MovePivot(new(0, 0.5f));
        _bar.IsTarget = false;
        _group.Alpha = 0;
        _group.Node.IsSwitchedOn = false;
    }

    private Task<bool> FadeTo(float alpha, float seconds)
    {
        Game.Tweens.Kill(_group);
        return _group.FadeTo(alpha, seconds).Ease(Ease.Linear).Unscaled().Finished(Lifetime.Token);
    }
}
