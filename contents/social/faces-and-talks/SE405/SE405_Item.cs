namespace Tovana.Contents.Social.SE405;

/// <summary>Something that lies about. In its place it stands upright, and takes less room.</summary>
public sealed class SE405_Item : LoosePiece
{
    private const float TurnSeconds = 0.2f;

    /// <summary>Where it belongs: to the place with the same number.</summary>
    public int pairNum;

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
        };
    }
}
