namespace Tovana.Contents.Logic.LS604;

/// <summary>A cat that eats whatever it finds.</summary>
public sealed class LS604Canvas : RoadTrip
{
    private const int Bites = 3;
    private const float BiteSeconds = 0.45f, BiteHeight = 18;

    protected override bool CallsHoles => true;

    protected override RoadSounds Sounds { get; } = new(
        LS604_SoundKey.ls604_02_fail, LS604_SoundKey.ls604_03_dragtouch, LS604_SoundKey.ls604_03_success_02, LS604_SoundKey.ls604_success02,
        LS604_SoundKey.ls604_05_cat, LS604_SoundKey.ls604_03_fail);

    public override void OnQnA() => mainCharacter.State.Set(0, "idle", loop: true);

    public override Task ArrivedStageEndPos()
    {
        SoundLoader.PlayFromKey(LS604_SoundKey.ls604_05_cat);
        mainCharacter.State.Set(0, "correct", loop: true);
        return Say(LS604_SoundKey.end);
    }

    /// <summary>A cat has no words.</summary>
    protected override float Rejoice() => SoundLoader.PlayFromKey(LS604_SoundKey.ls604_05_cat);

    protected override void Act(string animation)
    {
        if (animation == "wrong")
            SoundLoader.PlayFromKey(LS604_SoundKey.sorry);
        base.Act(animation);
    }

    protected override async Task Find(Node reward, string found)
    {
        await Say(found);
        mainCharacter.State.Set(0, "eat", loop: true);
        Node.Effect(Particles.SmallTwinkle).PlayOnce(reward.Position);
        for (var left = Bites - 1; left >= 0; left--)
        {
            SoundLoader.PlayFromKey(left == 0 ? LS604_SoundKey.kr_com_mn_36 : LS604_SoundKey.ls604_02_eat);
            reward.MoveBy(new(0, -BiteHeight), BiteSeconds);
            await reward.ScaleTo((float)left / Bites, BiteSeconds).Finished(Lifetime.Token);
        }
        reward.Destroy();
        mainCharacter.State.Set(0, "idle", loop: true);
    }
}
