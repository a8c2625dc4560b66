namespace Tovana.Contents.Social.SE601.Scripts;

/// <summary>Somebody farts at lunch.</summary>
public sealed class SmellStage : SE601_Stage
{
    private const float DriftSeconds = 1.4f, AwaySeconds = 1, Away = 1300;

    public Node smell = null!;

    protected override async Task Happen()
    {
        await Say(SE601_SoundKey.lunch);
        SoundLoader.PlaySfxFromKey(SE601_SoundKey.fart01);
        other.State.PlayOnce("jump");
        other.Feel(Mood.Shy);
        smell.ExFadeActive(true, DriftSeconds / 2);
        await smell.MoveXTo(hero.Node.Position.X + 190, DriftSeconds).Finished(Visit);
        hero.Feel(mood);
        await Say(SE601_SoundKey.phew);
    }

    protected override async Task GoOn()
    {
        await Say(SE601_SoundKey.kr_se601_na_04);
        SoundLoader.PlaySfxFromKey(SE601_SoundKey.wind);
        smell.MoveXTo(Away, AwaySeconds).Ease(Ease.InQuad);
        await Pause(AwaySeconds / 2);
        await Laugh(2);
    }

    protected override void OnCreate() => smell.IsSwitchedOn = false;
}
