namespace Tovana.Contents.Math.MO406;

/// <summary>Animals who want to travel together.</summary>
public sealed class MO406_Stage : FloeStage
{
    private const float Sea = 2500, Fastest = 40, Slowest = 60;

    /// <summary>Crosses the sea in the distance, again and again, from the first trip to the last.</summary>
    public SkeletonRenderer whale = null!;

    protected override bool ComesFirst => true;

    protected override FloeSounds Effects { get; } = new(
        MO406_SoundKey.dragStart, MO406_SoundKey.dragFail, MO406_SoundKey.dragDrop, MO406_SoundKey.appear,
        MO406_SoundKey.correct, MO406_SoundKey.glacierDown, MO406_SoundKey.glacierCrash, MO406_SoundKey.stageClear);

    protected override Task Run()
    {
        if (IsFirstStage)
        {
            whale.State.Set(0, "swim", loop: true);
            Cross(whale.Node, whale.Node.LocalPosition);
        }
        return base.Run();
    }

    private static void Cross(Node whale, Vector3 shore)
    {
        whale.LocalPosition = shore;
        whale.MoveBy(new(Sea, 0), Game.Current.Random.Range(Fastest, Slowest)).Ease(Ease.Linear).OnComplete(() => Cross(whale, shore));
    }
}
