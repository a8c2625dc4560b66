namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>A present that rattles, opens, and shows the reward for a whole day.</summary>
public sealed class HomeMain_RewardGroundBox : Component
{
    private const float Size = 470, RattleDegrees = 9, RattleSeconds = 0.8f, RiseSeconds = 0.7f, StaySeconds = 0.6f, GlowSize = 980, Darkness = 0.45f, FadeSeconds = 0.3f;

    /// <summary>Where the reward stands above the open box, seen from the middle of the screen.</summary>
    public static Vector2 RewardPlace { get; } = new(0, 216);

    private (HomeMain_RewardItemInfo Reward, Action Opened)? _content;
    private CanvasGroup _group = null!;
    private Image _box = null!, _front = null!, _reward = null!, _glow = null!;

    public bool IsShown => Node.IsSwitchedOn;

    public static HomeMain_RewardGroundBox Create(Component parent)
    {
        var place = parent.Box("RewardBox").Fill();
        var box = place.Node.Add<HomeMain_RewardGroundBox>(box => box._group = place.Node.Add<CanvasGroup>());
        box.Build();
        place.Node.IsSwitchedOn = false;
        return box;
    }

    /// <summary>Opens with this reward in it.</summary>
    /// <param name="info">The reward.</param>
    /// <param name="opened">Called when the reward stands above the box, ready to jump.</param>
    public void Show(HomeMain_RewardItemInfo info, Action opened) => (_content, Node.IsSwitchedOn) = ((info, opened), true);

    /// <summary>Takes the box away unopened.</summary>
    public void Cancel() => (_content, Node.IsSwitchedOn) = (null, false);

    public void Hide() => _group.FadeTo(0, FadeSeconds).OnComplete(() => Node.IsSwitchedOn = false);

    // A child who goes away before the box is open finds it again.
    protected override void OnEnable()
    {
        if (_content is { } content)
            this.StartRoutine(Open(content.Reward, content.Opened));
    }

    private void Build()
    {
        this.Panel(Palette.Night.WithAlpha(Darkness), name: "Night").Fill();
        _glow = this.Panel(Colors.Yellow.WithAlpha(0.28f), GlowSize / 2, "Glow").Place(Corner.Middle, new(0, 60), new(GlowSize));
        _box = this.Image(new Sprite(Things.Gift())).Place(Corner.Middle, new(0, -120), new(Size));
        _reward = this.Image(new Sprite(Pictures.Star), "Reward").Place(Corner.Middle);
        _front = this.Image(new Sprite(Things.Gift(isOpen: true, depth: Depth.Front))).Place(Corner.Middle, new(0, -120), new(Size));
        (_box.KeepsShape, _front.KeepsShape, _reward.KeepsShape) = (true, true, true);
        (_glow.IsTarget, _box.IsTarget, _front.IsTarget, _reward.IsTarget) = (false, false, false, false);
    }

    private System.Collections.IEnumerator Open(HomeMain_RewardItemInfo info, Action opened)
    {
        _group.Alpha = 0;
        _box.Sprite = new Sprite(Things.Gift());
        (_front.Node.IsSwitchedOn, _reward.Node.IsSwitchedOn, _glow.Node.LocalScale) = (false, false, Vector3.Zero);
        // The child may still be on its way home, or have played enough for today.
        yield return Yield.While(static () => SceneTransitionManager.Instance.IsCovered || AppSettingManager.Instance.IsShown);
        _group.FadeTo(1, FadeSeconds);
        PopupCanvas.Pop(_box);
        yield return Yield.Seconds(RattleSeconds);
        Game.PlayEffect("t0003_01_bag_02");
        yield return _box.Node.PunchTurn(RattleDegrees, RattleSeconds);
        _box.Sprite = new Sprite(Things.Gift(isOpen: true, depth: Depth.Back));
        (_front.Node.IsSwitchedOn, _reward.Node.IsSwitchedOn) = (true, true);
        _reward.Sprite = new Sprite(info.Picture);
        _reward.Place(Corner.Middle, new(0, -120), new(info.Size));
        Shine();
        Game.PlayEffect("fanfare");
        _reward.Rect.MoveTo(RewardPlace, RiseSeconds).Ease(Ease.OutBack);
        yield return _glow.Node.ScaleTo(1, RiseSeconds).Ease(Ease.OutBack);
        yield return Yield.Seconds(StaySeconds);
        yield return Yield.While(static () => AppSettingManager.Instance.IsShown);
        _reward.Node.IsSwitchedOn = false;
        _content = null;
        opened();
    }

    private void Shine()
    {
        var order = Node.FindAbove<Canvas>()!.Root.SortingOrder;
        var source = this.Box("Confetti").Place(Corner.Middle, size: Vector2.Zero);
        source.Node.Add<ParticleSystem>(system => (system.Settings, system.SortingOrder, system.DestroysNode) = (Particles.Confetti, order + 1, true));
    }
}
