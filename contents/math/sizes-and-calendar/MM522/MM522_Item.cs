namespace Tovana.Contents.Math.MM522.Scripts;

/// <summary>A friend who wants to go into the water.</summary>
public sealed class MM522_Item : LoosePiece
{
    public SkeletonRenderer figure = null!;

    /// <summary>Whether deep water is right, or shallow water.</summary>
    public bool isDeep;

    /// <summary>Whose turn it is: nobody else can be carried.</summary>
    public bool isCalled;

    /// <summary>The keys of what is said before, in the right water, and anywhere else.</summary>
    public string call = "", thanks = "", wrong = "";

    protected override bool IsTouchable => isCalled;

    /// <summary>Others are as little, or as big: whoever pulls at one of them hears who goes next.</summary>
    public override void OnBeginDrag(PointerEvent pointer)
    {
        base.OnBeginDrag(pointer);
        if (!isCalled && Place is null && Interact.Above(Node) is { CanInteractAndNotInteracting: true })
            SoundLoader.PlayFromKeyIfNotSaying(MM522_SoundKey.NotYet);
    }

    protected override Tween Enter(DropPlace place, Vector3 spot) => base.Enter(place, ((MM522_Pool)place).Take(Node.Position));
}
