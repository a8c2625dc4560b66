namespace Tovana.Contents.Social.SE405;

/// <summary>Something that lies about. In its place it stands upright, and takes less room.</summary>
public sealed class SE405_Item : LoosePiece
{
    private const float JumpHeight = 130;

    /// <summary>How long it flies into its place.</summary>
    public const float FlightSeconds = 0.6f;

    private static readonly PictureFilter s_outline = PictureFilter.Outline(Color.White, 6);

    /// <summary>Where it belongs: to the place with the same number.</summary>
    public int pairNum;

    /// <summary>Whether it jumps into its place, as toys do.</summary>
    public bool jumps;

    protected override void OnCreate()
    {
        base.OnCreate();
        OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(SE405_SoundKey.mo523_03_dragtouch);
        Dropped += drop =>
        {
            if (!drop.IsRight)
                return;
            Node.TurnTo(Vector3.Zero, FlightSeconds);
            Node.ScaleTo(1, FlightSeconds);
        };
    }

    protected override Tween Enter(DropPlace place, Vector3 spot) => Node.JumpTo(place.Node.ToWorld(spot), jumps ? JumpHeight : 0, FlightSeconds);

    /// <summary>What doesn't belong there is thrown back.</summary>
    protected override Tween Homeward(float seconds) => TrovikTweenPresets.Comeback(Node, Node.Parent!.ToWorld(Home), seconds);

    /// <summary>What can be taken has a white edge. What flies back over the others isn't in the way of whoever reaches for one of them.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        Node.Get<Collider>()!.Enabled = !IsGoingHome;
        Node.Get<SpriteRenderer>()!.Filter = IsLoose ? s_outline : null;
    }
}
