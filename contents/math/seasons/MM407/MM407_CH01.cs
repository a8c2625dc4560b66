namespace Tovana.Contents.Math.MM407;

/// <summary>The cyclist rides around and comes back.</summary>
public sealed class MM407_CH01 : PlavoOpenWorldReactionObject
{
    /// <summary>The way, seen from where it begins.</summary>
    public Vector3[] paths = [];

    /// <summary>Units in a second.</summary>
    public float speed = 420;

    public override void PlayReaction()
    {
        PlayingReaction = true;
        SoundLoader.PlaySfxFromKey(MM407_SoundKey.mm407_09_bicycle);
        Figure!.State.Set(0, "move", loop: true);
        Ride().Forget();
    }

    private async Task Ride()
    {
        var (start, thing) = (Node.Position, Node.Get<PlavoPlacementObject>()!);
        thing.IsBusy = true;
        foreach (var way in paths)
        {
            var next = start + way;
            Figure!.Skeleton.ScaleX = next.X < Node.Position.X ? -1 : 1;
            await Node.MoveTo(next, Vector3.Distance(Node.Position, next) / speed).Ease(Ease.Linear).Finished(Lifetime.Token);
        }
        Figure!.Skeleton.ScaleX = 1;
        Figure.State.Set(0, idleAniKey, loop: true);
        thing.IsBusy = false;
        PlayingReaction = false;
    }
}
