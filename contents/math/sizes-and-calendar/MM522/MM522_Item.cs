namespace Tovana.Contents.Math.MM522.Scripts;

/// <summary>A friend who wants to go into the water.</summary>
public sealed class MM522_Item : LoosePiece
{
    public SkeletonRenderer figure = null!;

    /// <summary>Whether deep water is right, or shallow water.</summary>
    public bool isDeep;

    /// <summary>Whose turn it is: no water takes anybody else.</summary>
    public bool isCalled;

    /// <summary>The keys of what is said before, in the right water, and anywhere else.</summary>
    public string call = "", thanks = "", wrong = "";

    protected override Tween Enter(DropPlace place, Vector3 spot) => base.Enter(place, ((MM522_Pool)place).Take(Node.Position));

    /// <summary>It was let go where there is no water.</summary>
    public void LandBeside()
    {
        SoundLoader.PlaySfxFromKey(MM522_SoundKey.c0462_14_boing);
        figure.State.PlayOnce("curious");
        if (isCalled)
            SoundLoader.PlayFromKeyIfNonePlaying(MM522_SoundKey.NoWater);
    }
}
