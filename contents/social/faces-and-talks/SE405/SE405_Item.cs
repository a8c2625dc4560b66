namespace Tovana.Contents.Social.SE405;

/// <summary>Something that lies about. In its place it stands upright, and takes less room.</summary>
public sealed class SE405_Item : LoosePiece
{
    private const float TurnSeconds = 0.2f, JumpHeight = 70, JumpSeconds = 0.35f;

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
            Node.TurnTo(Vector3.Zero, TurnSeconds);
            Node.ScaleTo(1, TurnSeconds);
            if (jumps)
                Node.PunchPlace(new(0, JumpHeight), JumpSeconds, swings: 1);
        };
    }

    /// <summary>What can be taken has a white edge.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        Node.Get<SpriteRenderer>()!.Filter = IsLoose ? s_outline : null;
    }
}
