namespace Tovana.Contents.Math.MN445;

/// <summary>The car park with its ten places, which fills from stage to stage.</summary>
public sealed class MN445_ShareData : VideoShareData
{
    public Node park = null!;
    public SkeletonRenderer[] cars = [];
    public Vector2[] places = [];

    /// <summary>How many cars stand here.</summary>
    public TextRenderer number = null!;

    public override void Initialize()
    {
        base.Initialize();
        park.IsSwitchedOn = false;
    }
}
