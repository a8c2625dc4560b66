namespace Tovana.Contents.Social.SE605.Scripts;

/// <summary>A tummy rumbles: it wants something to eat.</summary>
public sealed class TummyStage : SE605_Stage
{
    private const float Tremble = 12, AppleHeight = 110, EatSeconds = 2.5f;

    protected override float Sound()
    {
        friend.Node.ShakePlace(new(Tremble, 0));
        return base.Sound();
    }

    protected override Task Do()
    {
        friend.Hold(Pictures.Get("red apple"), AppleHeight);
        friend.State.Set(0, "eat", loop: true);
        SoundLoader.PlaySfxFromKey(SE605_SoundKey.eating);
        return Pause(EatSeconds);
    }
}
