namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>A reward that lies on the ground. Touched, it calls the friend of the round.</summary>
public sealed class HomeMain_RewardGroundItem : Component
{
    private const float JumpHeight = 420, JumpSeconds = 2, Turns = 360;

    private Image _picture = null!;

    public LectureItemDataInfo Item { get; private set; } = null!;

    public HomeMain_RewardItemInfo Info { get; private set; } = null!;

    public bool IsJumping { get; private set; }

    /// <summary>How far it lies from the middle.</summary>
    public float X => Node.LocalPosition.X;

    public static HomeMain_RewardGroundItem Create(Component parent, LectureItemDataInfo item, HomeMain_RewardItemInfo info, Action<string> clicked)
    {
        var picture = parent.Image(new Sprite(info.Picture), info.Name).Place(Corner.Middle, size: new(info.DroppedSize));
        picture.KeepsShape = true;
        picture.TouchButton(() => clicked(info.Name), HomeMainSoundKey.Drop);
        return picture.Node.Add<HomeMain_RewardGroundItem>(reward => (reward._picture, reward.Item, reward.Info) = (picture, item, info));
    }

    /// <summary>Lies down at its place.</summary>
    public void Show(float x)
    {
        if (!IsJumping)
            _picture.Place(Corner.Middle, new(x, Info.DroppedSize / 2), new(Info.DroppedSize));
        Node.IsSwitchedOn = true;
    }

    public void Hide() => Node.IsSwitchedOn = false;

    /// <summary>Jumps out of the box to its place.</summary>
    public void JumpToGround(Vector2 from, float x, Action landed)
    {
        IsJumping = true;
        _picture.Place(Corner.Middle, from, new(Info.Size));
        Node.JumpTo(Node.Parent!.ToWorld(new(x, Info.DroppedSize / 2, 0)), JumpHeight, JumpSeconds).Ease(Ease.InOutSine);
        Node.SpinBy(-Turns, JumpSeconds).Ease(Ease.InOutSine);
        _picture.Rect.SizeTo(new(Info.DroppedSize), JumpSeconds).OnComplete(() =>
        {
            IsJumping = false;
            Game.PlayEffect("t0003_02_drop");
            landed();
        });
    }

    // Whoever leaves in the middle of a jump finds it landed.
    protected override void OnDisable()
    {
        Game.Tweens.Complete(Node);
        Game.Tweens.Complete(_picture.Rect);
    }
}
