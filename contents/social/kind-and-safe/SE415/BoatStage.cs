namespace Tovana.Contents.Social.SE415.Scripts;

/// <summary>A boat hardly moves, until there are enough friends to row it.</summary>
public sealed class BoatStage : SE415_Stage
{
    private const float TrySeconds = 2.4f, Way = 130, AwaySeconds = 1.6f, Away = 1700, WaveSeconds = 1.2f, OarHeight = 260;

    public Ride boat = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        Row(hero);
    }

    protected override async Task Try()
    {
        SoundLoader.PlaySfxFromKey(SE415_SoundKey.wave_0);
        await Task.WhenAll(Say(SE415_SoundKey.narr_17), boat.Node.MoveBy(new(Way, 0), TrySeconds).Finished(Visit));
        hero.Feel(Mood.Tired);
        await Say(SE415_SoundKey.narr_18);
    }

    protected override void Join(SkeletonRenderer helper, int number)
    {
        boat.Take(helper.Node, number + 1);
        Row(helper);
    }

    protected override async Task Manage()
    {
        hero.Feel(Mood.Glad);
        SoundLoader.PlaySfxFromKey(SE415_SoundKey.wave_1);
        await Task.WhenAll(Say(SE415_SoundKey.narr_20), RowRound());
        foreach (var one in helpers.Prepend(hero))
            one.State.Set(0, "greeting", loop: true);
        await Pause(WaveSeconds);
    }

    /// <summary>Out at the right, in again at the left, and to the middle.</summary>
    private async Task RowRound()
    {
        await boat.Node.MoveXTo(Away, AwaySeconds).Ease(Ease.InQuad).Finished(Visit);
        boat.Node.Position = boat.Node.Position with { X = -Away };
        await boat.Node.MoveXTo(0, AwaySeconds).Ease(Ease.OutQuad).Finished(Visit);
    }

    private static void Row(SkeletonRenderer friend) => friend.Hold(Things.Oar(), OarHeight);
}
