namespace Tovana.Contents.Social.SE415.Scripts;

/// <summary>A box is too heavy for one.</summary>
public sealed class BoxStage : SE415_Stage
{
    private const float TrySeconds = 1.8f, FallSeconds = 0.3f, LiftSeconds = 0.5f, Up = 105, CarrySeconds = 3.2f, Away = 1500;

    public Node box = null!;

    /// <summary>How far the hero gets with it.</summary>
    public float way;

    protected override async Task Try()
    {
        var ground = box.Position.Y;
        box.Position += new Vector3(0, Up, 0);
        SoundLoader.PlayFromKey(SE415_SoundKey.narr_0);
        SoundLoader.PlaySfxFromKey(SE415_SoundKey.walking);
        box.MoveXTo(box.Position.X + way, TrySeconds).Ease(Ease.Linear);
        await hero.GoBy(way, Gait.Walk, Visit, TrySeconds, isHeard: false);
        await box.MoveYTo(ground, FallSeconds).Ease(Ease.InQuad).Finished(Visit);
        SoundLoader.PlaySfxFromKey(SE415_SoundKey.drop);
        hero.State.PlayOnce("stagger");
        hero.Feel(Mood.Tired);
        await Say(SE415_SoundKey.narr_2);
    }

    protected override void Join(SkeletonRenderer helper, int number) => helper.State.PlayOnce("greeting");

    protected override async Task Manage()
    {
        hero.Feel(Mood.Glad);
        foreach (var one in new[] { hero, helpers[0] })
            one.State.Set(0, "hold", loop: true);
        await Task.WhenAll(Say(SE415_SoundKey.narr_4), box.MoveBy(new(0, Up), LiftSeconds).Finished(Visit));
        SoundLoader.PlaySfxFromKey(SE415_SoundKey.walking);
        box.MoveXTo(box.Position.X + Away, CarrySeconds).Ease(Ease.Linear);
        await Task.WhenAll(hero.GoBy(Away, Gait.Walk, Visit, CarrySeconds, isHeard: false), helpers[0].GoBy(Away, Gait.Walk, Visit, CarrySeconds, isHeard: false), Say(SE415_SoundKey.narr_6));
    }
}
