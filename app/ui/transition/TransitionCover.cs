using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.SceneTransition;

/// <summary>Covers the screen between two scenes: a friend dances while the next one is made ready.</summary>
public sealed class TransitionCover : Component
{
    public const float FadeSeconds = 0.5f;

    private const float FrontAfter = 0.3f, TitleAfter = 0.8f;
    private const float FriendScale = 1.35f, SpotSize = 640, TitleSize = 76, PercentSize = 40, StarSize = 84, BarWidth = 640, BarHeight = 40, BarInset = 6, RailAlpha = 0.35f, SpotAlpha = 0.22f, BubbleAlpha = 0.12f, Pale = 0.85f;

    private CanvasGroup _ground = null!, _front = null!;
    private Image _color = null!, _spot = null!, _rail = null!, _bar = null!;
    private Image[] _bubbles = [];
    private TextGraphic _title = null!, _percent = null!;
    private SkeletonGraphic _friend = null!;

    public void SetProgress(float percent)
    {
        _bar.Rect.SizeDelta = new(Math.Max(BarHeight, BarWidth * percent / 100) - (2 * BarInset), BarHeight - (2 * BarInset));
        _percent.Text = $"{percent:0}%";
    }

    /// <summary>Hides the scene behind the colour of the next one. The friend comes when that takes longer.</summary>
    public Task Show(SceneDataInfo? next, bool atOnce = false)
    {
        var ground = CardColors.Of(next);
        _color.Color = ground;
        // On a pale ground white would not be seen.
        _title.Color = _percent.Color = _rail.Color = _bar.Color = MathF.Min(ground.R, MathF.Min(ground.G, ground.B)) > Pale ? Palette.Violet : Color.White;
        _rail.Color = _rail.Color.WithAlpha(RailAlpha);
        _spot.Color = _title.Color.WithAlpha(SpotAlpha);
        foreach (var bubble in _bubbles)
            bubble.Color = _title.Color.WithAlpha(BubbleAlpha);
        var isHome = next?.courseCode == GameDataManager.Instance.homeDataInfo.courseCode;
        _title.Text = isHome ? "" : TitleOf(next);
        _friend.Data = isHome || next is IntroDataInfo ? Cast.Vezo : CoverFriends.Pick(Game, ground, _friend.Data);
        Dance();
        SetProgress(0);
        Node.IsSwitchedOn = true;
        Fade(_front, 1, isHome ? FrontAfter : TitleAfter).Forget();
        if (!atOnce)
            return Fade(_ground, 1, 0);
        _ground.Alpha = 1;
        return Task.CompletedTask;
    }

    public async Task Hide()
    {
        await Task.WhenAll(Fade(_front, 0, 0), Fade(_ground, 0, _front.Alpha * FrontAfter));
        // The app may have been closed meanwhile.
        if (IsAlive && _ground.Alpha <= 0)
            Node.IsSwitchedOn = false;
    }

    /// <summary>Lets the friend show how it went; ends when that is over.</summary>
    public async Task React(string animation)
    {
        if (!Node.IsActive)
            return;
        var reaction = _friend.State.Set(0, animation);
        await Wait.RealSeconds(reaction.Duration, Lifetime.Token);
        Dance();
    }

    protected override void OnCreate()
    {
        var canvas = Node.Overlay("SceneTransition", UiOrder.Transition);
        _color = canvas.Panel(Color.White, name: "Ground").Fill();
        _ground = _color.Node.Add<CanvasGroup>();
        _bubbles = [Bubble(new(0, 1), 900), Bubble(new(0.85f, 0), 1100), Bubble(new(1, 0.9f), 420), Bubble(new(0.12f, 0.1f), 300)];

        var front = canvas.Box("Front").Fill();
        _front = front.Node.Add<CanvasGroup>();
        _spot = front.Panel(Color.White, SpotSize, "Spot").Place(new(0.5f), new(0, 150), new(SpotSize));
        _friend = front.Friend(Cast.Bimo, "dance", new(0.5f), new(0, -120), FriendScale);
        _title = front.Text("", TitleSize, Color.White, "Title").Place(new(0.5f), new(0, -255), new(1500, TitleSize * 1.4f));
        _title.Style = _title.Style with { Font = Fonts.Bold, Shrinks = true };
        _percent = front.Text("", PercentSize, Color.White, "Percent").Place(new(0.5f), new(0, -446), new(BarWidth, PercentSize * 1.4f));
        _rail = front.Panel(Color.White, BarHeight / 2, "Progress").Place(new(0.5f), new(0, -380), new(BarWidth, BarHeight));
        _bar = _rail.Panel(Color.White, BarHeight / 2, "Bar").Place(new(0, 0.5f), new(BarInset, 0), new(BarHeight));
        _bar.Rect.Pivot = new(0, 0.5f);
        _bar.Image(new Sprite(Pictures.Get("star"))).Place(new(1, 0.5f), size: new(StarSize));

        (_ground.Alpha, _front.Alpha) = (0, 0);
        // The manager says when touches come through; colour that is just going doesn't hold them up.
        (_ground.BlocksPointers, _front.BlocksPointers) = (false, false);
        Node.IsSwitchedOn = false;
    }

    /// <summary>A lecture is known by its title; what other scenes greet with stands in the table of scenes.</summary>
    private static string TitleOf(SceneDataInfo? next)
    {
        var title = next?.GetSceneDataType() == SceneDataType.None
            ? GameDataManager.Instance.GetSceneResourceData(next.resourceCode)?.loadingTitle
            : next is null ? null : LectureCatalogue.TitleOf(next);
        return Game.Current.Locales.Text(string.IsNullOrEmpty(title) ? "SceneTransitionTitle" : title);
    }

    private Image Bubble(Vector2 anchor, float size) => _color.Panel(Color.White, size, "Bubble").Place(anchor, size: new(size));

    private void Dance() => _friend.State.Set(0, "dance", loop: true);

    private Task Fade(CanvasGroup group, float alpha, float delay)
    {
        Game.Tweens.Kill(group);
        return group.FadeTo(alpha, FadeSeconds).After(delay).Unscaled().Finished(Lifetime.Token);
    }
}
