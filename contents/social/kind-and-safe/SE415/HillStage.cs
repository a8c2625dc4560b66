namespace Tovana.Contents.Social.SE415.Scripts;

/// <summary>A cart rolls back down the hill, until there are enough friends to push it.</summary>
public sealed class HillStage : SE415_Stage
{
    private const float TrySeconds = 2, BackSeconds = 0.8f, PushSeconds = 2.4f, TurnSeconds = 0.4f, DownSeconds = 1.6f, Away = 1500;

    /// <summary>The cart with all who push it. It stands on the slope.</summary>
    public Node team = null!;
    public Ride cart = null!;

    /// <summary>How far it comes when the hero is alone, and where the top is.</summary>
    public Vector2 halfway, top;

    protected override Node Goal => cart.Node;

    protected override async Task Try()
    {
        var start = team.Position.AsVector2();
        Push(hero);
        cart.Front.State.Set(0, "move", loop: true);
        await Task.WhenAll(Say(SE415_SoundKey.narr_12), Roll(team.MoveTo(halfway, TrySeconds).Ease(Ease.OutQuad)));
        hero.State.Set(0, "stagger", loop: true);
        await Roll(team.MoveTo(start, BackSeconds).Ease(Ease.InOutQuad));
        cart.Front.State.Set(0, "idle", loop: true);
        hero.State.Set(0, "idle", loop: true);
        hero.Feel(Mood.Sad);
        await Say(SE415_SoundKey.narr_14);
    }

    protected override void Join(SkeletonRenderer helper, int number) => Push(helper);

    protected override async Task Manage()
    {
        hero.Feel(Mood.Glad);
        Push(hero);
        cart.Front.State.Set(0, "move", loop: true);
        await Task.WhenAll(Say(SE415_SoundKey.narr_16), Roll(team.MoveTo(top, PushSeconds)));
        await team.TurnLocalTo(0, TurnSeconds).Finished(Visit);
        foreach (var one in helpers.Prepend(hero))
            one.State.Set(0, "run", loop: true);
        SoundLoader.PlaySfxFromKey(SE415_SoundKey.cheer);
        await Task.WhenAll(Say(SE415_SoundKey.narr_13), Roll(team.MoveTo(top + new Vector2(Away, 0), DownSeconds).Ease(Ease.InQuad)));
    }

    private Task Roll(Tween way) => Hear(SE415_SoundKey.bicycle_loop, way.Finished(Visit));

    /// <summary>Up the hill, whichever way it looked before.</summary>
    private static void Push(SkeletonRenderer friend)
    {
        friend.Skeleton.ScaleX = 1;
        friend.State.Set(0, "push", loop: true);
    }
}
