namespace Tovana.Contents.Coding.C0864;

/// <summary>Where a toy disappears on a piece of the way, until the dog finds it.</summary>
public abstract class HidingPlace : Component
{
    private const float RiseSeconds = 0.8f, QuickRise = 0.6f, Rise = 26, QuickPace = 2;

    /// <summary>A toy was dropped here.</summary>
    public abstract void Hide(SearchThing toy);

    /// <summary>The dog finds it.</summary>
    /// <param name="isSlow">Whether the child sees for the first time how she does it.</param>
    public abstract Task Search(SearchThing toy, SkeletonRenderer dog, bool isSlow, CancellationToken token);

    /// <summary>The toy is seen again, and comes up.</summary>
    protected static async Task Discover(SearchThing toy, bool isSlow, CancellationToken token)
    {
        var seconds = isSlow ? RiseSeconds : QuickRise;
        SoundLoader.PlaySfxFromKey(Scripts.C0864_SoundKey.Discover);
        toy.Look.SortingOrder = 150;
        toy.Look.Enabled = true;
        await Task.WhenAll(toy.Node.ScaleTo(1, seconds).Ease(Ease.OutBack).Finished(token), toy.Node.MoveBy(new(0, Rise), seconds).Finished(token));
    }

    /// <summary>One animation after the other, each to its end.</summary>
    protected static async Task Act(SkeletonRenderer dog, string animation, bool isSlow, CancellationToken token)
    {
        dog.State.TimeScale = isSlow ? 1 : QuickPace;
        await Wait.Seconds(dog.State.PlayOnce(animation).Duration / dog.State.TimeScale, token);
        dog.State.TimeScale = 1;
    }
}
